local Counter = class 'UIGuildItemCounter'

function Counter:OnEnable()
  local count = 0
  for _, item in ipairs(speed_items()) do count = count + NGlobal.MGame.StuffInfoPackage:ItemCount(item.ID) end
  say(self.component.Node, 'count', count)
end
