-- The way into a room for two opponents, and out of it.

SYNC_CARDS, ENTER_ROOM, EXIT_ROOM, DISMISS_ROOM, READY, SOCKET_CLOSE, OTHER_CONFIRM, READY_SELECT = 1, 2, 3, 4, 5, 6, 7, 8
OWNER, GUEST = 1, 2
ROOM = 'UILuaOnLinePVP'

function versus() return NGlobal.MGame.MPVPPackage end

local function may_fight()
  if NGlobal.MGame.IsInRoom then tip('chat_BattleRoomRepeatEnter')
  elseif not versus():CanMPVP() then tip('online_pvp_4lan')
  else return true end
end

local function open_room()
  NContainerLobby.Instance:CloseInputPanel()
  over(ROOM)
end

function MPVPCreateRoom()
  if not may_fight() then return end
  NGlobal.MGame.IsOnline = true
  versus():InitStatus()
  versus():CreateRoom(open_room)
end

function MPVPEnterRoom(number)
  if number == '' then tip('versus_which') return end
  if not may_fight() then return end
  NGlobal.MGame.IsOnline = true
  versus():InitStatus()
  versus():EnterRoom(number, open_room)
end

-- The room goes with all that lies over it, and the player reads why.
function close_versus(reason)
  local lobby = NContainerLobby.Instance
  NGlobal.MGame.RoomID = ''
  lobby:ReturnTo(ROOM)
  lobby:BackView()
  lobby:OpenCNFormatTips(reason)
  -- An invitation of the chat may have led here from anywhere.
  if lobby:TopViewName() ~= 'UIOnLine' then NGlobal.MGame.IsOnline = false end
end

-- The opponent may have left while the player was asked.
function leave_versus()
  if not NGlobal.MGame.IsInRoom then return end
  versus():CancelRoom(function(owned) close_versus(owned and 'online_roomer_dismiss' or 'online_roomer_exit') end)
end

-- What ends a room for both of its panels.
function hear_versus_end()
  versus():RegisterEvent(DISMISS_ROOM, function() close_versus('online_push_dismiss') end)
  versus():RegisterEvent(SOCKET_CLOSE, function() close_versus('online_error_neterror') end)
end
