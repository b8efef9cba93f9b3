local Manager = class 'UILuaMemberManager'

local FREE, GOLD = 1, 2

function Manager:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.give, function() self:Give(FREE) end)
  tap(nodes.giveMore, function() self:Give(GOLD) end)
  tap(nodes.elder, function() self:Appoint(self.member.GuildRole:ToInt() == ELDER and NORMAL or ELDER) end)
  tap(nodes.leader, function()
    ask(text('guild_make_leader_sure', self.member.Name), function() self:Appoint(LEADER) end)
  end)
  tap(nodes.remove, function()
    ask(text('guild_remove_sure', self.member.Name), function() NToLuaInterface.RequestRemoveMember(self.member.UserId, back) end)
  end)
end

function Manager:OpenPanel()
  local nodes, member, own = self.component.GameObjectsMap, Given.UILuaMemberManager, guild().MyGuildRole
  self.member = member
  local role = member.GuildRole:ToInt()
  say(nodes.title, '', member.Name)
  nodes.head:Get('PlayerHeadIcon'):SetPlayerHeadIcon(member.Icon, member.IconKuang, member.Rank, -1)
  say(nodes.activity, '', text('guild_today', member.EnlivensScore))
  say(nodes.joined, '', listed { guild_role(role), text('guild_joined', ago(member.JoinGuildTime)) })
  say(nodes.giveMore, 'moreWord', text('guild_give_gold', NGlobal.SysConfig:GetIntConfigValue('guild_gift_gold')))
  say(nodes.elder, 'elderWord', text(role == ELDER and 'guild_unmake_elder' or 'guild_make_elder'))
  nodes.give:SetActive(may_give(member))
  nodes.giveMore:SetActive(may_give(member))
  nodes.elder:SetActive(own == LEADER)
  nodes.leader:SetActive(own == LEADER)
  nodes.remove:SetActive(own > role)
end

function Manager:Give(kind)
  NToLuaInterface.RequestDonateToLua(self.member.UserId, kind, function()
    guild():AddDonateUserId(self.member.UserId)
    tip('guild_given', self.member.Name)
    back()
  end)
end

function Manager:Appoint(role)
  NToLuaInterface.RequestChanageGuildRole(self.member.UserId, role, function()
    guild():ModifyGuildMemberGuildRole(self.member.UserId, role)
    if role == LEADER then guild().MyGuildRole = NORMAL end
    back()
  end)
end
