-- Buttons at the lobby's sides. Those that are there close up. What isn't needed each day folds out of the last one on the
-- right, and the offers on the left can be folded away.
local Sides = class 'LobbySides'

local UPPER, SIDE, STEP = 330, 284, 84
-- Between two columns of offers, so that the second leaves the mark on the campaign in sight.
local BESIDE = 66
local ROW, COLUMN, MARGIN = 92, 100, 34

-- Below these the arrow to the next part of the map has its place.
local TALL = 6
local MONTH_LEVEL = 5
local VIP_SHOP = 5
local INVITED = 2

local function activities() return NGlobal.MGame.ActivityPackage end

local function opens(panel)
  return function() NContainerLobby.Instance:ReplaceView(panel) end
end

local function has_first() return activities().IsFirstPurchaseIsShow and is_open 'FirstCharse' end

-- Diamonds were bought, so the hero can be taken.
local function first_waits()
  local gifts = activities():GetPlayerEventByType(FIRST_PURCHASE)
  return gifts.Count > 0 and gifts[0].Target > 0
end

local function month() return NGlobal.MGame.SkinoperActivityPackage end

local function month_is_on() return month().isMonthOperActivity and NGlobal.MGame.playerInfo.Level >= MONTH_LEVEL end

local function masters() return NGlobal.MGame.CanMasterPvpInvitationStatus end

local function packs() return NGlobal.MGame.RibbonPackage end

local function vip_gift_waits() return NGlobal.MGame.RewardVipDaily ~= NGlobal.MGame.Vip.VipLevel end

-- The day's gift for VIPs is the last of the offers until it is taken. If there is only room beside them, it would lie over the
-- mark on the campaign.
local vip_gift_is_offer
local function offer_vip_gift(others)
  vip_gift_is_offer = others < TALL and vip_gift_waits()
  return vip_gift_is_offer
end

-- Each has its node; when it is there, unless the node knows that itself; when it has a red point; and what it does, unless
-- the template says so. What tells when it is there gets the number of those before it.
local offers = {
  { 'signIn' },
  { 'week', week_is_on, week_waits, opens 'UILuaCeremonyWeek' },
  { 'month', month_is_on, function() return month().bMonthOperActivityDot end, opens 'UILuaSkinActivity' },
  { 'draw', function() return is_open 'TimerGetSupperHero' and activities():IsOpenOperLimitTimeActivity() end, function() return activities():GetIsLimitTimePoint(0) end },
  { 'draw2', function() return is_open 'TimerGetSupperHero' and activities():IsOpenOperLimitTimeActivity2() end, function() return activities():GetIsLimitTimePoint2(0) end },
  { 'first', has_first, first_waits },
  { 'ally', function() return purchase_hero() ~= nil end, function() return purchase_hero().ready end },
  { 'vipShop', function() return NGlobal.MGame:IsShopOpen(VIP_SHOP) end, function() return NGlobal.MGame.VipShopPackage.isSyncShow end },
  { 'masters', function() return masters() >= INVITED end, function() return masters() == INVITED end },
  { 'limited', function() return packs().IsLimitedActive end, function() return packs().IsFirstPackage end },
  { 'comeback', comeback_is_on, comeback_waits, opens 'UILuaOldPlayerBack' },
  { 'video', function() return NGlobal.MGame.IsActiveAD end },
  { 'vipGift', offer_vip_gift, vip_gift_waits },
}
local folded = {
  { 'plan', function() return not activities():IsGrowthPlanOver() end, function() return activities():CanGetGrowthPlan() end, opens 'UIGrowthPlan' },
  { 'funds', function() return activities():GetFoundsBtnShow() end, function() return activities():GetFoundsBtnPointByLobby() end },
  { 'wishes', function() return is_open 'WishingBox' end, function() return NGlobal.MGame.wishBoxState end },
  { 'packs', function() return packs():IsRibbonActive() end, function() return packs().IsFirstPackage end },
  { 'heroPacks', function() return packs():IsHeroRibbonActive() end },
  { 'vipGift', function() return not vip_gift_is_offer end, vip_gift_waits },
  { 'ranks' },
  { 'notices', function() return activities():GetNoticeCount() > 0 end, function() return activities().HasNewNotices end, opens 'UILobbyNotice' },
}
local always = { { 'friends' }, { 'online' }, { 'events' }, { 'more' } }

