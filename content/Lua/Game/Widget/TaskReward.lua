-- A reward in the list of tasks. Its amount stands beside it.
local Reward = class 'TaskReward'

function Reward:Event(reward)
  self.node:Child('award'):Get('NCommonObject'):ShowReward(reward.AwardType, reward.AwardId, reward.AwardCount)
end
