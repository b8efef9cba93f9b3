-- The menu below the guild war's map, and its news.
local Map = class 'UIGuildMapPanel'

local NEWS_TIME = 9

local function open(panel) return function() NViewContainerBase.Instance:OverLayerView(panel) end end

function Map:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.armies, function() over('UILuaGuildWarPlayerTeamPanel', {}) end)
  tap(nodes.score, open('UIGuildPersonScorePanel'))
  tap(nodes.rules, open('UILuaGuildWarIntroPanel'))
  tap(nodes.chat, open('UILuaChat'))
  tap(nodes.log, function() over('UILuaGuildWarMainChat', { news = self.news }) end)
  self.component:RegisterEvent('_guildBattleUpdateLEDBanner', function(news) self:Tell(news) end)
  self.component:RegisterEvent('_GuildBattleSystemMsg', function(news) self.news = news end)
  for _, key in ipairs { '_EnterTableDataLeft', '_EnterTableDataRight' } do
    self.component:RegisterEvent(key, function(who) self:Tell(text('war_comes', who:Value('NickName'))) end)
  end
  self.component:RegisterEvent('_guildBattleFinish', function(result)
    if self.is_over then return end
    self.is_over = true
    over('UIGuildResult', { result = result })
  end)
end

function Map:OpenPanel() NViewContainerBase.Instance:OverLayerView('UIGuildFightScorePanel') end

function Map:Tell(news)
  local nodes = self.component.GameObjectsMap
  self.told = (self.told or 0) + 1
  local number = self.told
  say(nodes.news, '', news)
  nodes.banner:SetActive(true)
  start(function()
    wait(NEWS_TIME)
    if self.told == number and alive(nodes.banner) then nodes.banner:SetActive(false) end
  end)
end
