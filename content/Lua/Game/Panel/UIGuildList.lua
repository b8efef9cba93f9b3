local List = class 'UIGuildList'

local FORBIDDEN = 0

function List:OnStart()
  local nodes = self.component.GameObjectsMap
  hint(nodes.textInput, 'guild_number')
  tap(nodes.create, function() NViewContainerBase.Instance:OverLayerView('UILuaCreateGuild') end)
  tap(nodes.refrushBtn, function() self:Load() end)
  tap(nodes.findBtn, function() self:Find(tonumber(nodes.textInput:Get('Input').Value) or 0) end)
  tap(nodes.cancelBtn, function()
    nodes.textInput:Get('Input').Value = ''
    self:Load()
  end)
  -- A guild that says no writes a letter.
  self.component:RegisterEvent('_mailPoint', function(unread)
    if not unread or not self.component.Node.ActiveInHierarchy or not next(self.asked) then return end
    if self.sought then
      self.asked = {}
      self:Find(self.sought)
    else
      self:Load()
    end
  end)
end

function List:OpenPanel() self:Load() end

function List:Load()
  -- Some may have said no meanwhile, and can be asked again. The others say that they still think about it.
  self.asked, self.sought = {}, nil
  NToLuaInterface.RequestShowGuild(function(guilds, inside)
    -- An application may have been accepted meanwhile.
    if inside then EnterGuild() else self:Show(guilds) end
  end)
end

function List:Find(number)
  self.sought = number
  NToLuaInterface.RequestSearchGuild(number, function(found) self:Show(found) end)
end

function List:Show(guilds)
  local nodes = self.component.GameObjectsMap
  nodes.none:SetActive(guilds.Count == 0)
  say(nodes.none, '', text(self.sought and 'guild_none' or 'guild_none_yet'))
  fill(nodes.guild, all(guilds), { y = 106 }, function(row, info) self:Draw(row, info) end)
end

function List:Draw(row, info)
  local entry, asked = info.GuildApplyType:ToInt(), self.asked[info.Id]
  local far_enough = NGlobal.MGame.playerInfo.Level >= info.RankLimit
  row:Child('sign'):Get('PlayerHeadIcon'):SetGuildIcon(info.Icon, info.IconKuang, info.GuildLv)
  say(row, 'name', info.Name)
  say(row, 'count', info.CurrentMemNo)
  say(row, 'limit', info.RankLimit > 1 and text('guild_from_level', info.RankLimit) or text('guild_any_level'))
  say(row, 'note', info.Note)
  say(row, 'place', info.GuildRanking)
  say(row, 'join/word', text(entry == ALL_JOIN and 'guild_join' or 'guild_ask'))
  row:Child('join'):SetActive(entry ~= FORBIDDEN and far_enough and not asked)
  row:Child('asked'):SetActive(asked == true)
  row:Child('closed'):SetActive(entry == FORBIDDEN or not far_enough)
  say(row, 'closed/why', far_enough and text('guild_closed') or text('guild_from_level', info.RankLimit))
  tap(row:Child('join'), function()
    NToLuaInterface.RequestJoinGuild(info.Id, function(result)
      if result == 1 then
        EnterGuild()
      else
        self.asked[info.Id] = true
        self:Draw(row, info)
        tip('guild_join_doing')
      end
    end)
  end)
end
