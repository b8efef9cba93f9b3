-- The report of the guild's last war.
local News = class 'UIGuildWarNews'

local function side(node, report)
  say(node, 'name', report.GuildName)
  say(node, 'score', report.GuildScore)
  say(node, 'forts', text('war_report_forts', report.OccupiedPointCount))
  say(node, 'taken', text('war_report_taken', report.WinPointNumber))
  say(node, 'wins', text('war_report_wins', report.KillCount))
  say(node, 'people', text('war_report_people', report.JoinWarNumber))
  node:Child('card'):Get('Sprite').SpriteName = report.IsWin and 'card_gold' or 'card'
end

function News:OnStart()
  self.component:RegisterEvent('_guildBattleFinishReport', function() self:Show() end)
end

function News:OpenPanel()
  war():GuildWarViewNewsRequest(function() self:Show() end)
end

function News:Show()
  local nodes, has_report, theirs = self.component.GameObjectsMap, war().IsReport, war().EmemyGuildReport
  local has_enemy = has_report and alive(theirs)
  nodes.none:SetActive(not has_report)
  nodes.mine:SetActive(has_report)
  nodes.theirs:SetActive(has_enemy)
  say(nodes.title, '', text(not has_report and 'war_report' or war().MyGuildReport.IsWin and 'war_won' or has_enemy and theirs.IsWin and 'war_lost' or 'war_drawn'))
  if not has_report then return end
  side(nodes.mine, war().MyGuildReport)
  if has_enemy then side(nodes.theirs, theirs) end
  fill(nodes.member, all(war().SelfPersonReports), { y = 72 }, function(row, one)
    row:Child('card'):Get('Sprite').SpriteName = one.UserId == NGlobal.MGame.UserID and 'card_gold' or 'card'
    row:Child('head'):Get('PlayerHeadIcon'):SetPlayerHeadIcon(one.Icon, one.IconBorder, one.UserLevel, -1)
    say(row, 'place', one.Ranking)
    say(row, 'name', one.UserName)
    say(row, 'did', text('war_report_did', one.KillCount, one.DeadCount, one.OccupiedPoint))
    say(row, 'score', one.Score)
  end)
end
