-- The goals of those who were away for long.
local Comeback = class 'UILuaOldPlayerBack'

function Comeback:OpenPanel()
  local nodes = self.component.GameObjectsMap
  fill(nodes.goal, sort_goals(comeback_goals()), { y = 88 }, draw_goal)
  each_second(self, function() say(nodes.left, '', text('week_ends', time_left(NGlobal.MGame.PlayerReturnPackage.ReturnLastTime))) end)
end

Comeback.RefreshPanel = Comeback.OpenPanel
