-- Rewards for days of play.
local Plan = class 'UIGrowthPlan'

local function goals()
  local package, list = NGlobal.MGame.ActivityPackage, {}
  for i, row in each(NGlobal.SysGrowthPlanList:GetAllPlans()) do
    list[i + 1] = {
      name = text('event_day', row.Target), have = package.TotalLoginDays, need = row.Target, gifts = all(row.Awards), taken = package:IsGrowthPlanGeted(row.ID),
      take = function() package:RequestGetGrowthPlan(row.ID, function(taken) if taken then show_rewards(row.Awards) end end) end,
    }
  end
  return list
end

function Plan:OpenPanel() fill(self.component.GameObjectsMap.goal, sort_goals(goals()), { y = 88 }, draw_goal) end

Plan.RefreshPanel = Plan.OpenPanel
