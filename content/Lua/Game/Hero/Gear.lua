-- Six things to wear, and a higher quality with all of them on.
local Gear = { number = 0 }

local SLOTS, STEP = 6, 10

local function heroes() return NGlobal.MGame.CardInfoPackage end

local function is_highest(hero)
  return hero.Quality >= NGlobal.SysConfig:GetIntConfigValue('cardItem_max_quality')
end

local function is_dressed(hero)
  return hero.EquipedItemSeq.SeqCount == SLOTS
end

-- Why the hero can't rise or put anything on; nothing if it can.
local function obstacle(hero)
  if not is_dressed(hero) then return not heroes():CheckCardEquipItemPoint(hero) and 'hero_wear_none' end
  return is_highest(hero) and 'ErrorCode_16' or not heroes():CheckCardEquipItemPoint(hero) and 'hero_star_first'
end

-- Diamonds can buy what is missing, once nothing in the bag fits any more.
local function can_buy(hero) return heroes():CanQuickEquipItem(hero.ActorId) end

local function buy(card)
  local price = 0
  for slot = 1, SLOTS do
    if heroes():CanQuickEquipItemSeq(card.actor, slot) then
      price = price + NGlobal.SysItemInfoList[heroes():GetActorEquipItemBySeq(card.actor, slot)].RMBValue
    end
  end
  ask(text('hero_buy_ask', price), function()
    if NGlobal.MGame.playerInfo.Rmb < price then return NContainerLobby.Instance:TipTopUp() end
    NToLuaInterface.RequestQuickEquipItem(card.actor, function() card:Show() end)
  end)
end

-- Puts on all that the bag has. What has to be made for that costs gold, which isn't spent unasked.
local function dress(card)
  local function wear()
    NToLuaInterface.RequestOneKeyEquip(card.actor, function()
      card:Show()
      -- The button may raise the quality now, which takes all of it.
      Pointer.IgnoreHurriedTaps()
    end)
  end
  NToLuaInterface.RequestOneKeyEquipPre(card.actor, function(gold)
    if gold == 0 then
      wear()
    elseif gold > NGlobal.MGame.playerInfo.Gold then
      NContainerLobby.Instance:GoldLack()
    else
      ask(text('hero_wear_ask', gold), wear)
    end
  end)
end

function Gear.CanGrow(hero)
  return not obstacle(hero) and (not is_dressed(hero) or NGlobal.MGame.playerInfo.Gold >= QualityGold(hero.Quality))
end

function Gear.Start(card)
  tap(card:Node('wear'), function() Gear.Grow(card) end)
end

function Gear.Show(card, hero)
  local view, quality, dressed, highest = card.component, hero.Quality, is_dressed(hero), is_highest(hero)
  local portrait = NGlobal.HeroInfoList[heroes():GetThisActorSkinIdByCardInfo(hero)].UIIcon
  card:Node('qualityNow'):Get('NActorIcon'):SetActorInfo(portrait, quality, hero.Star, hero.Level, 0)
  card:Node('qualityNext'):Get('NActorIcon'):SetActorInfo(portrait, quality + STEP, hero.Star, hero.Level, 0)
  view:Push('_qualityNow', NManagerGame.QualityDescribeWithColor(quality, 1))
  view:Push('_qualityNext', NManagerGame.QualityDescribeWithColor(quality + STEP, 1))
  view:Push('_canRise', not highest)
  view:Push('_topQuality', highest and text 'ErrorCode_16' or '')
  Gear.ShowNewSkill(card, hero)
  view:Push('_worn', dressed and not highest and text 'hero_worn_all' or hero.EquipedItemSeq.SeqCount .. ' / ' .. SLOTS)
  view:Push('_wornShare', hero.EquipedItemSeq.SeqCount / SLOTS)
  view:Push('_wearWord', dressed and 'hero_raise' or can_buy(hero) and 'hero_buy' or 'function_name_37')
  view:Push('_qualityGold', highest and '' or QualityGold(quality))
  card:Node('wear'):SetActive(not (highest and dressed))
  card:Node('wear'):Get('Button').NormalSprite = can_buy(hero) and 'btn_premium' or obstacle(hero) and 'btn_off' or 'btn_primary'
end

-- Each quality teaches another skill.
function Gear.ShowNewSkill(card, hero)
  local kind = NGlobal.MGame:CardTopSkill(hero.Quality + STEP)
  local id = NGlobal.HeroInfoList[card.actor]:SkillIdByType(kind:ToInt(), -1)
  local skill = NGlobal.SkillInfoList[id]
  card.component:Push('_newSkillIcon', 'UITexture/SkillIcon/' .. skill.UI)
  card.component:Push('_newSkillName', text(skill.NameID))
end

function Gear.Grow(card)
  local hero = card:Hero()
  local why = obstacle(hero)
  if can_buy(hero) then
    buy(card)
  elseif why then
    tip(why)
  elseif not is_dressed(hero) then
    dress(card)
  elseif NGlobal.MGame.playerInfo.Gold < QualityGold(hero.Quality) then
    NContainerLobby.Instance:GoldLack()
  else
    NToLuaInterface.RequestQualityUp(card.actor, function() card:ShowResult('UICardQualityUp') end)
  end
end

return Gear
