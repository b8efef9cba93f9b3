local Welfare = class 'UIGuildWelfare'

-- A guild that tells no level is at its beginning.
local function guild_level() return math.max(1, guild().MyGuildInfo.GuildLv) end

function Welfare:OnStart()
  for step = 1, 3 do
    tap(self.component.GameObjectsMap.steps:Child('step' .. step .. '/take'), function()
      NToLuaInterface.RequestGetGuildWelfareAwards(step, function()
        self:Show()
        show_rewards(NGlobal.SysGuildRankList:GetWeafareAwardsByRankAndStep(guild_level(), step))
      end)
    end)
  end
end

-- Others do their part meanwhile: the guild's page below goes on asking for that, and this one shows what is known now.
function Welfare:OpenPanel()
  each_second(self, function() self:Show() end)
end

function Welfare:Show()
  local nodes, active, level = self.component.GameObjectsMap, 0, guild_level()
  for _, member in each(guild().GuildMemberList) do active = active + member.EnlivensScore end
  say(nodes.active, '', text('guild_all_active', active))
  for step = 1, 3 do
    local card, need = nodes.steps:Child('step' .. step), NGlobal.SysGuildRankList:GetWeafareScoreByRankAndStep(level, step)
    local rewards, taken = NGlobal.SysGuildRankList:GetWeafareAwardsByRankAndStep(level, step), guild():GetStateByStep(step) == 0
    say(card, 'step', text('guild_step', step))
    say(card, 'need', text('guild_from_active', need))
    for i = 0, 1 do
      local award = card:Child('award' .. i)
      award:SetActive(i < rewards.Count)
      if i < rewards.Count then show_award(award, rewards[i]) end
    end
    card:Child('taken'):SetActive(taken)
    card:Child('take'):SetActive(not taken and (active >= need or step <= guild().OpenWelfare))
  end
end
