-- Rewards for friends whom the player brings, and the number by which they name him.
local Invite = class 'UIInvitePanel'

local function package() return NGlobal.MGame.ActivityPackage end

local function goals()
  local list = {}
  for i, row in each(NGlobal.SysInviteAwardList:GetAllPlans()) do
    list[i + 1] = {
      name = text(row.Notice, row.Target), have = package().FBInviteNum, need = row.Target, gifts = all(row.Awards), taken = package():IsFBAwardsGeted(row.ID),
      take = function() package():RequestGetFBInvite(row.ID, function(taken) if taken then show_rewards(row.Awards) end end) end,
    }
  end
  return list
end

function Invite:OnStart()
  local nodes = self.component.GameObjectsMap
  hint(nodes.host, 'invite_hint')
  tap(nodes.send, function()
    NToLuaInterface.RequestSaveInvitation(nodes.host:Get 'Input'.Value, function()
      package().AsksForHost = false
      tip 'invite_thanks'
      self:Show()
    end)
  end)
end

function Invite:OpenPanel() package():RequestOpenInvitationPage(function() self:Show() end) end

function Invite:RefreshPanel() self:Show() end

function Invite:Show()
  local nodes = self.component.GameObjectsMap
  nodes.question:SetActive(package().AsksForHost)
  say(nodes.number, '', tostring(NGlobal.MGame.playerInfo.UserId))
  fill(nodes.goal, sort_goals(goals()), { y = 88 }, draw_goal)
end
