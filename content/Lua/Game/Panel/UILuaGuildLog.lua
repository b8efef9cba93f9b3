-- What has happened in the guild.
local News = class 'UILuaGuildLog'

function News:OpenPanel()
  NToLuaInterface.RequestGuildLog(function(log) self:Show(log) end)
end

function News:Show(log)
  local nodes = self.component.GameObjectsMap
  nodes.none:SetActive(log.Count == 0)
  fill(nodes.line, all(log), { y = 60 }, function(row, line)
    say(row, 'words', text('guild_log_' .. line.LogType:ToInt(), line.Param1, line.Param2, line.Param3))
    say(row, 'time', ago(line.LogTime))
  end)
end
