-- The draw for a hero that has a button of its own in the lobby.
local Panel = class 'UITimerGetHero'

local OWN = 1

function Panel:Draw()
  local events = NGlobal.MGame.ActivityPackage
  return {
    kind = OWN, info = events:GetOperLimitTimeActivityInfo()[0],
    score = events.MyScore, rank = events.MyRank, free = not events.IsNotFree and events:FreeTimerIsOver(),
    steps = events:StepRewardSubInfos(), ranks = events:ActivityRankingListInfos(),
    rewards = function(step) return events:GetStepRewardsByStep(step) end,
    taken = function(step) events:SetIsGetReward(step) end,
  }
end

function Panel:OpenPanel() self:RefreshPanel() end

function Panel:RefreshPanel()
  show_hero(self, self:Draw().info.ActorId)
  local widget = script_of(self.component.GameObjectsMap.draw)
  widget:Show(self:Draw())
  each_second(self, function() widget:Tick() end)
end

function Panel:ClosePanel() show_hero(self, 0) end
