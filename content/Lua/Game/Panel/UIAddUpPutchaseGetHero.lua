-- A hero who joins those who buy many diamonds within some days.
local Ally = class 'UIAddUpPutchaseGetHero'

function Ally:OpenPanel()
  self:Show()
  each_second(self, function() self:Tick() end)
end

-- Diamonds may have been bought, or the hero taken.
function Ally:RefreshPanel()
  NToLuaInterface.RequestActivityEvent(true, function() self:OpenPanel() end)
end

function Ally:Show()
  local nodes, event = self.component.GameObjectsMap, purchase_hero()
  if not event then
    leave 'UIAddUpPutchaseGetHero'
    return
  end
  self.ends = event.ends
  say(self.node, 'frame/title', event.title)
  say(nodes.words, '', event.words)
  script_of(nodes.gift):Show(event)
  for _, gift in ipairs(event.gifts) do
    if gift.AwardType == ACTOR then show_hero(self, gift.AwardId) end
  end
end

function Ally:ClosePanel() show_hero(self, 0) end

function Ally:Tick() say(self.component.GameObjectsMap.left, '', time_left(self.ends)) end
