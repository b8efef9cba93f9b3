-- The draw for a hero that has a button of its own in the lobby.
local Panel = class 'UITimerGetHero'

local OWN = 1

function Panel:Draw() return NGlobal.MGame.ActivityPackage.LimitTimeDraw, OWN end

function Panel:OpenPanel()
  self.component:Push('_hero', self:Draw().Info.ActorId)
  self:RefreshPanel()
end

function Panel:RefreshPanel()
  local widget = script_of(self.component.GameObjectsMap.draw)
  widget:Show(self:Draw())
  each_second(self, function() widget:Tick() end)
end
