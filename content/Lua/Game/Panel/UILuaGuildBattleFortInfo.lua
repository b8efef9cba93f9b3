-- A fort with the armies in it, and the orders that the player can give there.
local Info = class 'UILuaGuildBattleFortInfo'

local signs = { [NOBODY] = 'ui_lock', [MINE] = 'lobby_guild', [THEIRS] = 'crown' }

function Info:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.askHelp, function() forts():RequestGuildBattleRequestSupport(self.id, function() tip('war_help_comes') end) end)
  tap(nodes.station, function()
    if my_place() ~= self.id then tip('ErrorCode_1149')
    else over('UILuaGuildWarChooseMyTeamPanel', { fort = self.id }) end
  end)
  self.component:RegisterEvent('_refFortPanel', function() self:RefreshPanel() end)
  self.component:RegisterEvent('_guildBattlePointChange', function(id)
    if id == self.id and self.component.Node.ActiveInHierarchy then self:RefreshPanel() end
  end)
  -- Nobody tells what has happened while the line was lost.
  self.component:RegisterEvent('_guildBattleReEnterAppliction', function()
    if self.component.Node.ActiveInHierarchy then self:RefreshPanel() end
  end)
end

function Info:OpenPanel()
  self.id = forts().SelectPointId
  self:ShowFort()
  -- The armies that it showed last stood in another fort.
  self:ShowArmies()
  self:Load()
end

function Info:RefreshPanel() look(function() self:Load() end) end

function Info:Load()
  local id = self.id
  forts():GuildBattleGetOnePointFullInfoReq(id, function()
    -- The player may look at another fort by now.
    if id ~= self.id then return end
    self:ShowFort()
    self:ShowArmies(all(forts():GetGarrisonsInfo(self.id)))
  end)
end

function Info:ShowFort()
  local nodes, info, fort, state = self.component.GameObjectsMap, fort_table(self.id), forts():GetPointInfoById(self.id), forts():GetPointState(self.id)
  say(nodes.title, '', info.Name)
  nodes.view:Get('Picture').Texture = fort_picture(self.id)
  nodes.holderSign:Get('Sprite').SpriteName = signs[state]
  say(nodes.holder, '', state == NOBODY and text('war_nobody') or match():GetGuildName(fort.OccupyZoneId, fort.OccupyGuildId))
  say(nodes.taker, '', state == NOBODY and text('war_free') or fort.OccupyUserName ~= '' and text('war_taken_by', fort.OccupyUserName) or '')
  say(nodes.score, '', text('war_fort_score', info.ScoreOccupy, info.ScoreGain, war_number('gain_seconds')))
  say(nodes.walls, 'help', text('war_fort_walls', math.floor(info.BloodBuff * 100 + 0.5)))
  self:ShowProtection(fort.ProtectEnd)
  nodes.askHelp:SetActive(state == MINE)
  nodes.station:SetActive(state ~= THEIRS)
end

-- Without armies it isn't known yet who is there.
function Info:ShowArmies(armies)
  local nodes, is_own = self.component.GameObjectsMap, forts():GetPointState(self.id) == MINE
  say(nodes.count, '', armies and #armies .. ' / ' .. fort_table(self.id).ArmyCount or '')
  nodes.none:SetActive(armies ~= nil and #armies == 0)
  fill(nodes.army, armies or {}, { y = 96 }, function(row, garrison) self:ShowArmy(row, garrison, is_own) end)
end

function Info:ShowArmy(row, garrison, is_own)
  local user = garrison.UserInfo
  row:Child('shield'):Get('Sprite').SpriteName = is_own and 'war_count_own' or 'war_count_enemy'
  local word, act
  if not is_own then
    word, act = 'war_attack', function() self:Attack(garrison) end
  elseif user.UserId == NGlobal.MGame.UserID then
    word, act = 'war_recall', function() players():RequestGuildBattleRecall(self.id, garrison.ArmyId, function() self:RefreshPanel() end) end
  end
  show_army(row, garrison.ArmyInfo, user.VipLevel, user.NickName, text('war_strength', garrison.ArmyInfo.CurrentFightNum), word, act)
end

function Info:Attack(garrison)
  if my_place() ~= self.id then tip('ErrorCode_1152')
  elseif forts():GetPointInfoById(self.id).ProtectEnd > server_time() then tip('ErrorCode_1171')
  else over('UILuaGuildWarChooseMyTeamPanel', { fort = self.id, enemy = garrison }) end
end

function Info:ShowProtection(until_time)
  local nodes = self.component.GameObjectsMap
  each_second(self, function()
    local left = until_time - server_time()
    nodes.walls:SetActive(left <= 0)
    nodes.clock:SetActive(left > 0)
    nodes.protect:SetActive(left > 0)
    say(nodes.protect, '', text('war_protected', minutes(left)))
  end)
end
