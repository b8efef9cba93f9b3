-- Buttons at the lobby's sides that come and go. Those that are there stand below each other without a gap.
local Sides = class 'LobbySides'

local VIP_SHOP = 5
local STEP, LEFT, RIGHT = 84, -284, 284
local FIRST = { [LEFT] = 162, [RIGHT] = 162 }

local function activities() return NGlobal.MGame.ActivityPackage end

local function always() return true end

local function never() return false end

local function opens(panel)
  return function() NContainerLobby.Instance:ReplaceView(panel) end
end

local function has_plan() return not activities():IsGrowthPlanOver() end

local function has_funds() return activities():GetFoundsBtnShow() end

local function draw_points() return activities():GetIsLimitTimePoint(0) end

local function draw_points2() return activities():GetIsLimitTimePoint2(0) end

local function has_first() return activities().IsFirstPurchaseIsShow end

-- Diamonds were bought, so the hero can be taken.
local function first_waits()
  local gifts = activities():GetPlayerEventByType(7)
  return gifts.Count > 0 and gifts[0].Target > 0
end

local function month() return NGlobal.MGame.SkinoperActivityPackage end

local function packs() return NGlobal.MGame.RibbonPackage end

-- Its node, its side, when it is there, when it has a red point, and what it opens.
local buttons = {
  { 'week', LEFT, week_is_on, week_waits, opens 'UILuaCeremonyWeek' },
  { 'month', LEFT, function() return month().isMonthOperActivity end, function() return month().bMonthOperActivityDot end, opens 'UILuaSkinActivity' },
  { 'draw', LEFT, function() return activities():IsOpenOperLimitTimeActivity() end, draw_points, opens 'UITimerGetHero' },
  { 'draw2', LEFT, function() return activities():IsOpenOperLimitTimeActivity2() end, draw_points2, opens 'UITimerGetHero2' },
  { 'first', LEFT, has_first, first_waits, opens 'UIFirstPurchases' },
  { 'comeback', LEFT, comeback_is_on, comeback_waits, opens 'UILuaOldPlayerBack' },
  { 'plan', RIGHT, has_plan, function() return activities():CanGetGrowthPlan() end, opens 'UIGrowthPlan' },
  { 'packs', RIGHT, function() return packs():IsRibbonActive() end, function() return packs().IsFirstPackage end, function() RequestRibbonPackage(3) end },
  { 'heroPacks', RIGHT, function() return packs():IsHeroRibbonActive() end, never, function() OpenHeroRibbon() end },
  { 'vipShop', LEFT, function() return NGlobal.MGame.VipShopPackage.isSyncShow end, always, function() OpenShopPanel(VIP_SHOP) end },
  { 'ranks', RIGHT, always, never, function() OpenRankPanel(1) end },
  { 'funds', RIGHT, has_funds, function() return activities():GetFoundsBtnPointByLobby() end, opens 'UIGrowingFundsPanel' },
}

function Sides:OnStart()
  for _, button in ipairs(buttons) do tap(self.node:Child(button[1]), button[5]) end
end

function Sides:Event()
  local place = { [LEFT] = 0, [RIGHT] = 0 }
  for _, button in ipairs(buttons) do
    local name, side, is_there, waits = unpack(button)
    local node, there = self.node:Child(name), is_there()
    node:SetActive(there)
    if there then
      node.LocalPosition = Vector3.New(side, FIRST[side] - STEP * place[side], 0)
      node:Child 'dot':SetActive(waits())
      place[side] = place[side] + 1
    end
  end
  NGlobal.MGame.ceremonyState = week_waits()
end
