-- A fort on the map of the guild war.
local Fort = class 'GuildFort'

function Fort:SetFortClientInfo(info)
  self.id = info.FortID
  say(self.component.GameObjectsMap.NameLabel, '', info.Name)
  self:Draw()
end

function Fort:SetFortServerInfo() self:Draw() end

function Fort:Draw()
  self.component.GameObjectsMap.Icon:Get('Picture').Texture = fort_picture(self.id)
end
