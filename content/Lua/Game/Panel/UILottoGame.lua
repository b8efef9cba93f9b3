-- The wheels of fortune: a tab for each, and two buttons that turn it.
local Gacha = class 'UILottoGame'

-- One, one for nothing and many are what the buttons ask the server for.
local tabs = {
  LottoGold = { number = 1, sky = 'UITexture/cj003.png', one = 1, free = 2, many = 3 },
  LottoRMB = { number = 2, sky = 'UITexture/cj004.png', one = 4, free = 5, many = 6, rules = 14 },
  LottoVIP = { number = 3, sky = 'UITexture/cj005.png', one = 7, free = 7, many = 8, rules = 15 },
  LottoHolyWeapon = { number = 4, sky = 'UITexture/cj006.png', one = 9, free = 10, many = 11, rules = 17 },
  LottoTreasure = { number = 5, sky = 'UITexture/cj007.png', one = 13, free = 12, many = 14, rules = 18 },
}
local MOST_TABS, MOST_PRIZES = 5, 4

local function package() return NGlobal.MGame.LottoPackage end

function Gacha:OnStart()
  local nodes = self.component.GameObjectsMap
  for i = 0, MOST_TABS - 1 do
    tap(nodes['tab' .. i], function() self:Choose(i) end)
  end
  self.component:RegisterEvent('_nextWheel', function() self:Turn(1) end)
  self.component:RegisterEvent('_previousWheel', function() self:Turn(-1) end)
  tap(nodes.oneButton, function() self:Draw(false) end)
  tap(nodes.tenButton, function() self:Draw(true) end)
  tap(nodes.backButton, back)
end

function Gacha:OpenPanel()
  package():CheckLottoCount()
  self:Choose(math.max(0, package():GetIndexByLottoType(package().LottoType)))
end

-- The result lies over this panel; what it has changed shows when it is gone.
Gacha.RefreshPanel = Gacha.OpenPanel

function Gacha:Choose(index)
  local nodes = self.component.GameObjectsMap
  package():SetLottoIndex(index)
  self.tab = tabs[tostring(package():GetLottoType())]
  for i = 0, MOST_TABS - 1 do
    local node = nodes['tab' .. i]
    node:SetActive(i < package().LottoTypeCount)
    local tab = node:Get('NUIWidgetTab')
    tab.m_Label.Text = text('lottoGame_' .. tabs[tostring(package():GetLottoTypeByIndex(i))].number)
    tab.State = i == index
    nodes['dot' .. i]:SetActive(i < package().LottoTypeCount and package():IsFreeByType(package():GetLottoTypeByIndex(i)))
  end
  self.component:Push('_lotto')
  self.component:Push('_sky', self.tab.sky)
  nodes.infoButton:SetActive(self.tab.rules ~= nil)
  nodes.infoButton:Get('RulesButton').rules = self.tab.rules or 0
  self:ShowPrizes()
end

-- A swipe over the wheel.
function Gacha:Turn(by)
  local index = package():GetIndexByLottoType(package():GetLottoType()) + by
  if index >= 0 and index < package().LottoTypeCount then self:Choose(index) end
end

-- The tab's best prizes stand beside the globe. Heroes whom the player has already would only bring stones.
function Gacha:ShowPrizes()
  local nodes, shown = self.component.GameObjectsMap, {}
  local vip = self.tab == tabs.LottoVIP
  local prizes = vip and NGlobal.SysMonthVipLottoList:GetVipLottoAwardsOfToday() or NGlobal.LottoAwardNoticeList:GetShowLottoAwardsByType(self.tab.number)
  if alive(prizes) then
    for _, prize in each(prizes) do
      if vip or prize.AwardType ~= ACTOR or not NGlobal.MGame.CardInfoPackage:IsOwnedCard(prize.AwardId) then shown[#shown + 1] = prize end
    end
  end
  for i = 1, MOST_PRIZES do
    local slot = nodes['prize' .. i - 1]
    slot:SetActive(shown[i] ~= nil)
    if shown[i] then show_award(slot, shown[i]) end
  end
  nodes.flag:SetActive(shown[1] ~= nil and shown[1].AwardType == ACTOR)
end

-- Nothing is asked for that can't be paid, nor while the last result is still on its way: it would never be seen.
function Gacha:Draw(many)
  if NViewContainerBase.Instance:TopViewName() ~= 'UILottoGame' then return end

  local tab = package():GetLottoType()
  if not many and package():IsFreeByType(tab) then
    package():RequestLotto(self.tab.free, false, false, nil)
    return
  end

  local kind = many and self.tab.many or self.tab.one
  local tickets = package():PaysWithTickets(tab, package():GetLottoCountByType(kind))
  local player, gold = NGlobal.MGame.playerInfo, self.tab == tabs.LottoGold
  if tickets or package():GetLottoPriceByType(tab, not many) <= (gold and player.Gold or player.Rmb) then
    package():RequestLotto(kind, tickets, false, nil)
  elseif gold then
    NContainerLobby.Instance:GoldLack()
  else
    NContainerLobby.Instance:TipTopUp()
  end
end