-- Places those that are there and returns how many they are, and whether something waits behind one of them.
local function arrange(parent, buttons, place)
  local count, waiting = 0, false
  for _, button in ipairs(buttons) do
    local name, is_there, waits = unpack(button)
    local node = parent:Child(name)
    if is_there then node:SetActive(is_there(count)) end
    if node.ActiveSelf then
      node.LocalPosition = place(count)
      count = count + 1
      if waits then
        local now = waits()
        node:Child 'dot':SetActive(now)
        waiting = waiting or now
      end
    end
  end
  return count, waiting
end

local function right(i) return Vector3.New(SIDE, UPPER - STEP * i, 0) end

-- What doesn't fit below one another goes on beside it.
local function left(i) return Vector3.New(BESIDE * math.floor(i / TALL) - SIDE, UPPER - STEP * (i % TALL), 0) end

function Sides:OnStart()
  self.offers, self.always, self.window = self.node:Child 'offers', self.node:Child 'always', self.node:Child 'gridVerticallyObj'
  for parent, buttons in pairs { [self.offers] = offers, [self.window] = folded } do
    for _, button in ipairs(buttons) do
      if button[4] then tap(parent:Child(button[1]), button[4]) end
    end
  end
  self.always:Child 'online':SetActive(true)
  self.always:Child 'more':SetActive(true)
  self.window:Child 'ranks':SetActive(true)
  self.component:RegisterEvent('_limitTime2ActorId', function(hero) self:ShowDraw('draw2', hero) end)
  self.component:RegisterEvent('freshGrid', function() self:Event() end)
  self.component:RegisterEvent('CloseGrid', function() self:Fold(true) end)
  self.component:RegisterEvent('OpenGrid', function() self:Fold(false) end)
  self:Event()
end

-- Each draw is for one hero, and goes by the name.
function Sides:ShowDraw(button, hero)
  portrait(self.offers:Child(button):Child 'face', hero)
  say(self.offers:Child(button), 'name', hero_name(hero))
end

function Sides:Event()
  if not self.offers then return end
  local draws = activities():GetOperLimitTimeActivityInfo()
  if draws.Count > 0 then self:ShowDraw('draw', draws[0].ActorId) end
  local count = arrange(self.offers, offers, left)
  local fold = self.offers:Child 'fold'
  fold.LocalPosition = Vector3.New(-SIDE, UPPER - STEP * math.min(count, TALL) + 4, 0)
  fold:SetActive(count > 1)

  local more = self.always:Child 'more'
  local last = arrange(self.always, always, right) - 1
  self:Window(more, UPPER - STEP * last)
  NGlobal.MGame.ceremonyState = week_waits()
end

-- The window hangs beside its button, two to a row.
function Sides:Window(more, y)
  local x = SIDE - 160
  local count, waits = arrange(self.window, folded, function(i)
    return Vector3.New(x + (i % 2 - 0.5) * COLUMN, y - math.floor(i / 2) * ROW, 0)
  end)
  more:Child 'dot':SetActive(waits)
  local rows = math.ceil(count / 2)
  local frame = self.window:Child 'window'
  frame.LocalPosition = Vector3.New(x, y - (rows - 1) * ROW / 2 - 8, 0)
  frame:Get('Sprite').Height = rows * ROW + MARGIN
end

function Sides:Fold(away)
  self.offers:Get('ClipPlayer'):Play(away and 'Fold' or 'Unfold')
  self.node:Child 'unfold':SetActive(away)
end
