-- A room while its two opponents gather.
local Room = class 'UILuaOnLinePVP'

-- Seconds until the world can be asked again.
local PAUSE = 20

function Room:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.leave, leave_versus)
  tap(nodes.start, function() versus():StartSelect() end)
  tap(nodes.ask, function()
    NGlobal.MGame.ManagerChatPackage:SendOnlinePVPInviteWorld(tonumber(versus().RoomId))
    tip('versus_asked')
    local ask = nodes.ask:Get('Button')
    ask.IsEnabled = false
    start(function()
      wait(PAUSE)
      if alive(ask) then ask.IsEnabled = true end
    end)
  end)
end

-- The world hasn't heard yet that there is a place.
function Room:LetAsk() self.component.GameObjectsMap.ask:Get('Button').IsEnabled = true end

function Room:OpenPanel()
  -- The room can end while its page is still on the way. Then nobody could leave it any more.
  if not NGlobal.MGame.IsInRoom then return close_versus('online_push_dismiss') end
  self:LetAsk()
  self:Hear()
end

function Room:Hear()
  local room = versus()
  hear_versus_end()
  room:RegisterEvent(ENTER_ROOM, function()
    room:StartWait()
    -- The next time that the owner can ask, this guest has left.
    self:LetAsk()
    self:Show()
  end)
  room:RegisterEvent(EXIT_ROOM, function() self:Show() end)
  room:RegisterEvent(READY_SELECT, function() self:Show() end)
  room:RegisterEvent(SYNC_CARDS, function()
    if room:CanStart() then over('UILuaSelectActorPVP') end
  end)
  if not room.IsRoomOwner then room:StartWait() end
  self:Show()
end

-- Back from the chat, or from the choice of heroes because the guest has left. A room that is over only closes.
function Room:RefreshPanel()
  if NGlobal.MGame.IsInRoom then self:Hear() end
end

function Room:KeyBack()
  leave_versus()
  return true
end

function Room:Show()
  local nodes, room = self.component.GameObjectsMap, versus()
  say(nodes.number, '', text('versus_room_number', room.RoomId))
  for title, place in ipairs { nodes.owner, nodes.guest } do
    local player = room:GetPlayerInfo(title)
    if title == OWNER and not player then player = NGlobal.MGame.playerInfo end
    place:Child('head'):SetActive(player ~= nil)
    place:Child('free'):SetActive(player == nil)
    if player then place:Child('head'):Get('PlayerHeadIcon'):SetPlayerHeadIcon(player.Icon, player.Iconkuang, player.Level) end
    say(place, 'name', player and player.NickName or text('online_attack_wait'))
  end

  local alone = not room:CanStart()
  nodes.ask:SetActive(room.IsRoomOwner and alone)
  nodes.start:SetActive(room.IsRoomOwner and room.BothWait)
  say(nodes.state, '', text(alone and 'versus_alone' or room.IsRoomOwner and 'versus_both' or 'versus_owner_starts'))
end
