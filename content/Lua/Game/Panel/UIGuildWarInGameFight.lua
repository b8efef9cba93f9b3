-- Shows the player's attack, which the server has decided already.
local Fight = class 'UIGuildWarInGameFight'

function Fight:OnStart()
  self.component:RegisterEvent('_managerFight', function()
    local result = war().IsPlayAnimFinish and '' or text(war().IsMyWin and 'war_fight_won' or 'war_fight_lost')
    say(self.component.GameObjectsMap.outcome, '', result)
  end)
end

function Fight:OpenPanel()
  local nodes = self.component.GameObjectsMap
  say(nodes.myName, '', NGlobal.MGame.NickName)
  say(nodes.enemyName, '', war():GetNickNamebyDefence())
  say(nodes.myPower, '', war():GetMyCurrentPower())
  say(nodes.enemyPower, '', war():GetDefenceCurrentPower())
  self.component:Push('_fight', 1)
end

-- A fort that was won is told of when the figures have gone.
function Fight:KeyBack()
  self.component.GameObjectsMap.figures:Get 'NEventGuildWarSet3DActor':ClosePanel()
  return true
end
