require 'Game.GuildForm'
local Create = class 'UILuaCreateGuild'

function Create:OnStart()
  local nodes = self.component.GameObjectsMap
  local price = NGlobal.SysConfig:GetIntConfigValue('guild_create_rmb')
  local form = GuildForm(nodes.form)
  say(nodes.price, '', price)
  tap(nodes.found, function()
    if form.name() == '' then tip('guild_needs_name')
    elseif NGlobal.MGame.playerInfo.Rmb < price then NContainerLobby.Instance:TipTopUp()
    else
      NToLuaInterface.RequestCreateGuild(form.name(), form.icon, form.frame, form.note(), form.entry, form.from, EnterGuild)
    end
  end)
end
