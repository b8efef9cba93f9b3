-- A draw for one hero. The panel says which of the two kinds it is.
local Draw = class 'HeroDraw'

local ONE, FREE, TEN = 1, 2, 3
local STEPS = 4

function Draw:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.one, function() self:Turn(self.draw.free and FREE or ONE) end)
  tap(nodes.ten, function() self:Turn(TEN) end)
  tap(nodes.ranks, function() over('UITimerGetHeroSocRanking', self.draw) end)
  for i = 0, STEPS - 1 do
    tap(nodes['step' .. i], function() self:TakeStep(self.draw.steps[i]) end)
  end
end

function Draw:Show(draw)
  local nodes, info = self.component.GameObjectsMap, draw.info
  self.draw = draw
  say(nodes.name, '', hero_name(info.ActorId))
  say(nodes.score, '', draw.score)
  self:SayRank(draw.rank)
  say(nodes.one, 'price', draw.free and text 'well_free' or info.SingleLottoRmbPrice)
  nodes.one:Child 'dot':SetActive(draw.free)
  say(nodes.ten, 'price', info.TenTimeLottoRmbPrice)
  local reached, before = 0, 0
  for i, step in each(draw.steps) do
    local chest = nodes['step' .. i]
    chest:Get 'Button'.NormalSprite = step.IsGetReward and 'chest_open' or i == STEPS - 1 and 'chest_gold' or 'chest_wood'
    say(chest, 'target', step.Target)
    chest:Child 'dot':SetActive(not step.IsGetReward and draw.score >= step.Target)
    reached, before = reached + math.max(0, math.min(1, (draw.score - before) / (step.Target - before))), step.Target
  end
  nodes.bar:Get 'Bar'.Value = reached / STEPS
end

function Draw:SayRank(rank) say(self.component.GameObjectsMap.rank, '', rank > 0 and rank or '-') end

function Draw:Tick() say(self.component.GameObjectsMap.left, '', text('week_ends', time_left(self.draw.info.EndTime))) end

function Draw:Turn(kind)
  local info = self.draw.info
  local price = kind == TEN and info.TenTimeLottoRmbPrice or kind == ONE and info.SingleLottoRmbPrice or 0
  if NGlobal.MGame.playerInfo.Rmb < price then
    NContainerLobby.Instance:TipTopUp()
  else
    NToLuaInterface.LimitTimeActivityLottoRequest(info.Id, kind, self.draw.kind, function(rewards)
      start(function()
        -- The hero becomes the player's only after this call.
        wait(0)
        local new = NGlobal.MGame.ActivityPackage.ShowNewcards
        if new.Count > 0 and NContainerLobby.Instance then NContainerLobby.Instance:ShowGetCard(new[0].ActorId, new[0].StoneValue) end
        show_rewards(rewards)
      end)
    end)
  end
end

-- A chest that isn't ready shows what it holds.
function Draw:TakeStep(step)
  local rewards = self.draw.rewards(step.Step)
  if step.IsGetReward then
    tip 'activity_HaveGotRewards'
  elseif self.draw.score >= step.Target then
    NToLuaInterface.RequestGetStepReward(self.draw.info.Id, step.Step, function()
      self.draw.taken(step.Step)
      show_rewards(rewards)
    end)
  else
    local box = NIntent.Create()
    box:Push('_pvebox', rewards)
    NViewContainerBase.Instance:OverLayerView('UILuaLevelMapBoxShow', box)
  end
end
