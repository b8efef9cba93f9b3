-- What the guild's panels share.

ALL_JOIN, ASK_FIRST = 1, 2
NORMAL, ELDER, LEADER = 0, 1, 2

-- Kinds of lines in the chat.
local GAMES_OWN, GUILD_TALK = 2, 3

-- The guild's room in the chat.
local GUILD_ROOM = 3

local functions = { buffs = 1, boss = 2, welfare = 3, packets = 4, helpers = 5, war = 6 }

function guild() return NGlobal.MGame.GuildPackage end

function guild_role(role) return text('guild_role_' .. role) end

-- The level that opens a place of the guild, or nil if it is open.
function guild_lock(place)
  local level = functions[place] and NGlobal.SysGuildRankList:GetRankByFunctionType(functions[place]) or 0
  return guild().MyGuildInfo.GuildLv < level and level or nil
end

-- Nobody is given something twice on a day, and not everybody can be.
function may_give(member)
  local given = guild().DonatedUserIdList
  return not given:Contains(member.UserId) and given.Count < NGlobal.SysConfig:GetIntConfigValue('guild_gifts_a_day')
end

-- '3,420 / 5,000' of the way to the next level.
function guild_experience(bar, label)
  local info = guild().MyGuildInfo
  local most = NGlobal.SysGuildRankList:GetGuildExpByRank(info.GuildLv)
  bar:Get('Bar').Value = info.GuildExp / most
  say(label, '', info.GuildExp .. ' / ' .. most)
end

local CHESTS = 3

-- Which gifts for worship are reached: their chests stand open.
function guild_chests(chests)
  for step = 1, CHESTS do
    chests:Child('gift' .. step):Get('Sprite').SpriteName =
      guild().GuildBufferPackage:IsDonateBufferAccomplish(step) and 'chest_open' or step == CHESTS and 'chest_gold' or 'chest_wood'
  end
end

-- All that the chests hold which have been reached since an offering was worth this much.
function gifts_since(before)
  local package, gifts = guild().GuildBufferPackage, {}
  for step = 1, CHESTS do
    if package:IsDonateBufferAccomplish(step) and not package:IsDonateBufferAccomplishByStepAndExp(step, before) then
      for _, gift in each(NGlobal.GuildDonateBuffInfoList:GetItemByStep(step).Rewards) do gifts[#gifts + 1] = gift end
    end
  end
  return reward_list(gifts)
end

-- The line of buffs that the guild develops; before it has begun, the first one.
function guild_buff() return math.max(1, guild().GuildBufferPackage:GetBufferDevelopType()) end

-- How long ago something was, in short.
function ago(time) return NManagerGame.GetCompetitionedTime(time) end

-- Fetches what the guild's page shows.
function load_guild(done)
  NToLuaInterface.RequestGuildPage(function()
    guild().GuildBufferPackage:RequestGuildBuffInfo(function()
      NToLuaInterface.RequestGetOneGuildAllRedBag(done)
    end)
  end)
end

-- A guild that wasn't seen yet is fetched first, or its page would be empty until then.
function OpenGuildPanel()
  local own, known = NGlobal.MGame.playerInfo.GuildId, guild().MyGuildInfo
  local function open() NContainerLobby.Instance:ReplaceView(own > 0 and 'UILuaMainGuildMember' or 'UIGuildList') end
  if own == 0 or known and known.Id == own then open() else load_guild(open) end
end

Goto_TaskSociety = OpenGuildPanel

-- Back from the guild's boss, and from its war. Whom the guild has sent away meanwhile stays at home.
function OpenGuildPVEPanelByGuildPanel()
  if NGlobal.MGame.playerInfo.GuildId > 0 then NContainerLobby.Instance:ReplaceView('UILuaInstanceZonesPanel') end
end
OpenGuildWarGameToGuildPanel = OpenGuildPanel

-- Marks the guild's building while something waits there, a war too. Its page does so itself once it was seen.
function ShowGuildPoint()
  if NGlobal.MGame.playerInfo.GuildId == 0 then return NForestRoot.Broadcast('_guildPoint', false) end
  look(function()
    request('ShowGuildPage', {}, function(page)
      if page.isApply or page.guildWelfare == 1 or page.guildTaskRedDot == 1 or page.guildFoundtion == 1 or page.guildLevelRedDot == 1 then
        return NForestRoot.Broadcast('_guildPoint', true)
      end
      request('GuildBattlePage', {}, function(war)
        if war.pageInfo and is_at_war(war.pageInfo.guildBattleState) then return NForestRoot.Broadcast('_guildPoint', true) end
        NToLuaInterface.RequestGetOneGuildAllRedBag(function() NForestRoot.Broadcast('_guildPoint', guild():IsCanGetRedPacket()) end)
      end)
    end)
  end)
end

-- Pages that show whether there is a war.
local war_pages = { UILuaMainGuildMember = true, UIGuildWarPanel = true }

-- What the game itself says in the guild's talk can be a call to arms.
function OnReceiveChatMsg(message)
  if message.originMsgType ~= GAMES_OWN or message.msgType ~= GUILD_TALK or not NContainerLobby.Instance then return end
  if war_pages[NViewContainerBase.Instance:TopViewName()] then NViewContainerBase.Instance:RefreshCurrentView() else ShowGuildPoint() end
end

-- A guild that has taken the player in opens its room, while the list may still offer others.
function OnEnterChatRoom(room)
  local lobby = NContainerLobby.Instance
  if room == GUILD_ROOM and lobby and lobby:IsRunView('UIGuildList') then EnterGuild() end
end

-- Somebody has sent the player away, whose way may have led over the guild's pages. The player's record still names the guild.
function OnChatLeaveGuild()
  local lobby = NContainerLobby.Instance
  if lobby and (lobby:IsRunView('UILuaMainGuildMember') or lobby:IsRunView('UILuaInstanceZonesPanel')) then lobby:ReturnHomePage() end
  NForestRoot.Broadcast('_guildPoint', false)
end

-- The player is in a guild now: its page takes the place of the list.
function EnterGuild()
  tip('guild_join_ok')
  NContainerLobby.Instance:ReturnHomePage()
  OpenGuildPanel()
end

function LeaveGuildPage()
  NContainerLobby.Instance:ReturnHomePage()
  ShowGuildPoint()
end
