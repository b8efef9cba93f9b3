local Members = class 'UIGuildMemberList'

local FREE, TAKE = 1, 0
local WORLD_TALK = 1

function Members:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.apply, function() NViewContainerBase.Instance:OverLayerView('UILuaApplyGuid') end)
  tap(nodes.invite, function()
    local chat, info = NGlobal.MGame.ManagerChatPackage, guild().MyGuildInfo
    ask(text('guild_invite_world'), function()
      chat:SendJoinGuildInvite(chat:GetRoomIdByJqChatType(WORLD_TALK, '', ''), info.Name, math.max(1, info.RankLimit), info.Id)
    end)
  end)
  self.component:RegisterEvent('_applyGuildPoint', function(waiting) nodes.applyDot:SetActive(waiting) end)
end

-- Members come and go, and others ask to join, while the list is open.
function Members:OpenPanel()
  keep_looking(self, function()
    NToLuaInterface.RequestGuildPage(function()
      NToLuaInterface.RequestGetBeDonate(function(gold)
        self.gold = gold
        self:Show()
      end)
    end)
  end)
end

Members.RefreshPanel = Members.OpenPanel

local function is_me(member) return member.UserId == NGlobal.MGame.playerInfo.UserId end

local function last_seen(member)
  return (is_me(member) or member.LastLoginTime == 0) and text('guild_here') or ago(member.LastLoginTime)
end

function Members:Show()
  local nodes, mine = self.component.GameObjectsMap, guild():GetMyGuildMember()
  if alive(mine) then
    say(nodes.today, '', text('guild_today', mine.EnlivensScore))
    say(nodes.yesterday, '', text('guild_yesterday', mine.YesterdayEnliven))
    say(nodes.pve, '', mine.GetGuildPveScore)
    say(nodes.donation, '', mine.GetGuildDonationScore)
    say(nodes.task, '', mine.GetGuildTaskScore)
    say(nodes.buff, '', mine.GetGuildBuffScore)
  end
  nodes.apply:SetActive(guild().MyGuildRole ~= NORMAL)
  nodes.applyDot:SetActive(guild().IsApply)

  local members = all(guild().GuildMemberList)
  table.sort(members, function(a, b)
    if a.GuildRole ~= b.GuildRole then return a.GuildRole:ToInt() > b.GuildRole:ToInt() end
    if a.EnlivensScore ~= b.EnlivensScore then return a.EnlivensScore > b.EnlivensScore end
    return a.UserId < b.UserId
  end)
  local function describe(member)
    local given, has_gold = guild().DonatedUserIdList:Contains(member.UserId), is_me(member) and self.gold > 0
    return table.concat({ member.Name, member.Rank, member.GuildRole:ToInt(), member.EnlivensScore, tostring(given), tostring(may_give(member)), tostring(has_gold) }, ' ')
  end
  if has_changed(self, members, describe) then
    fill(nodes.member, members, { y = 93 }, function(row, member) self:Draw(row, member, is_me(member)) end)
  end
  each_row(nodes.member, members, function(row, member) say(row, 'seen', last_seen(member)) end)
end

function Members:Draw(row, member, own)
  local role, given = member.GuildRole:ToInt(), guild().DonatedUserIdList:Contains(member.UserId)
  row:Child('head'):Get('PlayerHeadIcon'):SetPlayerHeadIcon(member.Icon, member.IconKuang, member.Rank, -1)
  say(row, 'name', member.Name)
  say(row, 'role', role == NORMAL and '' or guild_role(role))
  row:Child('roleIcon'):SetActive(false)
  if role ~= NORMAL then row:Child('seen').LocalPosition = Vector3.New(-120, -16, 0) end
  say(row, 'score', member.EnlivensScore)
  row:Child('trophy'):SetActive(member.HasYesterdayRanking)
  say(row, 'place', member.HasYesterdayRanking and member.YesterdayRanking or '')
  row:Child('bg'):Get('Sprite').SpriteName = own and 'card_gold' or 'card'
  row:Child('given'):SetActive(given)
  row:Child('give'):SetActive(own and self.gold > 0 or not own and may_give(member))
  say(row, 'give/word', text(own and 'mail_take' or 'guild_give'))
  row:Child('give/heart'):Get('Sprite').SpriteName = own and 'cur_gold' or 'cur_heart'
  tap(row:Child('give'), function()
    NToLuaInterface.RequestDonateToLua(member.UserId, own and TAKE or FREE, function()
      if own then tip('guild_gold_taken', self.gold) self.gold = 0
      else tip('guild_given', member.Name) guild():AddDonateUserId(member.UserId) end
      self:Show()
    end)
  end)
  if not own then tap(row:Child('bg'), function() over('UILuaMemberManager', member) end) end
end
