-- Who a hero is that the player doesn't have yet, and what they can do.
local Preview = class 'UIRibbonPreviewPanel'

-- The skills in the order in which a hero's page tells of them.
local KINDS = { [0] = 2, 0, 1, 3 }

function Preview:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.try, function() NGlobal.MScene:LoginToHeroDemoScene(self.hero) end)
  tap(nodes.keep, function()
    NGlobal.MGame.RibbonPackage.CurTypeIndex = self.page
    NContainerLobby.Instance:OverLayerView 'UIRibbonPanel'
  end)
  tap(nodes.ways, function()
    if self.callable then return NContainerLobby.Instance:OpenHero(self.hero) end
    local data = NIntent.Create()
    data:Push('ActorId', self.hero)
    NContainerLobby.Instance:OverLayerView('UIGetHeroWay', data)
  end)
end

function Preview:OpenPanel(intent)
  -- Whoever has looked at somebody else meanwhile comes back to this hero.
  if not intent:HaveKey 'hero' then
    intent:Push('hero', Given.UIRibbonPreviewPanel.hero)
    intent:Push('page', Given.UIRibbonPreviewPanel.page or -1)
  end
  self.hero, self.page = intent:Value 'hero', intent:Value 'page'
  local nodes, hero = self.component.GameObjectsMap, NGlobal.HeroInfoList[self.hero]
  self:Offer()
  show_hero(self, self.hero)
  say(nodes.name, '', hero.Name)
  say(nodes.story, '', hero.Introduce)
  for i, kind in pairs(KINDS) do
    local row, skill = nodes['skill' .. i], NGlobal.SkillInfoList[hero:SkillIdByType(kind, -1)]
    say(row, 'title', text(skill.NameID))
    say(row, 'words', text(skill.IntroduceID))
    NManagerGame.LoadSkillIcon(skill.UI, function(picture)
      if alive(row) then row:Child 'picture':Get 'Picture'.Texture = picture end
    end)
  end
end

function Preview:RefreshPanel()
  show_hero(self, self.hero)
  self:Offer()
end

function Preview:ClosePanel() show_hero(self, 0) end

-- A hero who was lent can be had for good, until that has happened. Nobody is sold one who can be called for his stones.
function Preview:Offer()
  local nodes, heroes = self.component.GameObjectsMap, NGlobal.MGame.CardInfoPackage
  self.callable = heroes:CanCallCard(self.hero)
  local offered = self.page >= 0 and NGlobal.MGame.RibbonPackage:IsRibbonActive() and not heroes:IsOwnedCard(self.hero) and not self.callable
  nodes.keep:SetActive(offered)
  nodes.ways:SetActive(not offered)
  say(nodes.ways, 'word', text(self.callable and 44 or 'pack_ways'))
end
