-- Guilds by their growth and by their wars, and the members by the diamonds that they have spent yesterday.
local Rankings = class 'UIGuildRankings'

local GROWTH, WARS, SPENT = 1, 2, 3
local GUILDS = 9
local MEDALS = 3

local function ranks() return NGlobal.MGame.RankPackage end

-- What comes back to each member, in gold.
local function share()
  local config = NGlobal.SysConfig
  return math.min(ranks().YesterdayTotalCost * config:GetIntConfigValue('guild_share_gold'), config:GetIntConfigValue('guild_share_most'))
end

function Rankings:OnStart()
  local nodes = self.component.GameObjectsMap
  for tab = GROWTH, SPENT do tap(nodes['tab' .. tab], function() self:Choose(tab) end) end
  tap(nodes.share, function()
    request('GetGuildFoundtion', {}, function(reply)
      take_gains(reply)
      guild().IsGuildFoundtionRed = false
      tip('guild_share_got', share())
      self:Choose(SPENT)
    end)
  end)
end

-- A share that waits comes first.
function Rankings:OpenPanel() self:Choose(guild().IsGuildFoundtionRed and SPENT or GROWTH) end

function Rankings:Choose(tab)
  local nodes = self.component.GameObjectsMap
  self.tab = tab
  for i = GROWTH, SPENT do nodes['tab' .. i]:Get('NUIWidgetTab').State = i == tab end
  local function show(list, own, draw)
    if self.tab == tab then self:Show(all(list), own, draw) end
  end
  if tab == GROWTH then
    NToLuaInterface.RequestAllRankData(GUILDS, function() show(ranks():GetGuildRankingData(), ranks().MyRankingGuildInfo, self.DrawGrowth) end)
  elseif tab == WARS then
    NToLuaInterface.RequestGuildBattleScoreRankingReq(function() show(ranks():GetGuildWarRankingData(), ranks().MyRankingGuildWarInfo, self.DrawWars) end)
  else
    NToLuaInterface.RequestGuildCostRankReq(function() show(ranks():GetGuildCostRankingData(), ranks().MyRankingGuildCostInfo, self.DrawSpent) end)
  end
end

function Rankings:Show(list, own, draw)
  local nodes, spent = self.component.GameObjectsMap, self.tab == SPENT
  nodes.none:SetActive(#list == 0)
  say(nodes.none, '', text(spent and 'guild_nobody_spent' or 'guild_no_news'))
  fill(nodes.ranked, list, { y = 90 }, draw)
  nodes.own:SetActive(true)
  draw(nodes.own, own)
  say(nodes.total, '', spent and text('guild_spent_all', ranks().YesterdayTotalCost) or '')
  nodes.help:SetActive(spent)
  nodes.share:SetActive(spent and guild().IsGuildFoundtionRed)
  say(nodes.word, '', text('guild_share', share()))
end

local function draw(row, place, name, about, icon, value)
  local medal = place > 0 and place <= MEDALS
  row:Child('medal'):SetActive(medal)
  if medal then row:Child('medal'):Get('Sprite').SpriteName = 'c2ph' .. place end
  say(row, 'place', place > MEDALS and place or place == 0 and '-' or '')
  say(row, 'name', name)
  say(row, 'about', about)
  row:Child('icon'):Get('Sprite').SpriteName = icon
  say(row, 'value', value)
end

function Rankings.DrawGrowth(row, info)
  row:Child('head'):Get('PlayerHeadIcon'):SetGuildIcon(info.Icon, info.IconKuang, info.GuildLv)
  draw(row, info.Ranking, info.GuildName, text('guild_level', info.GuildLv), 'cur_exp', info.GuildScore)
end

function Rankings.DrawWars(row, info)
  row:Child('head'):Get('PlayerHeadIcon'):SetGuildIcon(info.Icon, info.IconBorder, info.GuildLevel)
  draw(row, info.Ranking, info.GuildName, listed { guild().GetGradesStringByScore(info.Score), text('guild_wars_fought', info.GameCount) }, 'ui_trophy', info.Score)
end

function Rankings.DrawSpent(row, info)
  row:Child('head'):Get('PlayerHeadIcon'):SetPlayerHeadIcon(info.Icon, info.IconKuang, info.UserLevel, -1)
  draw(row, info.Ranking, info.UserName, text('player_level', info.UserLevel), 'cur_diamond', info.TotalCost)
end
