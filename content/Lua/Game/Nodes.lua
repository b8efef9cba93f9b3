-- What panels do with their nodes, in short words.

function text(key, ...) return NManagerLanguage.TextByKeyAndValue(key, ...) end

-- The text of a name has the number with a 1 before it.
function hero_name(hero) return NManagerGame.GetPlayerActorName(tonumber('1' .. hero)) end

-- listed { 'Wren', 'Garrick' } is "Wren, Garrick", with the comma of the player's language.
function listed(words) return table.concat(words, text 'list_comma') end

-- say(node, 'word/count', 5) writes into the label at that path below the node.
function say(node, path, value)
  (path == '' and node or node:Child(path)):Get('Label').Text = tostring(value)
end

-- What an empty field asks for.
function hint(node, key) node:Get('Input').Placeholder = text(key) end

-- Shows the face of a hero or monster.
function portrait(node, actor)
  NManagerGame.LoadHeroIcon(tostring(actor), function(picture)
    if alive(node) then node:Get('Picture').Texture = picture end
  end)
end

-- Adds to what a tap does already: say it once, in OnStart, or for rows that "fill" has just made.
function tap(node, run) NLuaToEngine.AddUiButtonClickEventHandler(node, run) end

function tip(key, ...) NViewContainerBase.Instance:OpenCNFormatTips(key, ...) end

-- The player has reached a feature, by its name in EFunctionType.
function is_open(feature) return NGlobal.FunctionList:IsOpenByFunctionType(EFunctionType[feature]) end

function back() NViewContainerBase.Instance:BackView() end

-- Closes a panel that has nothing left to show or to do, but nothing that has come to lie over it.
function leave(panel)
  if NViewContainerBase.Instance:TopViewName() == panel then back() end
end

-- Opens a panel over this one. What it gets is a table of the scripts.
function over(panel, given)
  Given[panel] = given
  NViewContainerBase.Instance:OverLayerView(panel)
end

Given = Given or {}

-- Lets a hero stand on the panel's stage; 0 clears it. Figures are lent, so a panel gives its own back before it takes
-- another and when it closes. One that was covered asks again, since the panel above may have had the same.
function show_hero(panel, hero)
  if hero ~= panel.figure then panel.component:Push '_heroGone' end
  panel.figure = hero
  panel.component:Push('_hero', hero)
end

TWO_BUTTONS = 1

-- Asks before something is done that can't be undone.
function ask(question, run)
  NViewContainerBase.Instance:CreateWarning(question, TWO_BUTTONS, run)
end

-- A node lives on until the end of the frame, so the rows that go leave their names to new ones.
local function empty(item)
  for i = 1, math.huge do
    local row = item.Parent:Child(item.Name .. i)
    if not alive(row) then return i - 1 end
    row.Name = 'gone'
    row:SetActive(false)
    row:Destroy()
  end
end

-- Rows of a list are copies of a node that is never shown itself. They are made anew each time, so what a row's
-- buttons do can be said where it is filled.
function fill(item, rows, step, draw)
  local at, columns, before = item.LocalPosition, step.columns or (step.y and 1 or #rows), empty(item)
  for i, data in ipairs(rows) do
    local row = NLuaToEngine.CloneGameObject(item)
    row.Name = item.Name .. i
    row.LocalPosition = Vector3.New(at.X + (step.x or 0) * ((i - 1) % columns), at.Y - (step.y or 0) * math.floor((i - 1) / columns), 0)
    row:SetActive(true)
    draw(row, data, i)
  end
  -- What has become shorter than where it was scrolled to comes back into sight, but not from under a finger.
  local scroll = item.Parent:Get 'ScrollView'
  if alive(scroll) and #rows < before then scroll:KeepInSight() end
end

-- Whether the rows of a panel look different than the last time. Unless they do, they should stay: somebody may be about to tap one.
function has_changed(panel, rows, describe)
  local words = {}
  for i, row in ipairs(rows) do words[i] = describe(row) end
  local now = table.concat(words, '\n')
  if panel.seen == now then return false end
  panel.seen = now
  return true
end

-- Writes into rows that stay, for what changes by itself, such as how long ago something was.
function each_row(item, rows, write)
  for i, data in ipairs(rows) do write(item.Parent:Child(item.Name .. i), data) end
end

-- The game's lists as tables.
function all(list)
  local items = {}
  for i, item in each(list) do items[i + 1] = item end
  return items
end

-- The script object of a node's component. A node that was never shown has none yet.
function script_of(node) return Objects[node:Get('NLuaWidgetBase').InstanceID] end

-- Runs something at once and then after each pause, until the same begins anew for the panel or the panel is gone.
local function run_on(panel, what, pause, run)
  local turn = {}
  panel[what] = turn
  start(function()
    while panel[what] == turn and alive(panel.node) and panel.node.ActiveInHierarchy do
      run()
      wait(pause)
    end
  end)
end

function each_second(panel, run) run_on(panel, 'second', 1, run) end

-- Seconds between two looks at what others have done meanwhile.
local PAUSE = 10

-- Asks the server at once, and then again and again as long as the panel is open. The player waits only for the first answer,
-- and not even for that where the panel shows all it needs already.
function keep_looking(panel, ask, shows)
  run_on(panel, 'looking', PAUSE, function()
    if shows then look_again(ask) else ask() end
    shows = true
  end)
end

local HOUR, DAY = 3600, 24 * 3600

-- How long it is until a time of the server, in short.
function time_left(time)
  local left = math.max(0, time - NGlobal.MGame:ServerTime())
  if left >= DAY then return text('time_days_hours', math.floor(left / DAY), math.floor(left % DAY / HOUR)) end
  return string.format('%02d:%02d:%02d', math.floor(left / HOUR), math.floor(left % HOUR / 60), left % 60)
end
