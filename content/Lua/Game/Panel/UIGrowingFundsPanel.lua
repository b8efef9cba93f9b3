-- Two funds that are bought once and pay with the player's level.
local Funds = class 'UIGrowingFundsPanel'

local GROWTH, HEROES = 1, 2
local PAYS = 1

local function package() return NGlobal.MGame.ActivityPackage end

local function entries(fund) return fund == GROWTH and package().GrowthFoundsCountData or package().GrowthFoundsCountDataByHero end

local function product(fund) return fund == GROWTH and package().FoundsProductId or package().FoundsProductIdByHero end

local function is_bought(fund) return (fund == GROWTH and package().CanbuyCount or package().CanbuyCountByHero) > 0 end

function Funds:OnStart()
  local nodes = self.component.GameObjectsMap
  for fund = GROWTH, HEROES do
    tap(nodes['tab' .. fund - 1], function()
      self.fund = fund
      self:Show()
    end)
  end
  tap(nodes.buy, function()
    NGlobal.MGame.ProductPackage:Buy3(product(self.fund), function()
      NToLuaInterface.ChargerUpdateGrowthFundsRequest(function() self:Show() end)
    end, nil)
  end)
end

function Funds:OpenPanel()
  self.fund = GROWTH
  self:Show()
end

function Funds:RefreshPanel() self:Show() end

function Funds:Goal(entry)
  local row = NGlobal.SysGrowthFoundationList:GetItemById(entry.Id)
  return {
    name = text('goal_3', row.Target), have = NGlobal.MGame.playerInfo.Level, need = row.Target, gifts = all(row.Awards),
    taken = is_bought(self.fund) and entry.Count == 0, ready = package():GetFoundsState(row.Target, entry.Count, self.fund) == PAYS,
    take = function() NToLuaInterface.RequestGetGrowthFoundationRewards(entry.Id, function() show_rewards(row.Awards) end) end,
  }
end

function Funds:Show()
  local nodes, goals = self.component.GameObjectsMap, {}
  for i, entry in each(entries(self.fund)) do goals[i + 1] = self:Goal(entry) end
  fill(nodes.goal, sort_goals(goals), { y = 88 }, draw_goal)
  nodes.tab0:Get 'NUIWidgetTab'.State = self.fund == GROWTH
  nodes.tab1:Get 'NUIWidgetTab'.State = self.fund == HEROES
  nodes.dot0:SetActive(package():GetFoundsBtnPoint())
  nodes.dot1:SetActive(package():GetFoundsBtnByHeroPoint())
  say(nodes.words, '', text('funds_words_' .. self.fund))
  nodes.buy:SetActive(not is_bought(self.fund))
  nodes.bought:SetActive(is_bought(self.fund))
  say(nodes.price, '', NDataProductPackage.GetFormatPriceByProductId(product(self.fund)))
end
