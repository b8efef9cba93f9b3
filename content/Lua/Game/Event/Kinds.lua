-- Events come as records of many kinds. Here each becomes the same: its key, icon, texts and end, the page that shows it,
-- and what that page needs. Whatever a page can do is a function that gets one to call when it is done.

local PLAYER, DAY_PURCHASE, DAY_DISCOUNT, TIME_DISCOUNT, SWAP, ADVERT, GOALS, WEEK = 1, 2, 3, 4, 5, 6, 7, 8
local MONTH, SHARE, CHAT, CAT, SPENT, COINS, DOUBLE, ATTIC = 10, 11, 12, 13, 14, 15, 16, 17

local CAMPAIGN = 5

local function package() return NGlobal.MGame.ActivityPackage end

local function event_text(key) return NManagerLanguage.ActivityByKeyAndValue(key) end

-- Asks for all that is on, and tells the lobby's buttons. Reading it first tells the game what only scripts keep.
function reload_events()
  NToLuaInterface.RequestActivityEvent(true, function()
    all_events()
    NForestRoot.Broadcast '_eventPoint'
  end)
end

-- Takes a step of an event, and shows what it has brought.
local function take(id, gifts, also)
  return function()
    NToLuaInterface.RequestEventRewards(id, function()
      if also then also() end
      show_rewards(reward_list(gifts))
    end)
  end
end

local function head(told, page)
  return {
    icon = told.CaptionResource, tab = event_text(told.Caption), title = event_text(told.Title), words = event_text(told.Content),
    ends = told.EndTime, page = page,
  }
end

local function offer(item, bought, most)
  local price, before, gifts = awards_of(item.CostRewardList)[1], awards_of(item.OriginalRewardList)[1], awards_of(item.GetRewardList)
  return {
    gift = gifts[1], price = price, before = before, left = most - bought, vip = item.VipLimit,
    run = take(item.Id, gifts),
  }
end

local function discounts(told)
  local event, today = head(told, 'offers'), GetTodayIsFirstFewDays(told.StartTime)
  event.rows = {}
  for i, item in each(package():GetSyncEventContinueDay0(told)) do
    event.rows[i + 1] = offer(item, item.CurrBuyCount, item.MaxBuyCount)
    event.rows[i + 1].opens = item.DayIndex > today and item.DayIndex - today or nil
  end
  return event
end

local function sale(told)
  local event = head(told, 'offers')
  event.rows = {}
  for i, item in each(package():GetSyncEventItem0(told)) do event.rows[i + 1] = offer(item, item.UserBuyTime, item.BuyTime) end
  return event
end

local function swaps(told)
  local event = head(told, 'exchange')
  event.rows = {}
  for i, item in each(package():GetSyncEventItem0(told)) do
    local gifts = awards_of(item.GetRewardList)
    event.rows[i + 1] = { gives = awards_of(item.CostRewardList), gift = gifts[1], left = item.BuyTime - item.UserBuyTime, run = take(item.Id, gifts) }
  end
  return event
end

-- Diamonds that were bought or spent, against several marks.
local function amounts(told, word, go, patch)
  local event = head(told, 'goals')
  event.ends, event.rows = told.CountDownTime, {}
  for i, item in each(package():GetSyncWeekContinuePurchaseItem(told)) do
    local gifts = awards_of(item.GetRewardList)
    event.rows[i + 1] = {
      name = text(word, item.Value), have = told.CurrentPurchase, need = item.Value, gifts = gifts, taken = item.IsGet,
      take = take(item.Id, gifts, function() patch(package(), item.Id) end), go = go,
    }
  end
  return event
end

local function purchases(told)
  local event = head(told, 'goals')
  event.rows = {}
  for i, item in each(package():GetSyncEventContinueDay0(told)) do
    local gifts = awards_of(item.GetRewardList)
    event.rows[i + 1] = {
      name = text('event_buy', gifts[1].AwardCount), have = item.TodayPurchaseValue, need = gifts[1].AwardCount, gifts = gifts,
      taken = item.IsBuy, take = take(item.Id, gifts), go = OpenVipPanel,
    }
  end
  return event
end

-- A hero who joins those who buy as many diamonds as he costs; nothing when there is none.
function purchase_hero()
  local told = package():GetAddUpPurchaseGetHero()
  local item = told and all(package():GetSyncEventContinueDay0(told))[1]
  local price = item and awards_of(item.CostRewardList)[1]
  if not price then return nil end
  local event, gifts = head(told, 'gift'), awards_of(item.GetRewardList)
  event.gifts, event.have, event.need = gifts, item.TodayPurchaseValue, price.AwardCount
  event.ready = event.have >= event.need
  event.word = text(event.ready and 'task_take' or 'event_go_7')
  event.run = event.ready and take(item.Id, gifts, reload_events) or OpenVipPanel
  return event
end

local function goals(activity)
  local event, items = head(activity, 'goals'), activity:GetAllActivityItemInfo()
  event.seen = function()
    if package():GetOperActivityIsFirstOpen(activity.Id) then package():SetOperActivityIsFirstOpen(activity.Id, false) end
  end
  event.rows = {}
  for i, item in each(items) do
    event.rows[i + 1] = {
      name = text('goal_' .. item.ActivityType, item.TargetCount), have = item.CurrentCount, need = item.TargetCount, gifts = all(item.Rewards),
      taken = item.IsGotReward, ready = item:CanBeTaken(items, activity.ItemIds),
      take = function() NToLuaInterface.RequestGetOperActivityRewards(item.Id, show_rewards) end,
      go = function() NGlobal.MTask:GotoKind(item.ActivityType, item.GoldId) end,
    }
  end
  return event
