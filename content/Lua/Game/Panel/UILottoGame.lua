-- The wheels of fortune: a tab for each, and two buttons that turn it.
local Gacha = class 'UILottoGame'

-- For each tab its number, the sky behind it, what its buttons ask the server for: one, one for nothing, many, and the number
-- of its rules.
local tabs = {
  LottoGold = { 1, 'UITexture/cj003.png', 1, 2, 3 },
  LottoRMB = { 2, 'UITexture/cj004.png', 4, 5, 6, 14 },
  LottoVIP = { 3, 'UITexture/cj005.png', 7, 7, 8, 15 },
  LottoHolyWeapon = { 4, 'UITexture/cj006.png', 9, 10, 11, 17 },
  LottoTreasure = { 5, 'UITexture/cj007.png', 13, 12, 14, 18 },
}
local MOST_TABS, RULES = 5, 6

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
    tab.m_Label.Text = text('lottoGame_' .. tabs[tostring(package():GetLottoTypeByIndex(i))][1])
    tab.State = i == index
    nodes['dot' .. i]:SetActive(i < package().LottoTypeCount and package():IsFreeByType(package():GetLottoTypeByIndex(i)))
  end
  self.component:Push('_lotto')
  self.component:Push('_sky', self.tab[2])
  nodes.infoButton:SetActive(self.tab[RULES] ~= nil)
  nodes.infoButton:Get('RulesButton').rules = self.tab[RULES] or 0
  self:ShowHeroes()
end

-- A swipe over the wheel.
function Gacha:Turn(by)
  local index = package():GetIndexByLottoType(package():GetLottoType()) + by
  if index >= 0 and index < package().LottoTypeCount then self:Choose(index) end
end

-- The first two heroes among the tab's best prizes.
function Gacha:ShowHeroes()
  local nodes, shown = self.component.GameObjectsMap, 0
  local vip = self.tab == tabs.LottoVIP
  local prizes = vip and NGlobal.SysMonthVipLottoList:GetVipLottoAwardsOfToday() or NGlobal.LottoAwardNoticeList:GetShowLottoAwardsByType(self.tab[1])
  if alive(prizes) then
    for _, prize in each(prizes) do
      if prize.AwardType == ACTOR and shown < 2 and (vip or not NGlobal.MGame.CardInfoPackage:IsOwnedCard(prize.AwardId)) then
        nodes['hero' .. shown]:SetActive(true)
        nodes['hero' .. shown]:Get('NActorIcon'):SetHeroListActorInfo(prize.AwardId)
        shown = shown + 1
      end
    end
  end
  for i = shown, 1 do nodes['hero' .. i]:SetActive(false) end
  nodes.flag:SetActive(shown > 0)
  for i = 0, 1 do
    nodes['thing' .. i]:SetActive(vip and alive(prizes))
    if vip and alive(prizes) then show_award(nodes['thing' .. i], prizes[i + 1]) end
  end
end

-- Nothing is asked for that can't be paid, nor while the last result is still on its way: it would never be seen.
function Gacha:Draw(many)
  if NViewContainerBase.Instance:TopViewName() ~= 'UILottoGame' then return end

  local _, _, one, free, all = unpack(self.tab)
  local tab = package():GetLottoType()
  if not many and package():IsFreeByType(tab) then
    package():RequestLotto(free, false, false, nil)
    return
  end

  local kind = many and all or one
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
