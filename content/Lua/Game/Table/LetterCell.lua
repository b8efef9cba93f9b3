-- A letter in the list: a tap opens it, a button takes what is in it.
local Letter = class 'LetterCell'

local GIFTS, ROOM = 3, 22

function Letter:OnStart()
  tap(self.component.GameObjectsMap.take, function() self:OnClick() end)
end

function Letter:DrawCell(_, mail)
  local nodes = self.component.GameObjectsMap
  local read = mail.m_isRead ~= 0 and not mail.HasGifts
  self.mail = mail
  say(nodes.title, '', mail.m_title)
  local sent = mail.m_createTimeSecond
  say(nodes.sender, '', mail.m_senderName .. (sent > 0 and '   ' .. NManagerGame.GetCompetitionedTime(sent) or ''))
  nodes.read:SetActive(read)
  nodes.open:SetActive(read)
  nodes.closed:SetActive(not read)
  nodes.dot:SetActive(not read)
  nodes.take:SetActive(mail.HasGifts)

  -- Gifts stand on the right, beside the button, and make room for the number of those that have no place.
  local gifts = mail:Gifts()
  local more = gifts.Count - GIFTS
  say(nodes.more, '', more > 0 and '+' .. more or '')
  nodes.gifts.LocalPosition = Vector3.New(more > 0 and -ROOM or 0, 0, 0)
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
