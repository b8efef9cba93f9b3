-- A letter in the list: a tap opens it, a button takes what is in it.
local Letter = class 'LetterCell'

local GIFTS = 3

function Letter:OnStart()
  tap(self.component.GameObjectsMap.take, function() self:OnClick() end)
end

function Letter:DrawCell(_, mail)
  local nodes = self.component.GameObjectsMap
  local read = mail.m_isRead ~= 0 and not mail.HasGifts
  self.mail = mail
  say(nodes.title, '', mail.m_title)
  say(nodes.sender, '', mail.m_senderName .. '   ' .. NManagerGame.GetCompetitionedTime(mail.m_createTimeSecond))
  nodes.read:SetActive(read)
  nodes.open:SetActive(read)
  nodes.closed:SetActive(not read)
  nodes.dot:SetActive(not read)
  nodes.take:SetActive(mail.HasGifts)

  -- Gifts stand on the right, beside the button.
  local gifts = mail:Gifts()
  for i = 0, GIFTS - 1 do
    local gift = i - math.max(0, GIFTS - gifts.Count)
    local slot = nodes['gift' .. i]
    slot:SetActive(gift >= 0)
    if gift >= 0 then
      slot:Get('NCommonObject'):ShowReward(gifts[gift].AwardType, gifts[gift].AwardId, gifts[gift].AwardCount)
    end
  end
end

function Letter:OnClick()
  local intent = NIntent.Create()
  intent:Push('_singleMail', self.mail)
  NViewContainerBase.Instance:OverLayerView('UIMailReceive', intent)
end
