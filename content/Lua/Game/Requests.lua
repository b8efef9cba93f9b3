-- Requests that only scripts know. What is sent and what comes back are tables, by the names of the messages.

local pb = require 'pb'

-- request('GetGuildRingEvent', {}, function(reply) ... end). What the server refuses was told already.
function request(name, sent, done)
  NGlobal.MNet:SendLuaMessage(name, function(code, reply)
    if code == 0 then done(pb.decode(name .. 'Response', reply)) end
  end, pb.encode(name .. 'Request', sent))
end

-- Asks something that the player doesn't wait for: look(function() request(...) end). Nobody hears of a refusal.
function look(ask) NGlobal.MNet:Look(ask) end

-- The same for a function that asks now and then. It isn't called as long as its last question isn't answered.
function look_again(ask) NGlobal.MNet:LookAgain(ask) end

local function take(message, told, owner, operation)
  if told then owner[operation](owner, pb.encode(message, told)) end
end

-- The game takes over what a reply has given. What it leaves out stays as it was.
function take_gains(reply) take('CommonRewardRes', reply.commonRes, NGlobal.MGame, 'NLuaUpdataAllCommonReward') end

function take_hearts(reply) take('SyncHeart', reply.syncHeart, NGlobal.MGame, 'NLuaUpdateHeart') end

function take_player(reply) take('PlayerInfo', reply.playerInfo, NGlobal.MGame, 'NLuaUpdataPlayerInfo') end

function take_guild(reply)
  take('GuildInfo', reply.guildInfo, guild(), 'SetGuildInfoByLua')
  take('MyActive', reply.myActive, guild(), 'SetMyActiveByLua')
end
