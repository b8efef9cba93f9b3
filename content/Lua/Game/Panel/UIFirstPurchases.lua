-- What the first purchase of diamonds brings.
local First = class 'UIFirstPurchases'

function First:OpenPanel() self:Show() end

-- Once it was taken there is nothing left to show, and something else may have come in its place.
function First:RefreshPanel() NToLuaInterface.RequestActivityEvent(true, function() self:Show() end) end

function First:Show()
  local gifts = NGlobal.MGame.ActivityPackage:GetPlayerEventByType(FIRST_PURCHASE)
  local event = gifts.Count > 0 and lasting_event(gifts[0])
  if not event then
    leave 'UIFirstPurchases'
    return
  end
  script_of(self.component.GameObjectsMap.gift):Show(event)
  for _, gift in ipairs(event.gifts) do
    if gift.AwardType == ACTOR then show_hero(self, gift.AwardId) end
  end
end

function First:ClosePanel() show_hero(self, 0) end
