-- The mailbox.
local Mails = class 'UILuaLobbyMailAndNotice'

local GET_REWARDS = 8

function Mails:OnStart()
  local nodes = self.component.GameObjectsMap
  NLuaToEngine.AddUiButtonClickEventHandler(nodes.takeAll, function() self:TakeAll() end)
  self.component:RegisterEvent('_mailResponse', function()
    local container = NViewContainerBase.Instance
    if container:TopViewName() == 'UIMailReceive' then container:BackView() end
    self:Show()
  end)
end

function Mails:OpenPanel() self:Show() end

function Mails:Show()
  local nodes, mails = self.component.GameObjectsMap, NGlobal.MGame.MailPackage
  local count = mails:MailIds().Count
  self.component:Push('_letters')
  self.component:Push('_count', count > 0 and NManagerLanguage.TextByKeyAndValue('mail_count', count) or '')
  nodes.empty:SetActive(count == 0)
  nodes.takeAll:SetActive(self:WithGifts().Count > 0)
end

function Mails:WithGifts()
  local mails, with = NGlobal.MGame.MailPackage, IntList.New()
  for _, id in each(mails:MailIds()) do
    if mails:MailDataById(id).HasGifts then with:Add(id) end
  end
  return with
end

function Mails:TakeAll()
  local ids = self:WithGifts()
  NContainerLobby.Instance:OpenRewardInfo(NGlobal.MGame.MailPackage:GetCanRewards(ids), GET_REWARDS, function()
    NToLuaInterface.AllAcceptMailRequest(ids, function() end)
  end)
end
