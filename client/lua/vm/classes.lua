-- How scripts see the game's classes. The game is asked for a member when a script first uses it; from then on the member
-- stands in one of three tables of its class. Native code can't raise an error here, so a call that fails answers
-- FAILED, the message and the level to blame.
local FAILED, find, collect = ...
local error, select, setmetatable, tostring, type, traceback = error, select, setmetatable, tostring, type, debug.traceback

local function check(...)
  if (...) == FAILED then error(select(2, ...)) end
  return ...
end

local function wrap(call)
  return function(...) return check(call(...)) end
end

-- Nearly all operations have one result or none, which is quicker to pass on.
local function wrapone(call)
  return function(...)
    local value, message, level = call(...)
    if value == FAILED then error(message, level) end
    return value
  end
end

local function trace(message)
  return type(message) == 'string' and traceback(message, 2) or message
end

local operators = { '__add', '__sub', '__mul', '__div', '__unm', '__eq', '__lt', '__le', '__call', '__tostring' }

local function newclass(number, name)
  local methods, getters, setters = {}, {}, {}

  local function learn(key)
    local kind, first, second = find(number, key)
    if kind == FAILED then error(first, 0) end
    if kind == 'method' then methods[key] = second and wrap(first) or wrapone(first)
    elseif kind == 'variable' then getters[key], setters[key] = first or false, second or false
    elseif kind == 'constant' then methods[key] = first end
    return kind
  end

  -- What isn't there is remembered as well: "false" in the table of methods.
  local function method(key)
    local known = methods[key]
    if known == nil and getters[key] == nil and not learn(key) then methods[key] = false end
    return methods[key]
  end

  local function get(object, key)
    local known = methods[key]
    if known then return known end
    local getter = getters[key]
    if getter == nil and known == nil and type(key) == 'string' then
      known = method(key)
      if known then return known end
      getter = getters[key]
    end
    if getter then
      local value, message, level = getter(object)
      if value == FAILED then error(message, level) end
      return value
    end
    local item = object and method('get_Item')
    if item then return item(object, key) end
  end

  local function set(object, key, value)
    if setters[key] == nil and type(key) == 'string' then method(key) end
    local setter = setters[key]
    if setter then
      local failed, message, level = setter(object, value)
      if failed == FAILED then error(message, level) end
      return
    end
    local item = object and method('set_Item')
    if item then return item(object, key, value) end
    error('there is no ' .. tostring(key) .. ' to be set in ' .. name, 2)
  end

  local meta = { __index = get, __newindex = set, __gc = collect, __metatable = name }
  for _, operator in ipairs(operators) do meta[operator] = method(operator) or nil end
  local class = setmetatable({}, {
    __index = function(_, key) return get(nil, key) end,
    __newindex = function(_, key, value) set(nil, key, value) end,
    __call = function(_, ...) return get(nil, 'New')(...) end,
    __metatable = name,
  })
  return meta, class
end

return wrap, trace, newclass
