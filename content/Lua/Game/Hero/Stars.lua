-- Soul stones add stars.
local Stars = { number = 3 }

local ANY_HERO = 999

local function game() return NGlobal.MGame end

local function limit(hero)
  return NGlobal.SysActorList[hero.ActorId].StarLimit
end

-- What the next star takes, and what there is of it: the hero's own stones and those that stand in for any.
local function stones(hero)
  return game():StarUpStone(hero.Star + 1) - game():StarUpStone(hero.Star), game():GetStoneByActorID(hero.ActorId), game():GetUniversalStoneCount()
end

local function obstacle(hero)
  local needed, own, any = stones(hero)
  return hero.Star >= limit(hero) and 'ErrorCode_15' or own + any < needed and 'hero_stones_missing'
end

function Stars.CanGrow(hero)
  return not obstacle(hero) and game().playerInfo.Gold >= game():StarUpGold(hero.Star + 1)
end

function Stars.Start(card)
  tap(card:Node('addStar'), function() Stars.Grow(card) end)
  tap(card:Node('findStones'), function()
    local way = NIntent.Create()
    way:Push('ActorId', card.actor)
    way:Push('IsShenShou', false)
    NViewContainerBase.Instance:OverLayerView('UIGetHeroWay', way)
  end)
end

function Stars.Show(card, hero)
  local view, needed, own, any = card.component, stones(hero)
  local highest = hero.Star >= limit(hero)
  view:Push('_starsNow', 'star0' .. hero.Star % 8)
  view:Push('_starsNext', highest and '' or 'star0' .. (hero.Star + 1) % 8)
  view:Push('_canShine', not highest)
  view:Push('_topStar', highest and text 'ErrorCode_15' or '')
  view:Push('_stones', own .. (any > 0 and ' + ' .. any or '') .. ' / ' .. needed)
  view:Push('_stoneShare', math.min(1, (own + any) / needed))
  view:Push('_starGold', game():StarUpGold(hero.Star + 1))
  card:Node('addStar'):SetActive(not highest)
  card:Node('addStar'):Get('Button').NormalSprite = obstacle(hero) and 'btn_off' or 'btn_primary'
end

-- Stones that stand in for any hero's are dear, so nobody spends them unawares.
local function grow(card, hero)
  local function add() NToLuaInterface.RequestStarUp(card.actor, function() card:ShowResult('UIStarUp') end) end
  local needed, own = stones(hero)
  if own >= needed then return add() end
  local items = NGlobal.SysItemInfoList
  local any = items[items:GetActorStoneItemID(ANY_HERO)].Name
  ask(text('hero_stones_ask', needed - own, any), add)
end

function Stars.Grow(card)
  local hero = card:Hero()
  local why = obstacle(hero)
  if why then
    tip(why)
  elseif game().playerInfo.Gold < game():StarUpGold(hero.Star + 1) then
    NContainerLobby.Instance:GoldLack()
  else
    grow(card, hero)
  end
end

return Stars
