-- The draw for a hero that has a button of its own in the lobby.
local Panel = class 'UITimerGetHero'

Panel.name = 'UITimerGetHero'

local OWN = 1

-- Nil when the draw is over.
function Panel:Draw()
  local events = NGlobal.MGame.ActivityPackage
  local draws = events:GetOperLimitTimeActivityInfo()
  return draws.Count > 0 and {
    kind = OWN, info = draws[0],
    score = events.MyScore, rank = events.MyRank, free = not events.IsNotFree and events:FreeTimerIsOver(),
    steps = events:StepRewardSubInfos(), ranks = events:ActivityRankingListInfos(),
    rewards = function(step) return events:GetStepRewardsByStep(step) end,
    taken = function(step) events:SetIsGetReward(step) end,
  }
end

function Panel:OpenPanel() self:RefreshPanel() end

function Panel:RefreshPanel()
  local draw, widget = self:Draw(), script_of(self.component.GameObjectsMap.draw)
  if not draw then
    tip 'supper_error_null_id'
    leave(self.name)
    return
  end

  show_hero(self, draw.info.ActorId)
  widget:Show(draw)
  each_second(self, function() widget:Tick() end)
  -- Others draw as well, so the place that came with the events may be lost by now.
  look(function()
    NToLuaInterface.GetLimitTimeMyRankRequest(draw.info.Id, function(rank)
      if alive(widget.component) then widget:SayRank(rank) end
    end)
  end)
end

function Panel:ClosePanel() show_hero(self, 0) end
