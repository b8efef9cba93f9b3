-- What panels do with their nodes, in short words.

function text(key, ...) return NManagerLanguage.TextByKeyAndValue(key, ...) end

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

function tap(node, run) NLuaToEngine.AddUiButtonClickEventHandler(node, run) end

function tip(key, ...) NViewContainerBase.Instance:OpenCNFormatTips(key, ...) end

function back() NViewContainerBase.Instance:BackView() end

-- Opens a panel over this one. What it gets is a table of the scripts.
function over(panel, given)
  Given[panel] = given
  NViewContainerBase.Instance:OverLayerView(panel)
end

Given = Given or {}

local TWO_BUTTONS = 1

-- Asks before something is done that can't be undone.
function ask(question, run)
  NViewContainerBase.Instance:CreateWarning(question, TWO_BUTTONS, run)
end

-- Rows of a list are copies of a node that is never shown itself. They are made anew each time, so what a row's
-- buttons do can be said where it is filled.
function fill(item, rows, step, draw)
  local at = item.LocalPosition
  for _, row in ipairs(Rows[item] or {}) do
    if alive(row) then row:Destroy() end
  end
  local made = {}
  for i, data in ipairs(rows) do
    local row = NLuaToEngine.CloneGameObject(item)
    row.Name = item.Name .. i
    local columns = step.columns or 1
    row.LocalPosition = Vector3.New(at.X + (step.x or 0) * ((i - 1) % columns), at.Y - (step.y or 0) * math.floor((i - 1) / columns), 0)
    row:SetActive(true)
    draw(row, data, i)
    made[i] = row
  end
  Rows[item] = made
end

Rows = setmetatable(Rows or {}, { __mode = 'k' })

-- The game's lists as tables.
function all(list)
  local items = {}
  for i, item in each(list) do items[i + 1] = item end
  return items
end

local ITEM, ACTOR = 10, 11

-- Shows a reward in a slot and returns its name. Whatever is neither a thing nor a hero looks like a currency.
function show_award(slot, reward)
  local award = slot:Get('NCommonObject')
  if reward.AwardType == ITEM or reward.AwardType == ACTOR then return award:CommonObject(reward.AwardType, reward.AwardId, reward.AwardCount) end
  award:CurrencyObject(reward.AwardType, reward.AwardCount)
  return GetCurrencyNameByType(reward.AwardType)
end
