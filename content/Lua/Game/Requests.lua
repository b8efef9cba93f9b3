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

-- The game takes over what a reply has given.
function take_gains(reply) NGlobal.MGame:NLuaUpdataAllCommonReward(pb.encode('CommonRewardRes', reply.commonRes)) end

function take_hearts(reply) NGlobal.MGame:NLuaUpdateHeart(pb.encode('SyncHeart', reply.syncHeart)) end

function take_player(reply) NGlobal.MGame:NLuaUpdataPlayerInfo(pb.encode('PlayerInfo', reply.playerInfo)) end

function take_guild(reply)
  guild():SetGuildInfoByLua(pb.encode('GuildInfo', reply.guildInfo))
  guild():SetMyActiveByLua(pb.encode('MyActive', reply.myActive))
end
