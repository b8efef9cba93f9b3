local Note = class 'UIEditNote'

function Note:OnStart()
  local nodes = self.component.GameObjectsMap
  hint(nodes.note, 'guild_notice_hint')
  tap(nodes.save, function() NToLuaInterface.RequestEditNote(nodes.note:Get('Input').Value, back) end)
end

function Note:OpenPanel()
  self.component.GameObjectsMap.note:Get('Input').Value = guild().MyGuildInfo.Note
end
