local Score = class 'UIGuildFightScorePanel'

function Score:OnStart()
  self.component:RegisterEvent('_guildBattleGuildScoreChange', function() self:Show() end)
  self.component:RegisterEvent('_guildBattleReEnterAppliction', function() self:Show() end)
end

function Score:OpenPanel()
  local nodes = self.component.GameObjectsMap
  show_guild(nodes.mySign, match().SelfGuildIcon, match().SelfGuildBorder)
  show_guild(nodes.enemySign, match().EnemyGuildIcon, match().EnemyGuildBorder)
  say(nodes.myName, '', match().SelfGuildName)
  say(nodes.enemyName, '', match().EnemyGuildName)
  say(nodes.winLabel, '', text('war_first_to', match().WinScore))
  self.mine, self.theirs = match().SelfScore, match().EnemyGuildScore
  self:Show()
end

function Score:Show()
  local nodes, mine, theirs, win = self.component.GameObjectsMap, match().SelfScore, match().EnemyGuildScore, match().WinScore
  say(nodes.myScore, '', mine)
  say(nodes.enemyScore, '', theirs)
  nodes.myBar:Get('Bar').Value = mine / win
  nodes.enemyBar:Get('Bar').Value = theirs / win
  if mine > (self.mine or mine) then self.component:DoMyBonusAnim(mine - self.mine) end
  if theirs > (self.theirs or theirs) then self.component:DoEnmeyBonusAnim(theirs - self.theirs) end
  self.mine, self.theirs = mine, theirs
end
