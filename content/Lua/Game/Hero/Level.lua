-- A hero learns from what it drinks.
local Level = { number = 1 }

local potions = { 230001, 230002, 230003 }
local PACK = 5

local function bag() return NGlobal.MGame.StuffInfoPackage end

local function experience_at(level)
  local row = NGlobal.SysActorRankList[level]
  return alive(row) and row.exp
end

-- What the hero has learnt in its level, and what the level takes.
local function progress(hero)
  local start, goal = experience_at(hero.Level), experience_at(hero.Level + 1)
  if goal then return hero.Exp - start, goal - start end
  return 1, 1
end

-- The page may have fewer places than there are potions.
local function place(card, i)
  local name = 'potion' .. i - 1
  return card.component.GameObjectsMap:ContainsKey(name) and card:Node(name)
end

function Level.Start(card)
  for i, item in ipairs(potions) do
    local row, potion = place(card, i), NGlobal.SysItemInfoList[item]
    if not row then break end
    row:Child 'item':Get 'NUIWidgetStuff':SetItem(item, false)
    say(row, 'name', potion.Name)
    say(row, 'gain', text('hero_learns', potion.ConsumeValue))
    tap(row:Child 'drink', function() Level.Drink(card, item) end)
    tap(row:Child 'item', function() OpenItemFrom(item) end)
  end
end

function Level.Show(card, hero)
  local full = NGlobal.MGame.CardInfoPackage:CardIsMaxExp(hero)
  for i, item in ipairs(potions) do
    local row, count = place(card, i), bag():ItemCount(item)
    if not row then break end
    say(row, 'count', 'x' .. count)
    local can = count > 0 and not full
    row:Child 'drink':Get 'Button'.NormalSprite = can and 'btn_positive' or full and 'btn_off' or 'btn_premium'
    row:Child 'drink':Get 'NButtonLongPress'.Enabled = can
  end

  local done, needed = progress(hero)
  card.level = hero.Level
  card.component:Push('_level', hero.Level)
  card.component:Push('_experience', full and text('198') or done .. ' / ' .. needed)
  card:Node('learning'):SetActive(not full)
  local bar = card:Node('learning'):Get('NEventSlider')
  if not bar.IsRunning then bar.Value, card.gained = done / needed, 0 end
end

-- The bar gets full once for each new level. What is drunk meanwhile shows when it has come so far.
local function fill(card, gained)
  local actor, bar = card.actor, card:Node('learning'):Get('NEventSlider')
  card.gained = card.gained + gained
  if bar.IsRunning then return end
  local done, needed = progress(card:Hero())
  gained, card.gained = card.gained, 0
  bar:Play(gained, done / needed, nil, function()
    if card.gained > 0 and card.actor == actor then fill(card, 0) end
    card:Show()
  end)
end

-- Diamonds bring some more. Where else a potion is found, its icon tells.
local function buy(card, item)
  local row = NGlobal.SysItemInfoList[item]
  local price = PACK * row.RMBValue
  ask(text('hero_potion_ask', PACK, row.Name, price), function()
    if NGlobal.MGame.playerInfo.Rmb < price then return NContainerLobby.Instance:TipTopUp() end
    NToLuaInterface.RequestBuyItem(item, PACK, function() card:Show() end)
  end)
end

function Level.Drink(card, item)
  local actor = card.actor
  if NGlobal.MGame.CardInfoPackage:CardIsMaxExp(card:Hero()) then
    NGlobal.MGame.CardInfoPackage:TipLearntEnough()
    return
  end
  if bag():ItemCount(item) == 0 then
    buy(card, item)
    return
  end

  NToLuaInterface.RequestAddExp(item, 1, actor, function(refused)
    if refused ~= 0 or not alive(card.component) or card.actor ~= actor then return end
    local gained = card:Hero().Level - card.level
    fill(card, gained)
    if gained > 0 then card.component:Push('_propertyCheckValue', card.actor) end
    card:Show()
  end)
end

return Level
