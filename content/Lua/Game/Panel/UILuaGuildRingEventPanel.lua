-- The guild's errands. The server tells how often each is still to be done; less than nothing means that its reward was taken.
local Errands = class 'UILuaGuildRingEventPanel'

local WITH_DIAMONDS = 1
local AWARDS = 2

function Errands:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.renew, function() self:Renew() end)
  tap(nodes.finish, function()
    local got = self.rewards
    request('GetGuildRingEventFinalRewards', {}, function(reply)
      take_gains(reply)
      take_guild(reply)
      self:OpenPanel()
      show_rewards(reward_list(got))
    end)
  end)
end

function Errands:OpenPanel()
  request('GetGuildRingEvent', {}, function(state) self:Show(state) end)
end

Errands.RefreshPanel = Errands.OpenPanel

function Errands:Renew()
  local pays = (self.count.curRefreshCount or 0) == 0
  if pays and NGlobal.MGame.playerInfo.Rmb < (self.count.refreshDiamod or 0) then return NContainerLobby.Instance:TipTopUp() end
  request('GuildRingEventRefreshEvent', { dimodRefresh = pays and WITH_DIAMONDS or 0 }, function(reply)
    take_player(reply)
    -- The new errands are to be seen before others take their place.
    Pointer.IgnoreHurriedTaps()
    if reply.getGuildRingEvevt then self:Show(reply.getGuildRingEvevt) else self:OpenPanel() end
  end)
end

function Errands:Show(state)
  local nodes, count = self.component.GameObjectsMap, state.guildRingRefreshCount or {}
  self.count, self.rewards = count, told_awards((state.showRewards or {}).rewards)
  local over, all_taken, open = state.isGetFinalReward == true, #state.guildRingEvents > 0, false
  for _, event in ipairs(state.guildRingEvents) do
    all_taken = all_taken and (event.parameter or 0) < 0
    open = open or (event.parameter or 0) > 0
  end
  say(nodes.ring, '', over and text 'guild_errands_over' or #state.guildRingEvents == 0 and text 'guild_no_news' or text('guild_errands_ring', state.curRingNumber))
  show_awards(function(i) return nodes['award' .. i] end, reward_list(self.rewards), AWARDS)
  nodes.finish:SetActive(all_taken and not over)
  nodes.finished:SetActive(over)

  local left = count.curRefreshCount or 0
  nodes.renew:SetActive(open)
  say(nodes.left, '', left > 0 and text('guild_errands_renew', left) or '')
  nodes.coin:SetActive(left == 0)
  say(nodes.price, '', left == 0 and count.refreshDiamod or '')
  fill(nodes.errand, state.guildRingEvents, { y = 92 }, function(row, event) self:Draw(row, event) end)
end

function Errands:Draw(row, event)
  local left, reward = event.parameter or 0, told_award(event.rewards)
  draw_goal(row, {
    name = left > 0 and text('goal_' .. event.ringEventType, left) or text(left == 0 and 'guild_errand_done' or 'guild_errand_taken'),
    have = 0, need = 1, gifts = { reward }, taken = left < 0, ready = left == 0,
    go = function() NGlobal.MTask:GotoKind(event.ringEventType, 0) end,
    take = function()
      request('GetGuildRingEventRewards', { ringEventId = event.ringEventId }, function(reply)
        take_gains(reply)
        self:OpenPanel()
        show_rewards(reward_list { reward })
      end)
    end,
  })
  -- Only what is left is known, so there is no bar.
  row:Child 'bar':SetActive(false)
  row:Child 'count':SetActive(false)
  row:Child 'name'.LocalPosition = Vector3.New(-266, 0, 0)
end
