-- The form in which a guild is founded and changed.

local signs = { 'guild_sun', 'guild_leaf', 'guild_peak', 'guild_moon', 'guild_tower', 'guild_wave' }
local entries = { [0] = 'guild_entry_none', 'guild_entry_all', 'guild_entry_ask' }
local FRAME, LEVEL_STEP, HIGHEST = 'frame_50', 5, 60

-- Puts the form to work, once for its panel; what it returns always holds what is chosen now.
function GuildForm(node)
  local form = { icon = signs[1], frame = FRAME, entry = ALL_JOIN, from = 0 }

  local function show()
    for i, sign in ipairs(signs) do node:Child('signs/sign' .. (i - 1) .. '/chosen'):SetActive(sign == form.icon) end
    say(node, 'entry/entryWord', text(entries[form.entry]))
    say(node, 'from', form.from > 1 and text('guild_from_level', form.from) or text('guild_any_level'))
  end

  function form.name() return node:Child('nameInput'):Get('Input').Value end
  function form.note() return node:Child('noteInput'):Get('Input').Value end

  -- Begins with what the guild is now.
  function form.take(info)
    form.icon, form.entry, form.from = info.Icon, info.GuildApplyType:ToInt(), info.RankLimit
    node:Child('nameInput'):Get('Input').Value = info.Name
    node:Child('noteInput'):Get('Input').Value = info.Note
    show()
  end

  for i, sign in ipairs(signs) do
    tap(node:Child('signs/sign' .. (i - 1) .. '/bg'), function() form.icon = sign show() end)
  end
  tap(node:Child('entry'), function() form.entry = (form.entry + 1) % 3 show() end)
  tap(node:Child('less'), function() form.from = math.max(0, form.from - LEVEL_STEP) show() end)
  tap(node:Child('more'), function() form.from = math.min(HIGHEST, form.from + LEVEL_STEP) show() end)
  hint(node:Child('nameInput'), 'guild_name')
  hint(node:Child('noteInput'), 'guild_note')
  show()
  return form
end
