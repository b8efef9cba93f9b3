local Donation = class 'UIGuildDonationExp'

function Donation:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.more, function() NViewContainerBase.Instance:OverLayerView('UILogMassagePanel') end)
  for _, way in each(NGlobal.GuildDonateInfoList:GetGuildDonateList()) do
    local card = nodes.gifts:Child('gift' .. way.Step)
    say(card, 'exp', '+' .. way.AddGuildExp)
    say(card, 'award', '+' .. way.Rewards[0].AwardCount)
    say(card, 'active', '+' .. way.AddActiveness)
    say(card, 'pay/cost', way.ConsumeCount)
    tap(card:Child('pay'), function() self:Give(way) end)
  end
end

-- The guild's page below goes on looking what the others have done.
function Donation:OpenPanel()
  each_second(self, function() self:Show() end)
end

Donation.RefreshPanel = Donation.OpenPanel

function Donation:Show()
  local nodes, last = self.component.GameObjectsMap, guild():GetLastDonateExpLog()
  say(nodes.level, '', text('guild_level', guild().MyGuildInfo.GuildLv))
  guild_experience(nodes.exp, nodes.expCount)
  say(nodes.log, '', last.Step == 0 and text('guild_nobody_donated') or text('guild_donated_' .. last.Step, last.NickName))
  local left = NGlobal.SysConfig:GetIntConfigValue('guild_donate_exp_times') - guild().TodayHasDonateExpCount
  say(nodes.count, '', text('guild_donations_left', left))
  for _, way in each(NGlobal.GuildDonateInfoList:GetGuildDonateList()) do
    nodes.gifts:Child('gift' .. way.Step .. '/pay'):Get('Button').IsEnabled = left > 0
  end
end

function Donation:Give(way)
  local player, diamonds = NGlobal.MGame.playerInfo, way.ConsumeType == RMB
  if way.ConsumeCount <= (diamonds and player.Rmb or player.Gold) then
    local level = guild().MyGuildInfo.GuildLv
    NToLuaInterface.RequestGuildDonateExp(way.Step, function()
      -- There are few on a day, so a second tap in a hurry gives none.
      Pointer.IgnoreHurriedTaps()
      self:Show()
      tip(guild():GetGuildIsLevelUp(level) and 'guild_grown' or 'guild_thanks')
    end)
  elseif diamonds then NContainerLobby.Instance:TipTopUp()
  else NContainerLobby.Instance:GoldLack() end
end
