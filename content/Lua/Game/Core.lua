-- What all scripts stand on: classes, the objects that belong to components of the game, and routines that can wait.
-- It runs again after a download, so whatever must outlive that is kept in global tables.

Classes = Classes or {}
Objects = Objects or {}

-- The class of everything that has no script of its own. Calls of functions that an object lacks do nothing.
Base = Base or {}
Base.__index = Base

-- A class keeps its table when its script runs again, so that living objects get the new functions.
function class(name, parent)
  local made = Classes[name] or {}
  made.__index = made
  Classes[name] = setmetatable(made, parent or Base)
  return made
end

local function nothing() end

-- The game calls the next three by name.

function LoadClass(path)
  local fine, fault = pcall(require, path)
  -- A class without a script is one that does nothing. A fault in a script is told, also that it asks for one that isn't there.
  local missing = ("File '%s' not loaded."):format(path:gsub('%.', '/'))
  if not fine and not tostring(fault):find(missing, 1, true) then error(fault, 0) end
end

function InstanceObject(name, key, node, component)
  local object = setmetatable({ key = key, node = node, component = component }, Classes[name] or class(name))
  Objects[key] = object
  if object.Awake then object:Awake() end
end

function CallObject(key, method, ...)
  local object = Objects[key]
  local call = object and object[method]
  if call then return call(object, ...) end
end

-- The next two are called only if they are there. The first answers true if the panel has dealt with the back key itself.

function KeyBack(key) return CallObject(key, 'KeyBack') == true end

function Release(key)
  local object = Objects[key]
  Objects[key] = nil
  if not object then return end
  -- Answers of the server may still come for it. Its functions do nothing anymore, so they are what should show an answer.
  local known = getmetatable(object)
  setmetatable(object, { __index = function(_, name) return known[name] and nothing end })
end

-- Newer scripts may have come: forgets those that ran.
function ReLoadResource()
  for name in pairs(package.loaded) do
    if name:sub(1, 5) == 'Game.' then package.loaded[name] = nil end
  end
end

-- An object of the game can be destroyed while a script holds it; then it isn't nil, but nothing can be read from it.
function alive(object)
  return object ~= nil and tostring(object) ~= 'nil'
end

-- for i, item in each(list): the game's lists count from 0.
function each(list)
  return function(_, i)
    i = i + 1
    if i < list.Count then return i, list[i] end
  end, nil, -1
end

-- start(function() ... wait(1) ... end) runs a function that may wait. The game's own calls can't.

Waiting = Waiting or {}
Now = Now or 0

local function go_on(routine, ...)
  local fine, result = coroutine.resume(routine, ...)
  if not fine then Log.Error(debug.traceback(routine, result))
  elseif coroutine.status(routine) == 'suspended' then Waiting[routine] = Now + (result or 0) end
end

function start(run, ...)
  go_on(coroutine.create(run), ...)
end

function wait(seconds)
  coroutine.yield(seconds)
end

function Update(delta)
  Now = Now + delta
  local due
  for routine, time in pairs(Waiting) do
    if time <= Now then
      due = due or {}
      due[#due + 1] = routine
    end
  end
  if not due then return end
  for _, routine in ipairs(due) do
    Waiting[routine] = nil
    go_on(routine)
  end
end

function LateUpdate() end

function FixedUpdate() end
