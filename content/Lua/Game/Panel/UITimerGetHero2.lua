-- One of the other draws for heroes.
LoadClass 'Game.Panel.UITimerGetHero'
local Panel = class('UITimerGetHero2', Classes.UITimerGetHero)

Panel.name = 'UITimerGetHero2'

local SHARED = 2

function Panel:Draw()
  local events = NGlobal.MGame.ActivityPackage
  local at = events.HeroIndex
  events.SelectIndex = at
  local draws = events:GetOperLimitTimeActivityInfo2()
  return at < draws.Count and {
    kind = SHARED, info = draws[at],
    score = events.MyScore2[at], rank = events.MyRank2[at], free = not events.IsNotFree2[at] and events:FreeTimerIsOver2(at),
    steps = events:StepRewardSubInfos2(), ranks = events:ActivityRanking2ListInfos(),
    rewards = function(step) return events:GetStepRewardsByStep2(step) end,
    taken = function(step) events:SetIsGetReward2(step) end,
  }
end
