-- Tells what a thing is, beside its icon. Any touch takes the tip away.
local Tips = class 'UILuaCommonDescTips'

local MONSTER, HERO = 1, 2

-- What the smallest screen shows, less a margin, and how far a tip keeps from its icon's middle.
local HALF_WIDTH, HALF_HEIGHT, DISTANCE = 312, 472, 56

function Tips:OnStart()
  NLuaToEngine.AddUiButtonPressEventHandler(self.component.GameObjectsMap.away, function() self:OnClose() end)
end

function Tips:OnOpen(intent)
  local id, kind = intent:Value('id'), intent:Value('type')
  local reward = intent:Value('rewardItemData')
  local actor = kind == MONSTER or kind == HERO
  if alive(reward) then
    id, actor = reward.AwardId, reward.AwardType == ACTOR
    if not actor and reward.AwardType ~= ITEM then return end
  end

  self.node:SetActive(true)
  local nodes = self.component.GameObjectsMap
  nodes.actor:SetActive(actor)
  nodes.item:SetActive(not actor)
  local card = nodes[actor and 'actor' or 'item']
  local info = card:Get(actor and 'NEventHeroInfo' or 'NEventItemInfo')
  if actor then self:TellActor(id, intent) else intent:Push('tipObjectId', id) end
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
