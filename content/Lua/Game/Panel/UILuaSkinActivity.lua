-- The goals of the month, on three pages.
local Month = class 'UILuaSkinActivity'

local PAGES = 3

local function package() return NGlobal.MGame.SkinoperActivityPackage end

function Month:OnStart()
  local nodes = self.component.GameObjectsMap
  for page = 1, PAGES do
    nodes['tab' .. page - 1]:Get 'NUIWidgetTab'.m_Label.Text = text('month_page_' .. page)
    tap(nodes['tab' .. page - 1], function()
      self.page = page
      self:Show()
    end)
  end
end

function Month:OpenPanel()
  self.page = 1
  NToLuaInterface.RequestMonthActivityEvent(function() self:Show() end)
end

function Month:RefreshPanel() self:Show() end

function Month:Goal(item)
  return {
    name = text('goal_' .. item.ActivityType, item.TargetCount), have = item.CurrentCount, need = item.TargetCount, gifts = all(item.Rewards),
    taken = item.IsGotReward,
    take = function()
      NToLuaInterface.RequestGetOperActivityRewards(item.Id, function(rewards)
        package().bMonthOperActivityDot = package():IsCanGetReward(0)
        NForestRoot.Broadcast '_eventPoint'
        show_rewards(rewards)
      end)
    end,
    go = function() NGlobal.MTask:GotoKind(item.ActivityType, item.GoldId) end,
  }
end

function Month:Show()
  local nodes, goals, month = self.component.GameObjectsMap, {}, package().operActivity
  for i, item in each(package():GetActivityItemInfoByTabID(self.page)) do goals[i + 1] = self:Goal(item) end
  fill(nodes.goal, sort_goals(goals), { y = 88 }, draw_goal)
  for page = 1, PAGES do
    nodes['tab' .. page - 1]:Get 'NUIWidgetTab'.State = page == self.page
    nodes['dot' .. page - 1]:SetActive(package():IsCanGetReward(page))
  end
  say(nodes.title, '', NManagerLanguage.ActivityByKeyAndValue(month.Title))
  say(nodes.words, '', NManagerLanguage.ActivityByKeyAndValue(month.Content))
  each_second(self, function() say(nodes.left, '', text('week_ends', time_left(month.EndTime))) end)
end
