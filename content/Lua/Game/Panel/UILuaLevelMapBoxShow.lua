-- Shows what a chest on the campaign's map holds, before the player may open it.
LoadClass 'Game.Panel.UILuaCommonReward'
local Box = class('UILuaLevelMapBoxShow', Classes.UILuaCommonReward)

function Box:OpenPanel(intent)
  self.callback = function() NViewContainerBase.Instance:BackView() end
  self:Fill(intent:Value('_pvebox'))
end
