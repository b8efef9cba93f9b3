-- Tells in the team picker whom the level has no use for.
local Limit = class 'LevelLimit'

function Limit:SetInfo(level)
  say(self.node, 'words', text('level_limit', level:GetLevelLimitString()))
end
