-- Who a hero is that the player doesn't have yet, and what they can do.
local Preview = class 'UIRibbonPreviewPanel'

-- The skills in the order in which a hero's page tells of them.
local KINDS = { [0] = 2, 0, 1, 3 }

function Preview:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.try, function() NGlobal.MScene:LoginToHeroDemoScene(self.hero) end)
  tap(nodes.ways, function()
    local data = NIntent.Create()
    data:Push('ActorId', self.hero)
    NContainerLobby.Instance:OverLayerView('UIGetHeroWay', data)
  end)
end

function Preview:OpenPanel()
  self.hero = Given.UIRibbonPreviewPanel.hero
  local nodes, hero = self.component.GameObjectsMap, NGlobal.HeroInfoList:get_Item(self.hero)
  self.component:Push('_hero', self.hero)
  say(nodes.name, '', hero.Name)
  say(nodes.story, '', hero.Introduce)
  for i, kind in pairs(KINDS) do
    local row, skill = nodes['skill' .. i], NGlobal.SkillInfoList:get_Item(hero:SkillIdByType(kind, -1))
    say(row, 'title', text(skill.NameID))
    say(row, 'words', text(skill.IntroduceID))
    NManagerGame.LoadSkillIcon(skill.UI, function(picture)
      if alive(row) then row:Child 'picture':Get 'Picture'.Texture = picture end
    end)
  end
end
