-- Which of the player's armies shall stay in a fort, or attack one that holds it.
local Choice = class 'UILuaGuildWarChooseMyTeamPanel'

function Choice:OnStart()
  self.component:RegisterEvent('_guildBattlePointChange', function()
    if self.enemy and not self:IsThere(self.enemy) and NViewContainerBase.Instance:TopViewName() == self.component.Node.Name then
      tip 'ErrorCode_1153'
      back()
    end
  end)
end

function Choice:OpenPanel()
  revive_armies()
  local nodes, given = self.component.GameObjectsMap, Given.UILuaGuildWarChooseMyTeamPanel
  self.fort, self.enemy = given.fort, given.enemy
  local ready = all(players():GetSelfAttackableArmyInfo())
  say(nodes.title, '', text(given.enemy and 'war_attack' or 'war_station'))
  say(nodes.against, '', given.enemy and text('war_against', given.enemy.UserInfo.NickName, given.enemy.ArmyInfo.CurrentFightNum) or fort_table(given.fort).Name)
  nodes.none:SetActive(#ready == 0)
  fill(nodes.army, ready, { y = 96 }, function(row, army)
    show_army(row, army, players().SelfVipLevel, text('war_army', army.Number), own_army_state(army), given.enemy and 'war_attack' or 'war_choose', function()
      if given.enemy then return self:Attack(given, army) end
      -- The map may have something to say about the new fort, so this panel makes way first.
      back()
      players():RequestGuildBattleArrange(given.fort, army.Number, function() end)
    end)
  end)
end

function Choice:ClosePanel() self.enemy = nil end

-- Others may beat an army first.
function Choice:IsThere(enemy)
  for _, garrison in each(forts():GetGarrisonsInfo(self.fort)) do
    if garrison.ArmyId == enemy.ArmyId and garrison.UserInfo.UserId == enemy.UserInfo.UserId and garrison.UserInfo.ZoneId == enemy.UserInfo.ZoneId then return true end
  end
end

function Choice:Attack(given, army)
  local enemy = given.enemy
  -- From here on its defeat is the player's own doing.
  self.enemy = nil
  war().MyArmyInfo, war().EnemyInfo = army, enemy
  war():GetGuildBattleFightRequest(given.fort, army.Number, enemy.UserInfo.UserId, enemy.ArmyId, enemy.UserInfo.ZoneId, function()
    NViewContainerBase.Instance:TapView('UIGuildWarInGameFight')
  end)
end
