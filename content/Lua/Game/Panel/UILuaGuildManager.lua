require 'Game.GuildForm'
local Manager = class 'UILuaGuildManager'

function Manager:OpenPanel()
  self.form = self.form or GuildForm(self.component.GameObjectsMap.form)
  self.form.take(guild().MyGuildInfo)
end

function Manager:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.save, function()
    local form = self.form
    NToLuaInterface.RequestUpdateGuild(form.name(), form.icon, form.frame, form.note(), form.entry, form.from, true, back)
  end)
  tap(nodes.leave, function()
    ask(text('guild_dismiss_sure'), function()
      NToLuaInterface.RequestDismissGuild(function(gone) if gone then LeaveGuildPage() end end)
    end)
  end)
end
