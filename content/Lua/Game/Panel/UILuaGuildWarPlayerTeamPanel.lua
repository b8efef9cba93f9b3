-- The player's armies. What beaten ones still lack counts down.
local Armies = class 'UILuaGuildWarPlayerTeamPanel'

function Armies:OnStart()
  tap(self.component.GameObjectsMap.form, function() NViewContainerBase.Instance:TapView('UILuaGuildWarTeamEditPanel') end)
  self.component:RegisterEvent('_guildBattleSelfArmyInfoChange', function()
    if self.component.Node.ActiveInHierarchy then self:Show() end
  end)
end

function Armies:OpenPanel()
  self.opened = (self.opened or 0) + 1
  local number, node = self.opened, self.component.Node
  start(function()
    while self.opened == number and alive(node) and node.ActiveInHierarchy do
      self:Show()
      wait(1)
    end
  end)
end

function Armies:Show()
  revive_armies()
  local nodes, armies, place = self.component.GameObjectsMap, all(players():GetSelfArmyInfo()), my_place()
  say(nodes.place, '', place and text('war_you_are_at', fort_table(place).Name) or text('war_on_the_march'))
  nodes.none:SetActive(#armies == 0)
  nodes.form:SetActive(place == forts().MyBornPoint)
  fill(nodes.army, armies, { y = 96 }, function(row, army)
    local can_recall = army_state(army) == GARRISON and army.PointId == place
    show_army(row, army, text('war_army', army.Number), own_army_state(army), can_recall and 'war_recall' or nil, function()
      players():RequestGuildBattleRecall(place, army.Number, function() self:Show() end)
    end)
  end)
end
