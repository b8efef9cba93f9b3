-- Shows what a chest holds, before the player may open it. A chest on the campaign's map names the level that opens it.
LoadClass 'Game.Panel.UILuaCommonReward'
local Box = class('UILuaLevelMapBoxShow', Classes.UILuaCommonReward)

function Box:OpenPanel(intent)
  self.callback = back
  local id = intent:Value('_pveboxLevelID')
  local level = id and NGlobal.MapInfoList[id]
  say(self.component.GameObjectsMap.title, '', level and text('box_level', level.chapter, level.level) or text('box_title'))
  self:Fill(intent:Value('_pvebox'))
end
