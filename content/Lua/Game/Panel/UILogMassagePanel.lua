-- Who has donated what.
local Donations = class 'UILogMassagePanel'

function Donations:OpenPanel()
  local nodes, log = self.component.GameObjectsMap, all(guild():GetDonateExpLogs())
  nodes.none:SetActive(#log == 0)
  fill(nodes.line, log, { y = 60 }, function(row, line) say(row, 'words', text('guild_donated_' .. line.Step, line.NickName)) end)
end
