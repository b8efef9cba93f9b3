-- Leads from what is told of a rival to the page of that player, where a talk can begin.
local Talk = class 'TalkToRival'

local PAGE = 'UILuaChatPlayerInfoPanel'

function Talk:OnStart()
  tap(self.node, function()
    NManagerNet.Instance:Await(function()
      NGlobal.MGame.FriendsPackage:GetUserInfoData(self.player, function(player)
        local shown = NIntent.Create()
        shown:Push(PAGE, player)
        NViewContainerBase.Instance:OverLayerView(PAGE, shown)
      end)
    end)
  end)
end

-- Gets the player by the name that the chat uses. Rankings also show one's own.
function Talk:Event(player)
  self.player = player
  self.node:SetActive(player ~= NGlobal.MGame.ManagerChatPackage:GetUserId())
end
