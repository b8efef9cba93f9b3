-- The mailbox, and the news beside it.
local Mails = class 'UILuaLobbyMailAndNotice'

local GET_REWARDS = 8
local STEP = 140

local function activities() return NGlobal.MGame.ActivityPackage end

function Mails:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.takeAll, function() self:TakeAll() end)
  tap(nodes.mail, function() self:Choose(false) end)
  tap(nodes.news, function() self:Choose(true) end)
  self.component:RegisterEvent('_mailResponse', function() self:Show() end)
end

function Mails:OpenPanel() self:Choose(false) end

function Mails:RefreshPanel() self:Show() end

function Mails:Choose(news)
  self.news = news
  if news then activities():RememberNotices() end
  self:Show()
end

function Mails:Show()
  local nodes, news = self.component.GameObjectsMap, self.news
  nodes.mail:Get 'NUIWidgetTab'.State = not news
  nodes.news:Get 'NUIWidgetTab'.State = news
  nodes.dot:SetActive(activities().HasNewNotices)
  nodes.letters:SetActive(not news)
  nodes.notices:SetActive(news)
  if news then
    nodes.empty:SetActive(false)
    nodes.takeAll:SetActive(false)
    self:ShowNews()
  else
    self:ShowLetters()
  end
end

function Mails:ShowNews()
  fill(self.component.GameObjectsMap.notice, all(activities().CommomNoticeData), { y = STEP }, function(row, notice, place)
    say(row, 'title', NManagerLanguage.ActivityByKeyAndValue(notice.Title))
    say(row, 'words', NManagerLanguage.ActivityByKeyAndValue(notice.Content):match '^[^\n]*')
    NManagerAssets.LoadAsset('UITexture/Activity/' .. notice.BackgroundResource .. '.png', function(picture)
      if alive(row) then row:Child 'picture':Get 'Picture'.Texture = picture end
    end)
    tap(row, function()
      local page = NIntent.Create()
      page:Push('_Index', place - 1)
      NContainerLobby.Instance:OverLayerView('UILobbyNotice', page)
    end)
  end)
end

function Mails:ShowLetters()
  local nodes, mails = self.component.GameObjectsMap, NGlobal.MGame.MailPackage
  local count = mails:MailIds().Count
  self.component:Push('_letters')
  self.component:Push('_count', count > 0 and text('mail_count', count) or '')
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
