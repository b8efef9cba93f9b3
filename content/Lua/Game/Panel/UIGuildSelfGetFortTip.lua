local Taken = class 'UIGuildSelfGetFortTip'

function Taken:OpenPanel(data)
  local nodes, id = self.component.GameObjectsMap, self.component:ValueOfPanelDataObject('_tipFortId')
  nodes.view:Get('Picture').Texture = fort_picture(id, MINE)
  say(nodes.name, '', fort_table(id).Name)
  say(nodes.score, '', text('war_fort_bonus', fort_table(id).ScoreOccupy))
end
