-- The goals of a player's first two weeks.
local Week = class 'UILuaCeremonyWeek'

local DAYS, TABS, ENDS = 7, 4, 4

local function today() return NGlobal.MGame.CeremonyPackage:GetCurDay() end

function Week:OnStart()
  local nodes = self.component.GameObjectsMap
  for place = 1, DAYS do
    tap(nodes.days:Child('day' .. place - 1), function() self:Choose(place) end)
  end
  for tab = 1, TABS do
    tap(nodes.tabs:Child('tab' .. tab - 1), function()
      self.tab = tab
      self:Show()
    end)
  end
  for place = 1, ENDS do
    tap(nodes['end' .. place - 1], function() self:TakeEnd(week_ends()[place]) end)
  end
end

function Week:OpenPanel()
  self.place, self.tab = today() - week_day(0), 1
  self:RefreshPanel()
end

function Week:RefreshPanel()
  self:Show()
  each_second(self, function()
    say(self.component.GameObjectsMap.left, '', text('week_ends', time_left(NGlobal.MGame.CeremonyPackage.CeremonyLastTime)))
  end)
end

-- Days to come stay closed.
function Week:Choose(place)
  local ahead = week_day(place) - today()
  if ahead > 0 then
    tip('week_day_ahead', ahead)
    return
  end
  self.place, self.tab = place, 1
  self:Show()
end

function Week:Show()
  local nodes = self.component.GameObjectsMap
  say(nodes.title, '', text(week_is_second() and 'week_second' or 'week_first'))
  look_at_week_tab(week_day(self.place), self.tab)
  for place = 1, DAYS do self:DrawDay(nodes.days:Child('day' .. place - 1), place) end
  self:DrawTabs(nodes.tabs)
  fill(nodes.goal, sort_goals(week_goals(week_day(self.place), self.tab)), { y = 88 }, draw_goal)
  self:DrawEnds(nodes)
end

-- The goals of a past day can still be done, so only a finished day is ticked off.
function Week:DrawDay(node, place)
  local day = week_day(place)
  local ahead, done = day > today(), week_day_is_done(day)
  node:Child 'done':SetActive(not ahead and done)
  node:Child 'open':SetActive(not ahead and not done)
  node:Child 'ahead':SetActive(ahead)
  node:Child 'lock':SetActive(ahead)
  node:Child 'chosen':SetActive(place == self.place)
  node:Child 'dot':SetActive(week_day_waits(day))
  say(node, 'day', text('event_day', day))
end

function Week:DrawTabs(tabs)
  local day, shown = week_day(self.place), 0
  for tab = 1, TABS do
    local node, dot, there = tabs:Child('tab' .. tab - 1), tabs:Child('dot' .. tab - 1), #week_goals(day, tab) > 0
    node:SetActive(there)
    dot:SetActive(there and (week_tab_waits(day, tab) or week_tab_is_new(day, tab)))
    if there then
      node:Get 'NUIWidgetTab'.m_Label.Text = text('week_tab_' .. tab)
      node:Get 'NUIWidgetTab'.State = tab == self.tab
      node.LocalPosition, dot.LocalPosition = Vector3.New(-220 + 140 * shown, 128, 0), Vector3.New(-166 + 140 * shown, 152, 0)
      shown = shown + 1
    end
  end
end

function Week:DrawEnds(nodes)
  local total, ends = week_total(), week_ends()
  say(nodes.total, '', total)
  say(nodes.totalWord, '', text(week_is_second() and 'week_points' or 'week_done'))
  local reached, before = 0, 0
  for place, row in ipairs(ends) do
    local chest, taken = nodes['end' .. place - 1], NGlobal.MGame.CeremonyPackage:GetCeremonyAward(row.ID)
    chest:Get 'Button'.NormalSprite = taken and 'chest_open' or place == #ends and 'chest_gold' or 'chest_wood'
    say(chest, 'target', row.Target)
    chest:Child 'dot':SetActive(not taken and total >= row.Target)
    -- The chests stand at equal distances, so the bar grows from one to the next.
    reached = reached + math.max(0, math.min(1, (total - before) / (row.Target - before)))
    before = row.Target
  end
  nodes.totalBar:Get 'Bar'.Value = reached / #ends
end

-- A chest that isn't ready shows what it holds.
function Week:TakeEnd(row)
  if NGlobal.MGame.CeremonyPackage:GetCeremonyAward(row.ID) then
    tip 'activity_HaveGotRewards'
  elseif week_total() >= row.Target then
    NToLuaInterface.RequestCeremonyGetReward(row.ID, function(result)
      if result == 0 then show_rewards(row.AwardList) end
    end)
  else
    local box = NIntent.Create()
    box:Push('_pvebox', row.AwardList)
    NViewContainerBase.Instance:OverLayerView('UILuaLevelMapBoxShow', box)
  end
end
