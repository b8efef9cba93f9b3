-- The servers, and who the player is on each.
local Servers = class 'UIServerList'

function Servers:OpenPanel()
  local given = Given.UIServerList
  fill(self.component.GameObjectsMap.zone, given.zones, { y = 92 }, function(row, zone, choice)
    say(row, 'name', zone.name)
    local icon, level = NGlobal.MGame:GetLastLogin(zone.id):match('|(.*)|(%d+)')
    local face = row:Child('face')
    face:SetActive(icon ~= nil)
    if icon then face:Get('PlayerHeadIcon'):SetPlayerHeadIcon(icon, 'frame_20', tonumber(level)) end
    tap(row, function()
      back()
      given.choose(choice)
    end)
  end)
end
