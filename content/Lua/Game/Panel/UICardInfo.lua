-- The page of one hero: the hero on its stage, and below it a tab for each way to grow.
local Card = class 'UICardInfo'

-- In the order of the tabs.
local pages = {
  require 'Game.Hero.Level', require 'Game.Hero.Gear', require 'Game.Hero.Stars', require 'Game.Hero.Skills', require 'Game.Hero.Story',
}
local stages = { [0] = 'stage_tank', 'stage_warrior', 'stage_shooter', 'stage_sorc', 'stage_beast' }

local GEAR_SLOTS = 6

-- Buttons to further ways to grow: the feature that each belongs to, its panel, its point, and what knows if there is something to do.
local ways = {
  weapons = { feature = 'Weapon', panel = 'UIMainWeapon', point = 'weaponPoint', package = 'WeaponPackage' },
  runes = { feature = 'Rune', panel = 'UILuaMainRune', point = 'runePoint', package = 'RunePackage' },
}

local function heroes() return NGlobal.MGame.CardInfoPackage end

function Card:OnStart()
  for _, page in ipairs(pages) do
    if page.Start then page.Start(self) end
  end
  tap(self:Node('info'), function()
    self:Node('details'):SetActive(true)
    self.component:Push('_detail')
  end)
  for _, way_out in ipairs { 'around', 'close' } do
    tap(self:Node(way_out), function() self:Node('details'):SetActive(false) end)
  end
  for button, way in pairs(ways) do
    tap(self:Node(button), function() NContainerLobby.Instance:ReplaceView(way.panel, self:Chosen()) end)
  end
  self.component:RegisterEvent('_skillInit', function() self:ShowPoints() end)
  self.component:RegisterEvent('_pageChosen', function(index) self:Turn(index + 1) end)
  self.component:RegisterEvent('_chooseHero', function(actor) self:Choose(actor) end)
end

function Card:OpenPanel(intent)
  local card, given = intent:Value('CardInfoData'), Given.UICardInfo or {}
  Given.UICardInfo = nil
  self:Node('details'):SetActive(false)
  self.component:Push('_page', given.tab or 0)
  self:Choose(type(card) == 'number' and card or card.ActorId)
end

function Card:Choose(actor)
  self.actor = actor
  -- The power counts up while the hero grows, but not from one hero to the next.
  self.component:Push('_power', 0)
  self.component:Push('_selectId', actor)
  self:RefreshPanel()
end

-- The hero may have changed clothes.
function Card:RefreshPanel()
  show_hero(self, heroes():GetThisActorSkinIdByCardInfo(self:Hero()))
  self:Show()
end

function Card:ClosePanel()
  show_hero(self, 0)
  heroes():SaveSkillTag()
end

function Card:Hero()
  return heroes():GetOwnedCardInfo(self.actor)
end

function Card:Node(name)
  return self.component.GameObjectsMap[name]
end

function Card:Show()
  local view, hero = self.component, self:Hero()
  view:PushOfPanelData('CardInfoData', hero)
  view:Push('_cardId', self.actor)
  view:Push('_heroes', self.actor)
  view:Push('_name', NManagerGame.QualityNameText(hero.Quality, self.actor))
  view:Push('_rarity', NManagerGame.QualificationNameByInt(NGlobal.SysActorList[self.actor].DefaultQualification))
  self:Node('stars'):Get('NActorStarGroupNoGrid'):SetStartCount(hero.Star % 8)
  view:Push('_class', NManagerGame.GetActorMoveType(self.actor))
  view:Push('_stage', stages[NManagerGame.GetActorCareer(self.actor)])
  view:Push('_power', math.floor(hero.FightNum))
  for button, way in pairs(ways) do self:Node(button):SetActive(is_open(way.feature)) end
  for _, page in ipairs(pages) do page.Show(self, hero) end
  self:ShowPoints()
  -- What the hero can do next may be the next lesson.
  if alive(NGlobal.MIntro) then NGlobal.MIntro:TriggerIntro() end
end

function Card:ShowPoints()
  local hero = self.actor and self:Hero()
  if not hero then return end
  for i, page in ipairs(pages) do
    self:Node('point' .. i - 1):SetActive(page.CanGrow ~= nil and page.CanGrow(hero))
  end
  for _, way in pairs(ways) do self:Node(way.point):SetActive(NGlobal.MGame[way.package]:HasPoint(self.actor)) end
end

function Card:Turn(index)
  self.page = index
  for i in ipairs(pages) do self:Node('page' .. i - 1):SetActive(i == index) end
  self:Show()
end

-- Growth that is worth a panel of its own.
function Card:ShowResult(panel)
  self:Show()
  self:Open(panel)
end

function Card:Open(panel) NViewContainerBase.Instance:OverLayerView(panel, self:Chosen()) end

function Card:Chosen()
  local hero = NIntent.Create()
  hero:Push('_cardId', self.actor)
  return hero
end

-- The tutorial asks these.

function Card:TabOpenIndex() return pages[self.page].number end

function Card:EquipTabIsOpen() return self:TabOpenIndex() == 0 end

function Card:SkillTabIsOpen() return self:TabOpenIndex() == 2 end

-- The button of the first skill of this kind that can be raised; -1 is for any kind.
function Card:GetSkillObjectByType(kind)
  return self:Node('skills'):Get('NEventSkillContainer'):SkillObjectByType(kind)
end

function Card:GetFirstCanEquipObject()
  for slot = 1, GEAR_SLOTS do
    if not heroes():IsEquip(self.actor, slot) and heroes():HasSeqItem(self.actor, slot) then return self.node:Child('gear/slots' .. slot - 1) end
  end
end

function Card:CardCanEquip() return heroes():CheckCardEquipItemPoint(self:Hero()) end

function Card:CardCanQualityUp() return heroes():CardCanQualityUp(self.actor) end

function Card:CardCanStarUp() return heroes():CardCanStarUp(self.actor) end

function Card:CardCanAddSkillSlot(kind)
  return NGlobal.MGame.syncSkill.SkillPoint > 0 and alive(self:GetSkillObjectByType(kind))
end
