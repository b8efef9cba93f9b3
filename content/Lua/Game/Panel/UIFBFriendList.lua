-- Friends at an outside service, whom the player can invite.
local Friends = class 'UIFBFriendList'

local json = require 'cjson'

function Friends:OnStart() tap(self.component.GameObjectsMap.invite, function() NToLuaInterface.SendFBInviteFriend() end) end

function Friends:OpenPanel(data)
  local nodes, friends = self.component.GameObjectsMap, json.decode(data:Value '_FBFriendListData').data or {}
  nodes.none:SetActive(#friends == 0)
  fill(nodes.friend, friends, { y = 62 }, function(row, friend) say(row, 'name', friend.name) end)
end
