-- The player's armies, or those of somebody else in the guild. What beaten ones still lack counts down.
local Armies = class 'UILuaGuildWarPlayerTeamPanel'

function Armies:OnStart()
  tap(self.component.GameObjectsMap.form, function() NViewContainerBase.Instance:TapView('UILuaGuildWarTeamEditPanel') end)
  self.component:RegisterEvent('_guildBattleSelfArmyInfoChange', function()
    self.seen = nil
    if self.component.Node.ActiveInHierarchy and not self.other then self:Show() end
  end)
end

function Armies:OpenPanel()
  local user = Given.UILuaGuildWarPlayerTeamPanel.user
  local other = user and user.UserId ~= NGlobal.MGame.UserID and user or nil
  self.other, self.seen = other, nil
  if not other then return each_second(self, function() self:Show() end) end

  -- The armies that it showed last are somebody else's.
  local known = false
  local function show()
    if known then revive_armies(true) end
    self:ShowOther(other, known and all(players().OtherArmyInfo) or nil)
  end
  each_second(self, show)
  players():RequestGetGuildBattleOneUserAllInfo(other.ZoneId, other.UserId, function()
    if self.other ~= other then return end
    known = true
    show()
  end)
end

-- Without armies it isn't known yet whether there are any.
function Armies:ShowOther(user, armies)
  local nodes = self.component.GameObjectsMap
  say(nodes.title, '', user.NickName)
  say(nodes.place, '', text('player_level', user.UserRank))
  nodes.none:SetActive(armies ~= nil and #armies == 0)
  nodes.form:SetActive(false)
  fill(nodes.army, armies or {}, { y = 96 }, function(row, army)
    show_army(row, army, user.VipLevel, text('war_army', army.Number), own_army_state(army))
  end)
end

function Armies:Show()
  revive_armies()
  local nodes, armies, place = self.component.GameObjectsMap, all(players():GetSelfArmyInfo()), my_place()
  say(nodes.title, '', text('war_armies'))
  say(nodes.place, '', place and text('war_you_are_at', fort_table(place).Name) or text('war_on_the_march'))
  nodes.none:SetActive(#armies == 0)
  nodes.form:SetActive(place == forts().MyBornPoint)

  local function can_recall(army) return army_state(army) == GARRISON and army.PointId == place end
  local function describe(army) return army_state(army) .. ' ' .. army.CurrentFightNum .. ' ' .. tostring(can_recall(army)) end
  if has_changed(self, armies, describe) then
    fill(nodes.army, armies, { y = 96 }, function(row, army)
      show_army(row, army, players().SelfVipLevel, text('war_army', army.Number), '', can_recall(army) and 'war_recall' or nil, function()
        players():RequestGuildBattleRecall(place, army.Number, function() self:Show() end)
      end)
    end)
  end
  each_row(nodes.army, armies, function(row, army) say(row, 'armyState', own_army_state(army)) end)
end
