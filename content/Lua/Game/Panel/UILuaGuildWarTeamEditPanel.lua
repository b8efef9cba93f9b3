-- Heroes go into armies here. To begin with they are dealt out, so a player can just march off.
local Edit = class 'UILuaGuildWarTeamEditPanel'

local ARMIES, SIZE, PER_ARMY = 3, 4, 2

function Edit:OnStart()
  local nodes = self.component.GameObjectsMap
  for number = 1, ARMIES do
    tap(nodes['army' .. number]:Child('card'), function()
      self.chosen = number
      self:Show()
    end)
  end
  tap(nodes.auto, function()
    self:Deal()
    self:Show()
  end)
  tap(nodes.go, function() self:Go() end)
end

function Edit:OpenPanel()
  self.heroes, self.chosen = {}, 1
  for _, hero in each(NGlobal.HeroInfoList.ElementList) do
    local card = NGlobal.MGame.CardInfoPackage:GetOwnedCardInfo(hero.ID)
    if alive(card) then self.heroes[#self.heroes + 1] = card end
  end
  table.sort(self.heroes, function(a, b) return a.FightNum > b.FightNum end)
  self:Deal()
  local formed = all(players():GetSelfArmyInfo())
  if #formed > 0 then self.armies = { {}, {}, {} } end
  for _, army in ipairs(formed) do
    for _, hero in each(army.AllHeroInfo.HeroInfoList) do table.insert(self.armies[army.Number], hero.HeroId) end
  end
  self:Show()
end

-- Strong and weak ones by turns, in as many armies as there are heroes for.
function Edit:Deal()
  local count = math.max(1, math.min(ARMIES, math.floor(#self.heroes / PER_ARMY)))
  self.armies = { {}, {}, {} }
  for i, hero in ipairs(self.heroes) do
    local round, place = math.floor((i - 1) / count), (i - 1) % count
    local army = self.armies[round % 2 == 0 and place + 1 or count - place]
    if #army < SIZE then army[#army + 1] = hero.ActorId end
  end
end

function Edit:ArmyOf(hero)
  for number, army in ipairs(self.armies) do
    for place, other in ipairs(army) do
      if other == hero then return number, place end
    end
  end
end

function Edit:Toggle(hero)
  local number, place = self:ArmyOf(hero)
  if number ~= self.chosen and #self.armies[self.chosen] == SIZE then return tip('war_army_full') end
  if number then table.remove(self.armies[number], place) end
  if number ~= self.chosen then table.insert(self.armies[self.chosen], hero) end
  self:Show()
end

function Edit:Show()
  local nodes = self.component.GameObjectsMap
  for number = 1, ARMIES do
    local row, army, power = nodes['army' .. number], self.armies[number], 0
    row:Child('card'):Get('Button').NormalSprite = number == self.chosen and 'card_gold' or 'card'
    say(row, 'number', number)
    for i = 1, SIZE do
      local icon, card = row:Child('hero' .. (i - 1)), army[i] and NGlobal.MGame.CardInfoPackage:GetOwnedCardInfo(army[i])
      icon:SetActive(card ~= nil)
      if card then
        icon:Get('NActorIcon'):SetActorInfo(card)
        power = power + math.floor(card.FightNum)
      end
    end
    say(row, 'power', math.floor(power * (1 + players():GetFightNumberAddition(players().SelfVipLevel))))
    say(row, 'part', text(#army == 0 and 'war_army_empty' or 'war_army', number))
  end
  fill(nodes.hero, self.heroes, { x = 110, y = 100, columns = 5 }, function(icon, card)
    local number = self:ArmyOf(card.ActorId)
    icon:Child('face'):Get('NActorIcon'):SetActorInfo(card)
    icon:Child('shield'):SetActive(number ~= nil)
    icon:Child('number'):SetActive(number ~= nil)
    say(icon, 'number', number or '')
    tap(icon:Child('face'), function() self:Toggle(card.ActorId) end)
  end)
end

function Edit:Go()
  local armies, numbers = ObjectList.New(), ObjectList.New()
  for number, army in ipairs(self.armies) do
    if #army > 0 then
      local heroes = IntList.New()
      for _, hero in ipairs(army) do heroes:Add(hero) end
      armies:Add(heroes)
      numbers:Add(number)
    end
  end
  players():RequestGuildBattleSetBattleArmy(armies, numbers, function()
    tip('war_formed')
    leave 'UILuaGuildWarTeamEditPanel'
  end)
end
