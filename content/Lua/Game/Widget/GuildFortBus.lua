-- Somebody's armies on the map of the guild war.
local Bus = class 'GuildFortBus'

-- Whoever comes to a fort doesn't hold it yet.
function Bus:OnBusBoard()
  local info = self.component:GetBusInfo()
  if info:IsMe() and forts():GetPointState(info:GetFortId()) == NOBODY then tip('war_nobody_here') end
end
