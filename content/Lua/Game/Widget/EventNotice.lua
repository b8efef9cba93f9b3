-- The page of an event that only has something to tell.
local Notice = class 'EventNotice'

function Notice:OnStart()
  tap(self.component.GameObjectsMap.go, function() self.event.run() end)
end

function Notice:Show(event)
  local nodes = self.component.GameObjectsMap
  self.event = event
  nodes.picture:Get 'Sprite'.SpriteName = event.icon
  say(nodes.words, '', event.more)
  nodes.go:SetActive(event.run ~= nil)
end
