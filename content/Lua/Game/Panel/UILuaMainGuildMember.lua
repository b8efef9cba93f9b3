local Page = class 'UILuaMainGuildMember'

local opens = {
  members = 'UIGuildMemberList', boss = 'UILuaInstanceZonesPanel', buffs = 'UIGuildBuff', worship = 'UIGuildWorshipExp',
  welfare = 'UIGuildWelfare', packets = 'UIGainRedBagRankingList', helpers = 'UIGuildMercenary', war = 'UIGuildWarPanel', rankings = 'UIGuildRankings',
}

-- These cover the page; the others lie over it.
local pages = { members = true, boss = true, buffs = true, helpers = true, war = true, rankings = true }

function Page:OnStart()
  local nodes = self.component.GameObjectsMap
  for node, panel in pairs {
    manage = 'UILuaGuildManager', editNotice = 'UIEditNote', log = 'UILuaGuildLog', mail = 'UIGuildMemberMail', errands = 'UILuaGuildRingEventPanel', donate = 'UIGuildDonationExp',
  } do
    tap(nodes[node], function() NViewContainerBase.Instance:OverLayerView(panel) end)
  end
  for place, panel in pairs(opens) do
    tap(nodes.places:Child(place .. '/bg'), function() self:Open(place, panel) end)
  end
  tap(nodes.leave, function()
    ask(text('guild_leave_sure'), function() NToLuaInterface.RequestQuitGuild(LeaveGuildPage) end)
  end)
end

function Page:Open(place, panel)
  local level = guild_lock(place)
  if level then tip('guild_needs_level', level)
  elseif pages[place] then NContainerLobby.Instance:ReplaceView(panel)
  else NViewContainerBase.Instance:OverLayerView(panel) end
end

-- The guild grows by what the others do, too.
function Page:OpenPanel()
  self:Show()
  keep_looking(self, function() load_guild(function() self:Show() end) end, true)
end

Page.RefreshPanel = Page.OpenPanel

function Page:Show()
  local nodes, info, role = self.component.GameObjectsMap, guild().MyGuildInfo, guild().MyGuildRole
  say(nodes.title, '', info.Name)
  nodes.sign:Get('PlayerHeadIcon'):SetGuildIcon(info.Icon, info.IconKuang, info.GuildLv)
  say(nodes.expName, '', text('guild_level', info.GuildLv))
  say(nodes.number, '', text('guild_own_number', info.Id))
  guild_experience(nodes.exp, nodes.expCount)
  say(nodes.memberCount, '', info.CurrentMemNo)
  say(nodes.ranking, '', info.GuildRanking)
  say(nodes.role, '', guild_role(role))
  say(nodes.notice, '', info.Note == '' and text('guild_no_notice') or info.Note)
  nodes.manage:SetActive(role == LEADER)
  nodes.leave:SetActive(role ~= LEADER)
  nodes.editNotice:SetActive(role ~= NORMAL)
  nodes.mail:SetActive(role ~= NORMAL)
  nodes.errandsDot:SetActive(guild().GuildLevelPackage:IsGuildRingTaskPoint())

  local buffs = guild().GuildBufferPackage
  self:Place('members', guild().IsApply and text('guild_waiting') or text('guild_count_members', info.CurrentMemNo), guild().IsApply)
  self:Place('boss', text('guild_boss_state'), guild().GuildLevelRedDot ~= 0)
  self:Place('buffs', text('guild_buff_' .. guild_buff()))
  self:Place('worship', buffs:GetDonateBuffExp() .. ' / ' .. buffs.MaxDonateBuffExp)
  self:Place('welfare', text('guild_welfare_state', self:WelfareTaken()), guild().GuildWelfarePoint)
  self:Place('packets', text('guild_packets_state'), guild():IsCanGetRedPacket())
  self:Place('helpers', text('guild_helpers_state'))
  self:Place('rankings', text('guild_rankings_state', info.GuildRanking), guild().IsGuildFoundtionRed)
  self:ShowWar()
  if not guild_lock('war') then look(function() war():RequestGuildWarSignUp(function() self:ShowWar() end) end) end
end

-- A war that one can join calls for the player. Until the server tells more, it is as it was at the last look.
function Page:ShowWar()
  local page = war().GuildWarBattlePage
  local is_on = not guild_lock('war') and alive(page) and is_at_war(page.GuildBattleState)
  self:Place('war', text(is_on and 'war_is_on' or 'guild_war_state'), is_on)
  NForestRoot.Broadcast('_guildPoint', is_on or guild().IsApply or guild().GuildWelfarePoint or guild().IsGuildFoundtionRed
    or guild():IsCanGetRedPacket() or guild().GuildLevelPackage:IsShowPoint() or guild().GuildLevelPackage:IsGuildRingTaskPoint())
end

function Page:WelfareTaken()
  local taken = 0
  for step = 1, 3 do if guild():GetStateByStep(step) == 0 then taken = taken + 1 end end
  return taken
end

function Page:Place(name, state, dot)
  local place, level = self.component.GameObjectsMap.places:Child(name), guild_lock(name)
  -- A door that leads nowhere isn't drawn.
  place:SetActive(NViewContainerBase.Instance:HasView(opens[name]))
  place:Child('lock'):SetActive(level ~= nil)
  place:Child('dot'):SetActive(level == nil and dot == true)
  say(place, 'state', level and text('guild_level', level) or state)
end
