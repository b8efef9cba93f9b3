-- The page of an event with one reward.
local Gift = class 'EventGift'

local GIFTS, STEP = 4, 132

local function has_known_hero(gifts)
  for _, gift in ipairs(gifts) do
    if gift.AwardType == ACTOR and NGlobal.MGame.CardInfoPackage:IsOwnedCard(gift.AwardId) then return true end
  end
  return false
end

function Gift:OnStart()
  tap(self.component.GameObjectsMap.take, function() self.event.run() end)
end

function Gift:Show(event)
  local nodes, count = self.component.GameObjectsMap, math.min(GIFTS, #event.gifts)
  self.event = event
  -- Few gifts are shown larger.
  local size = count < 3 and not event.need and 1.45 or 1
  nodes.row.LocalScale = Vector3.New(size, size, 1)
  say(nodes.words, '', text(has_known_hero(event.gifts) and 'event_brings_stones' or 'event_brings'))
  for i = 0, GIFTS - 1 do
    local slot = nodes['gift' .. i]
    slot:SetActive(i < count)
    slot.LocalPosition = Vector3.New((i - (count - 1) / 2) * STEP, 0, 0)
    if i < count then show_award(slot, event.gifts[i + 1]) end
  end
  nodes.bar:SetActive(event.need ~= nil and event.need > 1)
  nodes.count:SetActive(event.need ~= nil and event.need > 1)
  if event.need then
    local have = math.min(event.have, event.need)
    nodes.bar:Get 'Bar'.Value = have / event.need
    say(nodes.count, '', event.progress or have .. '/' .. event.need)
  end
  nodes.shine:SetActive(event.ready == true)
  nodes.take:SetActive(event.run ~= nil)
  say(nodes.word, '', event.word or '')
end
