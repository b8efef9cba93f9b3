-- Who scores most in a draw for a hero, and what the places are worth in the end.
local Ranking = class 'UITimerGetHeroSocRanking'

local GIFTS = 2

function Ranking:OpenPanel()
  local nodes, draw = self.component.GameObjectsMap, Given.UITimerGetHeroSocRanking
  fill(nodes.band, all(draw.ranks), { y = 82 }, function(row, band)
    local gifts = awards_of(band.RewardsList)
    say(row, 'ranks', band.RankMin == band.RankMax and text('draw_place', band.RankMin) or text('draw_places', band.RankMin, band.RankMax))
    for i = 1, GIFTS do
      local slot = row:Child('gift' .. i - 1)
      slot:SetActive(gifts[i] ~= nil)
      if gifts[i] then show_award(slot, gifts[i]) end
    end
  end)
  NToLuaInterface.RequestGetRealTimeRankingList(draw.info.Id, function(places) self:ShowPlaces(places) end)
end

function Ranking:ShowPlaces(places)
  fill(self.component.GameObjectsMap.place, all(places), { y = 54 }, function(row, place)
    say(row, 'rank', place.Rank)
    say(row, 'name', place.UserName)
    say(row, 'score', place.Score)
    row:Child 'card':Get 'Sprite'.SpriteName = place.UserId == NGlobal.MGame.playerInfo.UserId and 'card_gold' or 'card'
  end)
end
