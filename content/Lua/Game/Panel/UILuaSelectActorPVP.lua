-- Two opponents choose their heroes by turns. Whoever takes too long gets the strongest one that is left.
local Choice = class 'UILuaSelectActorPVP'

local SIZE, SECONDS = 4, 20

function Choice:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.leave, function() self:KeyBack() end)
  tap(nodes.choose, function() self:Confirm(self.chosen) end)
end

function Choice:KeyBack()
  ask(text('versus_leave'), leave_versus)
  return true
end

function Choice:OpenPanel()
  local room = versus()
  self.chosen, self.over = nil, false
  hear_versus_end()
  room:RegisterEvent(OTHER_CONFIRM, function() self:Next() end)
  room:RegisterEvent(EXIT_ROOM, function()
    NContainerLobby.Instance:ReturnTo(ROOM)
    tip('versus_guest_left')
  end)
  room:RegisterEvent(READY, function() room:StartGame() end)
  self:Next()
  each_second(self, function() self:Count() end)
end

-- Somebody has chosen, so the other one goes on, or the battle begins.
function Choice:Next()
  self.left = SECONDS
  self:Show()
  if versus():IsSelectOver() and not self.over then
    self.over = true
    start(function()
      wait(1.5)
      if alive(self.node) and self.node.ActiveInHierarchy then versus():Ready() end
    end)
  end
end

function Choice:Count()
  if not versus():CanAddRoomCard() then return end
  self.left = self.left - 1
  if self.left <= 0 then self:Confirm(self.chosen or versus():GetMaxFightNumber()) else self:Tell() end
end

function Choice:Confirm(card)
  if not card or not versus():CanAddRoomCard() then return end
  self.chosen = nil
  versus():ConfirmCardInfo(card)
  self:Next()
end

function Choice:Tell()
  local room, nodes = versus(), self.component.GameObjectsMap
  local mine = room:CanAddRoomCard()
  say(nodes.state, '', room:IsSelectOver() and text('versus_begins') or mine and text('versus_yours', self.left) or text('versus_theirs'))
  nodes.choose:SetActive(mine)
  nodes.choose:Get('Button').IsEnabled = self.chosen ~= nil
end

function Choice:Show()
  local room, nodes = versus(), self.component.GameObjectsMap
  local own = room.IsRoomOwner and OWNER or GUEST
  for title, side in pairs { [own] = nodes.own, [OWNER + GUEST - own] = nodes.other } do
    say(side, 'name', room:GetPlayerInfo(title).NickName)
    say(side, 'power', math.floor(room:GetCardsFightNumber(title)))
    say(side, 'health', math.floor(room:GetCardsHP(title)))
    for i = 0, SIZE - 1 do
      local card, icon = room:GetRoomCard(title, i), side:Child('hero' .. i)
      icon:SetActive(card ~= nil)
      if card then icon:Get('NActorIcon'):SetActorInfo(card) end
    end
  end

  fill(nodes.hero, all(room:GetCardInfos()), { x = 112, y = 108, columns = 5 }, function(icon, card)
    local taken = room:IsConfirmCardId(own, card.Id)
    icon:Child('face'):Get('NActorIcon'):SetActorInfo(card)
    icon:Child('taken'):SetActive(taken)
    icon:Child('chosen'):SetActive(self.chosen ~= nil and self.chosen.Id == card.Id)
    tap(icon:Child('face'), function()
      if taken or not room:CanAddRoomCard() then return end
      self.chosen = card
      self:Show()
    end)
  end)
  self:Tell()
end
