local Packets = class 'UIGainRedBagRankingList'

local function left_in(packet) return packet.TotalPacketCount - packet.UsedCount end

function Packets:OnStart()
  local nodes = self.component.GameObjectsMap
  -- From another list the button leads back to the packets.
  tap(nodes.best, function()
    self.ranking, self.packet = not self.ranking and not self.packet, nil
    self:OpenPanel()
  end)
  for i, kind in ipairs(all(NGlobal.SysRedPacketList.ElementList)) do
    tap(nodes['send' .. i]:Child('bg'), function() self:Send(kind) end)
  end
end

function Packets:OpenPanel()
  local nodes = self.component.GameObjectsMap
  say(nodes.bestWord, '', text((self.ranking or self.packet) and 'guild_packets' or 'guild_luckiest'))
  for i, kind in ipairs(all(NGlobal.SysRedPacketList.ElementList)) do
    local owned = NGlobal.MGame.StuffInfoPackage:ItemCount(kind.ItemId)
    say(nodes['send' .. i], 'word', text('guild_send_packet', kind.TotalDiamond))
    say(nodes['send' .. i], 'price', owned > 0 and 'x' .. owned or kind.BuyRmb)
    nodes['send' .. i]:Child('icon'):Get('Sprite').SpriteName = owned > 0 and 'guild_packet' or 'cur_diamond'
  end
  if self.ranking then
    NToLuaInterface.RequestGainGuildRedBagRanking(guild().MyGuildInfo.Id, function() self:Show(all(guild().GainRedBagRankingList), self.DrawPlace) end)
  end
  self.seen = nil
  keep_looking(self, function()
    if not self.ranking then NToLuaInterface.RequestGetOneGuildAllRedBag(function() self:ShowNews() end) end
  end)
end

function Packets:ClosePanel() self.packet = nil end

-- Others send packets and open them, too.
function Packets:ShowNews()
  if self.ranking then return end
  if self.packet then return self:ShowTakers() end
  local packets = all(guild().CanGetRedBagAwardList)
  if has_changed(self, packets, function(packet) return packet.Id .. ' ' .. packet.UsedCount end) then self:Show(packets, self.DrawPacket) end
  each_row(self.component.GameObjectsMap.packet, packets, function(row, packet)
    say(row, 'state', listed { ago(packet.SendTime), text('guild_packet_left', left_in(packet)) })
  end)
end

function Packets:Show(list, draw)
  local nodes = self.component.GameObjectsMap
  local scroll = nodes.packet.Parent:Get 'ScrollView'
  say(nodes.won, '', text('guild_packets_won', guild().GainMaxRedBagCount))
  nodes.none:SetActive(#list == 0)
  fill(nodes.packet, list, { y = 92 }, function(row, data) draw(self, row, data) end)
  -- The same list stays where it was scrolled to, another one begins at its start.
  if draw ~= self.shown then scroll:ResetPosition() end
  self.shown = draw
end

function Packets:ShowTakers()
  local takers = all(guild():GetGainRedBagAwardsInfoById(self.packet))
  if has_changed(self, takers, function(taker) return taker.UserId end) then self:Show(takers, self.DrawTaker) end
end

function Packets:DrawTaker(row, taker)
  local is_best = guild():IsBestLuckMember(self.packet, taker.UserId)
  row:Child('card'):Get('Sprite').SpriteName = is_best and 'card_gold' or 'card'
  say(row, 'name', taker.NickName)
  say(row, 'state', is_best and text 'guild_luckiest' or text('player_level', taker.PlayerLv))
  say(row, 'count', taker.GainDiamondCount)
  row:Child('open'):SetActive(false)
end

function Packets:DrawPlace(row, member)
  say(row, 'name', member.Ranking .. '. ' .. member.PlayerName)
  say(row, 'state', text('player_level', member.Lv))
  say(row, 'count', member.Diamond)
  row:Child('open'):SetActive(false)
end

-- Once the player can't open it any more, it tells who has had how much.
function Packets:DrawPacket(row, packet)
  local button, is_open = row:Child('open'), left_in(packet) > 0 and not guild():IsMyselfGetAward(packet.Id)
  say(row, 'name', packet.SenderNickName)
  say(row, 'count', packet.TotalDiamond)
  say(button, 'word', text(is_open and 'guild_open' or 'guild_luckiest'))
  button:Get('Button').NormalSprite = is_open and 'btn_positive' or 'btn_secondary'
  tap(button, function()
    if is_open then return self:Take(packet) end
    self.packet = packet.Id
    self:OpenPanel()
  end)
end

function Packets:Take(packet)
  NToLuaInterface.RequestGainGuildRedBag(packet.Id, function(result)
    if result == -1 then show_rewards(guild().GainRedBagAwardList) else tip('guild_packet_gone') end
    self:OpenPanel()
  end)
end

function Packets:Send(kind)
  if NGlobal.MGame.StuffInfoPackage:ItemCount(kind.ItemId) == 0 and NGlobal.MGame.playerInfo.Rmb < kind.BuyRmb then
    NContainerLobby.Instance:TipTopUp()
    return
  end
  NToLuaInterface.RequestSendGuildRedBag(kind.ItemId, kind.type, function(rewards)
    self:OpenPanel()
    show_rewards(rewards)
  end)
end
