-- The module "struct": numbers and texts as bytes. A format names the values one after the other: b h i l and B H I L for
-- whole numbers of 1, 2, 4 and 8 bytes, i2 and the like for other sizes, f and d for fractions, s for a text that ends in
-- a zero, c5 for one of 5 bytes, x for a byte that is left out. < and > put the lowest or the highest byte first.
local ffi = require 'ffi'

local types = {
  b = 'int8_t', h = 'int16_t', i = 'int32_t', l = 'int64_t', f = 'float',
  B = 'uint8_t', H = 'uint16_t', I = 'uint32_t', L = 'uint64_t', d = 'double',
}
local sizes = { ['1'] = 8, ['2'] = 16, ['4'] = 32, ['8'] = 64 }

local function each(format, item)
  local little, swapped = ffi.abi 'le', false
  for option, number in format:gmatch '([<>=!%a])(%d*)' do
    if option == '<' then swapped = not little
    elseif option == '>' then swapped = little
    elseif option == '=' or option == '!' then swapped = false
    elseif option == 'x' or option == 's' then item(option)
    elseif option == 'c' then item('c', tonumber(number) or 1)
    else
      local type = types[option] or error('invalid format option ' .. option, 3)
      if number ~= '' then
        type = (option == 'I' and 'uint' or 'int') .. (sizes[number] or error('integral size ' .. number .. ' is not 1, 2, 4 or 8', 3)) .. '_t'
      end
      item('number', type, swapped)
    end
  end
end

local struct = {}

function struct.pack(format, ...)
  local values, used, parts = { ... }, 0, {}
  each(format, function(kind, type, swapped)
    if kind == 'x' then parts[#parts + 1] = '\0' return end
    used = used + 1
    local value = values[used]
    if kind == 's' then value = value .. '\0'
    elseif kind == 'c' then value = type == 0 and value or value:sub(1, type) .. ('\0'):rep(type - #value)
    else
      value = ffi.string(ffi.new(type .. '[1]', value), ffi.sizeof(type))
      if swapped then value = value:reverse() end
    end
    parts[#parts + 1] = value
  end)
  return table.concat(parts)
end

-- Returns the values and where the next one begins.
function struct.unpack(format, data, position)
  position = position or 1
  local values, count = {}, 0
  each(format, function(kind, type, swapped)
    local size = kind == 'x' and 1 or kind == 'c' and type
      or kind == 's' and (data:find('\0', position, true) or error('unfinished string', 3)) - position + 1
      or ffi.sizeof(type)
    if position + size - 1 > #data then error('data string too short', 3) end
    local bytes = data:sub(position, position + size - 1)
    position = position + size
    if kind == 'x' then return end
    count = count + 1
    if kind == 's' then values[count] = bytes:sub(1, -2)
    elseif kind == 'c' then values[count] = bytes
    else
      local number = ffi.new(type .. '[1]')
      ffi.copy(number, swapped and bytes:reverse() or bytes, size)
      values[count] = tonumber(number[0])
    end
  end)
  values[count + 1] = position
  return unpack(values, 1, count + 1)
end

function struct.size(format)
  local size = 0
  each(format, function(kind, type)
    if kind == 's' then error('a text has no fixed size', 3) end
    size = size + (kind == 'x' and 1 or kind == 'c' and type or ffi.sizeof(type))
  end)
  return size
end

return struct
