local Score = class 'UIGuildPersonScorePanel'

function Score:OnStart()
  self.component:RegisterEvent('_guildBattleSelfScoreChange', function() say(self.component.GameObjectsMap.own, '', players().SelfScore) end)
end

function Score:OpenPanel()
  local nodes, score = self.component.GameObjectsMap, players().SelfScore
  local reached = NGlobal.SysGuildBattlePersonRewardList:GetListByScore(score)
  local below = 0
  say(nodes.own, '', score)
  fill(nodes.band, all(NGlobal.SysGuildBattlePersonRewardList.ElementList), { y = 108 }, function(row, band)
    row:Child('card'):Get('Sprite').SpriteName = score > 0 and band.ID == reached.ID and 'card_gold' or 'card'
    say(row, 'need', text('war_from_score', below + 1))
    below = band.needScore
    show_awards(function(i) return row:Child('win' .. i) end, band.GuildWinRewardList, 3)
    show_awards(function(i) return row:Child('lose' .. i) end, band.GuildLoseRewardList, 3)
  end)
end
