-- A guild's home in the war: who fights for it, and for the own one also where they are.
local Home = class 'UIGuildBornInfoPanel'

local MARCHES = 2

function Home:OnStart()
  tap(self.component.GameObjectsMap.form, function() NViewContainerBase.Instance:ReplaceView('UILuaGuildWarTeamEditPanel') end)
end

function Home:OpenPanel()
  local nodes, id = self.component.GameObjectsMap, forts().SelectPointId
  local is_own = id == forts().MyBornPoint
  say(nodes.title, '', fort_table(id).Name)
  nodes.view:Get('Picture').Texture = fort_picture(id)
  nodes.holderSign:Get('Sprite').SpriteName = is_own and 'lobby_guild' or 'crown'
  say(nodes.holder, '', is_own and match().SelfGuildName or match().EnemyGuildName)
  say(nodes.about, '', text(is_own and 'war_own_home' or 'war_enemy_home'))
  nodes.form:SetActive(is_own)

  local people = {}
  for _, position in each(players():GetPlayersPositions()) do
    if (position.UserInfo.GuildId == match().SelfGuildId) == is_own then people[#people + 1] = position end
  end
  table.sort(people, function(a, b) return a.UserInfo.UserRank > b.UserInfo.UserRank end)
  say(nodes.count, '', #people)
  fill(nodes.member, people, { y = 72 }, function(row, position, i)
    local user = position.UserInfo
    row:Child('head'):Get('PlayerHeadIcon'):SetPlayerHeadIcon(user.Icon, user.IconBorder, user.UserRank, -1)
    say(row, 'place', i)
    say(row, 'name', user.NickName)
    say(row, 'did', listed { text('player_level', user.UserRank), is_own and self:Where(position) or nil })
    if is_own then tap(row:Child('card'), function() over('UILuaGuildWarPlayerTeamPanel', { user = user }) end) end
  end)
end

function Home:Where(position)
  if position.State == MARCHES then return text('war_marches_to', fort_table(position.MoveInfo.EndPointId).Name) end
  return position.PointId == forts().MyBornPoint and text('war_is_home') or text('war_is_at', fort_table(position.PointId).Name)
end
