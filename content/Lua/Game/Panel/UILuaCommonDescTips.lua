-- Tells what a thing is, beside its icon. Any touch takes the tip away.
local Tips = class 'UILuaCommonDescTips'

local MONSTER, HERO = 1, 2
local MONEY_QUALITY = 40

-- What the smallest screen shows, less a margin, and how far a tip keeps from its icon's middle.
local HALF_WIDTH, HALF_HEIGHT, DISTANCE = 312, 472, 56

function Tips:OnStart()
  NLuaToEngine.AddUiButtonPressEventHandler(self.component.GameObjectsMap.away, function() self:OnClose() end)
end

function Tips:OnOpen(intent)
  local id, kind = intent:Value('id'), intent:Value('type')
  local reward = intent:Value('rewardItemData')
  local actor, money = kind == MONSTER or kind == HERO, false
  if alive(reward) then
    id, actor, money = reward.AwardId, reward.AwardType == ACTOR, reward.AwardType == GOLD or reward.AwardType == RMB
    if not actor and not money and reward.AwardType ~= ITEM then return end
  end
  -- Money has no price, so a hero's card has all that there is to tell.
  local plain = actor or money

  self.node:SetActive(true)
  local nodes = self.component.GameObjectsMap
  nodes.actor:SetActive(plain)
  nodes.item:SetActive(not plain)
  local card = nodes[plain and 'actor' or 'item']
  local info = card:Get(plain and 'NEventHeroInfo' or 'NEventItemInfo')
  if money then self:TellMoney(reward, intent)
  elseif actor then self:TellActor(id, intent)
  else intent:Push('tipObjectId', id) end
  -- Whoever was told of before may have had no level.
  info.m_eventLv.m_label.Enabled = true
  info:Data(intent)
  self:Place(card, info, intent:Value('iconGO'))
end

function Tips:OnClose() self.node:SetActive(false) end

function Tips:TellActor(id, intent)
  local hero, foe = NGlobal.HeroInfoList[id], NGlobal.MonsterInfoList[id]
  local actor = alive(hero) and hero or foe
  intent:Push('tipIcon', NManagerGame.LoadHeroIcon(actor.UIIcon))
  intent:Push('tipName', actor.Name)
  intent:Push('tipDesc', actor.Introduce)
  intent:Push('tipQuality', intent:Value('quality') or 0)
  intent:Push('tipLv', intent:Value('level') or 0)
end

function Tips:TellMoney(reward, intent)
  intent:Push('tipIcon', GetCurrencyIconByType(reward.AwardType))
  intent:Push('tipName', GetRewardName(reward))
  intent:Push('tipDesc', text('signin_have_count', GetRewardItemCurrentCount(reward)))
  intent:Push('tipQuality', MONEY_QUALITY)
end

-- Above the icon, or below it where there is no room, and never beyond the screen's edge.
function Tips:Place(card, info, icon)
  local at = self.node:ToLocal(icon.Position)
  info.m_tipPositon:Event(at)
  local corner = card.LocalPosition
  local width, height = 2 * (at.X - corner.X), corner.Y - at.Y
  local top = at.Y + DISTANCE + height
  if top > HALF_HEIGHT then top = at.Y - DISTANCE end
  card.LocalPosition = Vector3.New(math.max(-HALF_WIDTH, math.min(HALF_WIDTH - width, corner.X)), top, 0)
end
