-- The end of the war. The rewards come by mail.
local Result = class 'UIGuildResult'

local WON, DRAWN = 1, 3

function Result:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.leave, function() self:KeyBack() end)
  tap(nodes.report, function() NViewContainerBase.Instance:OverLayerView('UIGuildWarNews') end)
end

-- Nothing is left to do on the map.
function Result:KeyBack()
  NGlobal.MScene:OpenLobbyScene()
  return true
end

function Result:OpenPanel()
  local nodes, result = self.component.GameObjectsMap, Given.UIGuildResult.result
  local is_won = result.Guild1Result == WON
  say(nodes.title, '', text(is_won and 'war_won' or result.Guild1Result == DRAWN and 'war_drawn' or 'war_lost'))
  nodes.ribbon:Get('Sprite').SpriteName = is_won and 'ribbon_win' or 'ribbon_lose'
  show_guild(nodes.mySign, match().SelfGuildIcon, match().SelfGuildBorder)
  show_guild(nodes.enemySign, match().EnemyGuildIcon, match().EnemyGuildBorder)
  say(nodes.myName, '', match().SelfGuildName)
  say(nodes.enemyName, '', match().EnemyGuildName)
  say(nodes.myScore, '', result.Guild1Score)
  say(nodes.enemyScore, '', result.Guild2Score)
  local score = players().SelfScore
  say(nodes.own, '', text('war_own_part', score))
  nodes.mail:SetActive(score > 0)
  nodes.none:SetActive(score <= 0)
  show_awards(function(i) return nodes['award' .. i] end, NGlobal.SysGuildBattlePersonRewardList:GetRewardsByIsWin(is_won, score), score > 0 and 3 or 0)
end