end

local function cat(told)
  local event = head(told, 'cat')
  event.left = 0
  for _, item in each(package():GetSyncEventItem0(told)) do
    if not item.IsBuy then
      event.left = event.left + 1
      if event.left == 1 then event.draw = { id = item.Id, price = awards_of(item.CostRewardList)[1].AwardCount, most = awards_of(item.GetRewardList)[1].AwardCount } end
    end
  end
  return event
end

local function advert(told)
  local event = head(told, 'notice')
  event.words, event.more = event_text 'event_soon_words', event.words
  event.soon = true
  return event
end

local function double(told)
  local event = head(told, 'notice')
  event.ends, event.times, event.more = told.CountDownTime, told.MultipleNum, event.words
  event.run = told.LevelType == CAMPAIGN and Goto_TaskReachLevel or OpenTrials
  event.seen = function() package():SetDoubleEventIsFirstOpen(told.LevelType, false) end
  return event
end

-- A pack for a month: it is bought, and then pays every day.
local function month(told)
  local event, gifts = head(told, 'gift'), {}
  NGlobal.MGame.ProductPackage:SetMonthPacketReminDay(told.ProductId, told.RemainDays)
  event.ends = 0
  for i, gift in each(told.EachDayRewardList) do gifts[i + 1] = { AwardType = gift.Type, AwardId = gift.Id, AwardCount = gift.Count } end
  event.gifts, event.have, event.need, event.progress = gifts, told.RemainDays, told.DayLimit, text('269', told.RemainDays)
  if told.RemainDays < 1 then
    event.have, event.need = nil, nil
    event.word = NDataProductPackage.GetFormatPriceByProductId(told.ProductId)
    event.run = function() NGlobal.MGame.ProductPackage:Buy3(told.ProductId, reload_events, nil) end
    event.seen = function() NGlobal.MGame.ProductPackage:SetMonthPacketIsFirstOpen(told.ProductId, false) end
  elseif not told.IsGainToday then
    event.ready, event.word = true, text 'task_take'
    event.run = function()
      NToLuaInterface.GetMonthPacketRewards(told.Type, function(rewards)
        reload_events()
        show_rewards(rewards)
      end)
    end
  end
  return event
end

local function share(told)
  local event, gifts = head(told, 'gift'), package():GetFacebookRewardsList()
  event.gifts, event.ready = all(gifts), told.IsSharedThisWeek and not told.IsGainThisWeek
  package().IsSharedThisWeek, package().IsGainThisWeek = told.IsSharedThisWeek, told.IsGainThisWeek
  if not told.IsGainThisWeek then
    event.word = text(event.ready and 'task_take' or 'event_share_go')
    event.run = function() package():ShareOnFacebook(function() show_rewards(gifts) end) end
  end
  return event
end

local kinds = {
  [PLAYER] = function(entry) return lasting_event(entry.playerEvent) end,
  [DAY_PURCHASE] = function(entry) return purchases(entry.syncDayPurchase) end,
  [DAY_DISCOUNT] = function(entry) return discounts(entry.syncDayDiscount) end,
  [TIME_DISCOUNT] = function(entry) return sale(entry.syncTimeDiscount) end,
  [SWAP] = function(entry) return swaps(entry.syncItemExchange) end,
  [ADVERT] = function(entry) return advert(entry.syncAds) end,
  [GOALS] = function(entry) return goals(entry.syncOperActivity) end,
  [WEEK] = function(entry) return amounts(entry.syncWeekContinuePurchase, 'event_buy', OpenVipPanel, package().ReplaceContinuePurchaseItem) end,
  [MONTH] = function(entry) return month(entry.syncMonthPacketResponse) end,
  [SHARE] = function(entry) return share(entry.syncFacebookShareActivityResponse) end,
  [CAT] = function(entry) return cat(entry.playerZhaoCaiMaoRequest) end,
  [SPENT] = function(entry) return amounts(entry.diamondConsume, 'event_spend', function() OpenShopPanel(1) end, package().ReplaceDiamondConsumeItem) end,
  [COINS] = function(entry) return swaps(entry.syncItemExchange_remind) end,
  [DOUBLE] = function(entry) return double(entry.syncDoubleEvent) end,
  [ATTIC] = function(entry) return swaps(entry.discountExchange) end,
}

-- Friends are welcome on every day.
local function invitation()
  return {
    key = 'invite', icon = 'lobby_friends', tab = text 'invite_tab', title = text 'invite_title', words = text 'invite_words_event', ends = 0,
    page = 'gift', gifts = all(NGlobal.SysInviteAwardList:GetAllPlans()[0].Awards), point = package():CanGetFBInvite(), word = text 'invite_go',
    run = function() NContainerLobby.Instance:ReplaceView 'UIInvitePanel' end,
  }
end

-- All that is on, in its order.
function all_events()
  local events = {}
  for _, entry in each(package():GetAllPlayerEvent()) do
    local read = kinds[entry.isEventState]
    local event = read and read(entry)
    if event then
      event.key, event.point = entry.isEventState .. event.title, package():HasPoint(entry)
      events[#events + 1] = event
    end
  end
  events[#events + 1] = invitation()
  return events
end
