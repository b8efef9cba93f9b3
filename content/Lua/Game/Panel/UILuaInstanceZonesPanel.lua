local Bosses = class 'UILuaInstanceZonesPanel'

local LEVELS, TEAM, TYPE = 3, 14, 15
local LOCKED, DEAD = 3, 4

local function package() return guild().GuildLevelPackage end

-- The guild's level that opens a boss, or nil if it is high enough.
local function level_needed(map)
  local level = NGlobal.SysGuildRankList:GetRankLimitByGuildLevel(map.ID)
  return guild().MyGuildInfo.GuildLv < level and level or nil
end

local function can_be_chosen(map)
  return not package():IsPublishedToday() and package():GetLevelStatus(map.ID) ~= LOCKED and not level_needed(map)
end

-- Why a boss isn't fought now; false if the player only has to choose it.
local function why_not(map, leads)
  local level = level_needed(map)
  return level and text('guild_needs_level', level) or package():IsPublishedToday() and text('guild_boss_daily') or not leads and text('guild_boss_wait')
end

function Bosses:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.previous, function() self:Turn(-1) end)
  tap(nodes.next, function() self:Turn(1) end)
  for i = 1, LEVELS do
    tap(nodes.levels:Child('level' .. i .. '/ring'), function() self:Choose(self.maps[i]) end)
  end
  tap(nodes.ranking, function() NViewContainerBase.Instance:OverLayerView('UIOutputRankingList') end)
  tap(nodes.buy, function()
    if package():BuyLevelIsMax() then tip('ErrorCode_10')
    elseif NGlobal.MGame.playerInfo.Rmb < package():BuyLevelRMB() then NContainerLobby.Instance:TipTopUp()
    else ask(text('guild_boss_buy', package():BuyLevelRMB()), function() package():RequestBuyLevelCount(function() self:Choose(self.map) end) end) end
  end)
  tap(nodes.publish, function()
    package():RequestPublish(self.map.ID, function() package():RequestGuildLevel(function() self:Choose(self.map) end) end)
  end)
  tap(nodes.battle, function()
    if not package():IsLevelRemainCount() then tip('ErrorCode_10') return end
    NGlobal.MGame.SelectLevelType = TYPE
    NGlobal.MGame.SelectLevelID = package().PublishLevel
    NToLuaInterface.RequestPlayerTeam(TEAM, false)
  end)
end

function Bosses:OpenPanel()
  self.today, self.maps = nil, {}
  self:RefreshPanel()
end

-- Others fight the boss as well, and the leaders may only choose it now.
function Bosses:RefreshPanel()
  keep_looking(self, function() package():RequestGuildLevel(function() self:ShowNews() end) end)
end

function Bosses:ShowNews()
  if self.today == package().PublishLevel then self:Choose(self.map) return end
  self.today = package().PublishLevel
  self.chapter = package():OpenChapterCount()
  self:Turn(0)
end

function Bosses:Turn(by)
  local nodes = self.component.GameObjectsMap
  self.chapter = self.chapter + by
  self.maps = all(package():GetChapterMaps(self.chapter))
  say(nodes.title, '', text('guild_chapter', self.chapter))
  nodes.previous:SetActive(self.chapter > 1)
  nodes.next:SetActive(self.chapter < package():GetTotalChapterCount())
  local shown = self.maps[1]
  for _, map in ipairs(self.maps) do
    if map.ID == package().PublishLevel or can_be_chosen(map) then shown = map end
  end
  self:Choose(shown)
end

function Bosses:Choose(map)
  if not map then return end
  local nodes, today = self.component.GameObjectsMap, package().PublishLevel
  self.map = map
  for i = 1, LEVELS do
    local node, level = nodes.levels:Child('level' .. i), self.maps[i]
    node:SetActive(level ~= nil)
    if level then
      local status = package():GetLevelStatus(level.ID)
      portrait(node:Child('face'), level.monsterBoss[0])
      node:Child('glow'):SetActive(level.ID == today and status ~= DEAD)
      node:Child('state'):SetActive(status == DEAD or status == LOCKED)
      node:Child('state'):Get('Sprite').SpriteName = status == DEAD and 'ui_check' or 'ui_lock'
      node:Child('ring'):Get('Sprite').SpriteName = status == LOCKED and 'node_boss_frame_off' or 'node_boss_frame'
      if level.ID == map.ID then
        local at, base = node.LocalPosition, nodes.levels.LocalPosition
        nodes.chosen.LocalPosition = Vector3.New(at.X, at.Y + base.Y, 0)
      end
    end
  end

  local left, status = package():GetLevelCompletePercent(map.ID), package():GetLevelStatus(map.ID)
  portrait(nodes.boss, map.monsterBoss[0])
  say(nodes.bossName, '', map.Name)
  say(nodes.says, '', map.Description)
  say(nodes.power, '', text('level_power', map.Recommemd_fight_num))
  say(nodes.score, '', text('guild_boss_score', map.GuildScore))
  say(nodes.tries, '', text('guild_boss_tries', package():GetLevelLeftCount()))
  nodes.blood:Get('Bar').Value = left / 100
  say(nodes.bloodCount, '', left == 0 and text('guild_boss_beaten') or left .. '%')

  local leads, fights = guild().MyGuildRole ~= NORMAL, today > 0 and package():GetLevelStatus(today) ~= DEAD
  nodes.tries:SetActive(fights)
  nodes.buy:SetActive(fights)
  nodes.purse:SetActive(fights)
  nodes.ranking:SetActive(today > 0)
  local is_fought = map.ID == today and status ~= DEAD
  nodes.battle:SetActive(is_fought)
  nodes.publish:SetActive(leads and can_be_chosen(map))
  local reason = not is_fought and why_not(map, leads)
  nodes.wait:SetActive(reason ~= false)
  say(nodes.wait, '', reason or '')
end
