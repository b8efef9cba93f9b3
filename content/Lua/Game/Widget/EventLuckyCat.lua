-- The lucky cat: what it gives back is always more than it takes.
local Cat = class 'EventLuckyCat'

function Cat:OnStart()
  tap(self.component.GameObjectsMap.draw, function() self:Draw() end)
end

function Cat:Show(event)
  local nodes, draw = self.component.GameObjectsMap, event.draw
  self.event = event
  say(nodes.left, '', event.left)
  nodes.draw:SetActive(draw ~= nil)
  say(nodes.most, '', draw and draw.most or 0)
  if draw then say(nodes.price, '', draw.price) end
end

function Cat:Draw()
  local draw, before = self.event.draw, NGlobal.MGame.playerInfo.Rmb
  if before < draw.price then
    NContainerLobby.Instance:TipTopUp()
    return
  end

  NToLuaInterface.RequestEventRewards(draw.id, function(reply)
    local gain, drawn = reply.RewardRes.PlayerInfo.Rmb - before + draw.price, NIntent.Create()
    drawn:Push('currentGetRmb', gain)
    NForestRoot.Broadcast('_luckyCat', drawn)
    show_rewards(reward_list { { AwardType = RMB, AwardId = 0, AwardCount = gain } })
  end)
end
