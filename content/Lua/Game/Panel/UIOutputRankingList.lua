local Ranking = class 'UIOutputRankingList'

local CUPS = 3

function Ranking:OpenPanel()
  -- The hits that it showed last may have been on another boss.
  fill(self.component.GameObjectsMap.member, {}, { y = 80 })
  NToLuaInterface.RequestShowOutputList(guild().MyGuildInfo.Id, guild().GuildLevelPackage.PublishLevel, function() self:Show() end)
end

function Ranking:Show()
  local nodes, hits = self.component.GameObjectsMap, all(guild().OutputInfoList)
  nodes.none:SetActive(#hits == 0)
  fill(nodes.member, hits, { y = 80 }, function(row, hit)
    row:Child('card'):Get('Sprite').SpriteName = hit.UserId == NGlobal.MGame.UserID and 'card_gold' or 'card'
    row:Child('cup'):SetActive(hit.Ranking <= CUPS)
    say(row, 'place', hit.Ranking)
    say(row, 'level', hit.Lv)
    say(row, 'name', hit.PlayerName)
    say(row, 'percent', (hit.OutputPerCent > 0 and hit.OutputPerCent or '<1') .. '%')
    row:Child('share'):Get('Bar').Value = hit.OutputPerCent / math.max(1, hits[1].OutputPerCent)
    local awards = guild():GetRankAwardsByRanking(hit.Ranking)
    for i = 0, 2 do
      row:Child('award' .. i):SetActive(i < awards.Count)
      if i < awards.Count then show_award(row:Child('award' .. i), awards[i]) end
    end
  end)
end
