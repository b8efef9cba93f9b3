-- The goals of a player's own weeks: the first two here, and the one after a long absence.

local LEVEL, SCORE = 14, 120
local FIRST, SECOND = 1, 2
local DAYS, TABS = 7, 4

local function early() return NGlobal.MGame.CeremonyPackage end

function week_is_second() return early().curCeremonyType == SECOND end

-- The number of a week's day among all days.
function week_day(place) return place + (week_is_second() and DAYS or 0) end

function week_is_on() return early().CeremonyLastTime > NGlobal.MGame:ServerTime() end

local function goal_name(row)
  if row.Type ~= LEVEL then return text('goal_' .. row.Type, row.Target) end
  local level = NGlobal.MapInfoList[row.GoalId]
  return text('goal_14', level.chapter, level.level)
end

-- A row of the table as a goal that can be shown.
local function goal_of(row, taken, counted, request)
  local gifts = all(row.AwardList)
  local function take()
    request(row.ID, function(result)
      if result == 0 then show_rewards(row.AwardList) else tip('2041', result) end
    end)
  end
  if row.CurPrice > 0 then
    local function buy()
      if NGlobal.MGame.playerInfo.Rmb < row.CurPrice then NContainerLobby.Instance:TipTopUp() else take() end
    end
    return { name = GetRewardName(gifts[1]), gifts = gifts, taken = taken, ready = false, price = row.CurPrice, before = row.OrgPrice, buy = buy }
  end
  return {
    name = goal_name(row), have = NGlobal.MTask:ProgressOf(row.Type, row.GoalId, row.Target, counted), need = row.Target, gifts = gifts, taken = taken, take = take,
    go = function() NGlobal.MTask:GotoKind(row.Type, row.GoalId) end,
  }
end

function week_goals(day, tab)
  local goals = {}
  for i, id in each(NGlobal.SysCeremonyList:GetItemsByDayAndIndex(day, tab)) do
    local row = NGlobal.SysCeremonyList[id]
    goals[i + 1] = goal_of(row, early():GetCeremonyAward(id), early():GetCeremonyStateByType(row.Type), NToLuaInterface.RequestCeremonyGetReward)
  end
  return goals
end

local function has_ready(goals)
  for _, goal in ipairs(goals) do
    if not goal.buy and goal_is_ready(goal) then return true end
  end
  return false
end

function week_tab_waits(day, tab) return day <= early():GetCurDay() and has_ready(week_goals(day, tab)) end

-- Offers that the player hasn't looked at since he came.
local function new_offers(day, tab)
  local ids = {}
  for _, id in each(NGlobal.SysCeremonyList:GetItemsByDayAndIndex(day, tab)) do
    if NGlobal.SysCeremonyList[id].CurPrice > 0 and early():GetHalfPriceIsFirstOpen(id) then ids[#ids + 1] = id end
  end
  return ids
end

function week_tab_is_new(day, tab) return #new_offers(day, tab) > 0 end

function look_at_week_tab(day, tab)
  for _, id in ipairs(new_offers(day, tab)) do early():SetHalfPriceIsFirstOpen(id, false) end
end

function week_day_waits(day)
  for tab = 1, TABS do
    if week_tab_waits(day, tab) then return true end
  end
  return false
end

-- Whether nothing of the day is left to do or to take. Offers needn't be bought.
function week_day_is_done(day)
  for tab = 1, TABS do
    for _, goal in ipairs(week_goals(day, tab)) do
      if not goal.buy and not goal.taken then return false end
    end
  end
  return true
end

-- What the chests at the foot ask for: goals that were done, or in the second week the points that they have brought.
function week_total()
  if week_is_second() then return early():GetCeremonyStateByType(SCORE) end
  local done = 0
  for _, row in each(NGlobal.SysCeremonyList:GetCeremonys()) do
    if row.CeremonyType == FIRST and row.CurPrice == 0 and early():GetCeremonyAward(row.ID) then done = done + 1 end
  end
  return done
end

-- From the nearest to the farthest.
function week_ends()
  local rows = all(week_is_second() and NGlobal.SysCeremonyList:GetEndRewards2() or NGlobal.SysCeremonyList:GetEndRewards())
  table.sort(rows, function(a, b) return a.Target < b.Target end)
  return rows
end

function week_waits()
  if not week_is_on() then return false end
  for place = 1, DAYS do
    if week_day_waits(week_day(place)) then return true end
  end
  for _, row in ipairs(week_ends()) do
    if week_total() >= row.Target and not early():GetCeremonyAward(row.ID) then return true end
  end
  return false
end

local function comeback() return NGlobal.MGame.PlayerReturnPackage end

function comeback_is_on() return comeback().ReturnLastTime > NGlobal.MGame:ServerTime() end

function comeback_goals()
  local goals = {}
  for i, id in each(NGlobal.SysCeremonyList:GetItemsByDayAndIndex(0, 1)) do
    local row = NGlobal.SysCeremonyList[id]
    goals[i + 1] = goal_of(row, comeback():GetAward(id), comeback():GetStateByType(row.Type), NToLuaInterface.RequestReturnGetReward)
  end
  return goals
end

function comeback_waits() return comeback_is_on() and has_ready(comeback_goals()) end
