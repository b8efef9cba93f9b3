-- The guild's wars: its grade, the enemy, and the one thing that can be done now.
local Page = class 'UIGuildWarPanel'

local NO_SEASON = 5

local words = { [WAR_FREE] = 'war_call', [WAR_GATHERS] = 'war_enter', [WAR_FIGHTS] = 'war_enter' }

function Page:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.go, function() self:Go() end)
  tap(nodes.news, function() NViewContainerBase.Instance:OverLayerView('UIGuildWarNews') end)
end

function Page:OpenPanel()
  self.ask = self.ask or function() war():RequestGuildWarSignUp(function() self:Show() end) end
  keep_looking(self, self.ask)
end

Page.RefreshPanel = Page.OpenPanel

function Page:Go()
  local state = war().GuildWarBattlePage.GuildBattleState
  if state == WAR_FREE then war():RequestGuildWarBattleSignUp(1, function() self:OpenPanel() end)
  elseif is_at_war(state) then war():GuildBattleEnterGameRequest(function() end)
  else tip(state == WAR_RESTS and 'guild_war_isNotSuccess_4' or 'guild_war_isNotSuccess_2') end
end

function Page:Show()
  local nodes, page, info = self.component.GameObjectsMap, war().GuildWarBattlePage, guild().MyGuildInfo
  self:ShowGrade(page.GuildScore)
  show_guild(nodes.mySign, info.Icon, info.IconKuang)
  say(nodes.myName, '', info.Name)
  local enemy, state = page.EnemyGuildFightInfo, page.GuildBattleState
  local has_enemy = alive(enemy) and enemy.EnemyGuildId ~= 0
  nodes.enemySign:SetActive(has_enemy)
  say(nodes.enemyName, '', has_enemy and enemy.EnemyGuildName or text('war_no_enemy'))
  say(nodes.myScore, '', has_enemy and page.SelfCurScore or '')
  say(nodes.enemyScore, '', has_enemy and enemy.EnemyCurScore or '')
  if has_enemy then show_guild(nodes.enemySign, enemy.EnemyGuildIcon, enemy.EnemyGuildIconBorder) end
  nodes.news:SetActive(has_enemy and not is_at_war(state))
  say(nodes.state, '', text('war_state_' .. (state > 0 and state or NO_SEASON)))
  say(nodes.goWord, '', text(words[state] or 'war_call'))
  nodes.go:Get('Button').NormalSprite = words[state] and 'btn_primary' or 'btn_off'
  self:CountDown(state == WAR_GATHERS and page.StartWarTime or state == WAR_RESTS and page.NextActiveTime or 0)
end

function Page:ShowGrade(points)
  local nodes, grades = self.component.GameObjectsMap, NGlobal.SysGuildBattleGradesList
  local step, most = grades:GetStepByScore(points), grades:GetMaxStep()
  local need = grades:GetNeedScoreByStep(math.min(step, most - 1))
  say(nodes.grade, '', guild().GetGradesStringByGrade(step))
  nodes.next:Get('Bar').Value = math.min(1, points / need)
  say(nodes.nextCount, '', points .. ' / ' .. need)
  say(nodes.points, '', step < most and text('war_next_grade', guild().GetGradesStringByGrade(step + 1)) or text('war_highest_grade'))
  if step < most then show_awards(function(i) return nodes['award' .. i] end, grades:GetRewardsByGrade(step), 3) end
end

-- The page changes when the time is up.
function Page:CountDown(time)
  local left = self.component.GameObjectsMap.left
  each_second(self, function()
    local seconds = time - server_time()
    say(left, '', time == 0 and '' or minutes(seconds))
    if time > 0 and seconds <= 0 then look_again(self.ask) end
  end)
end
