-- The frames that the player can put around the face.
LoadClass 'Game.Panel.UILuaChangeIcon'
local Frames = class 'UIChangeIconBg'

local ROW, STEP, FIRST_X, FIRST_Y = 4, 126, -189, -64
local frames = { 'c2bgq10', 'c2bgq20', 'c2bgq21', 'c2bgq30', 'c2bgq31', 'c2bgq32', 'c2bgq40', 'c2bgq41', 'c2bgq42', 'c2bgq43', 'c2bgq50', 'c2bgq51' }

function Frames:OpenPanel()
  local game = NGlobal.MGame
  self.component:Push('_playerIcon', game.IconName)
  self.cells = self.cells or {}
  for i, frame in ipairs(frames) do
    local cell = self.cells[i] or self:Make(i, frame)
    NLuaToEngine.FindGameObject('chosen', cell):SetActive(frame == game.IconKuang)
  end
end

function Frames:Make(i, frame)
  local cell = NLuaToEngine.CloneGameObject(self.component.GameObjectsMap.frame)
  cell.Name = 'frame' .. i
  cell:SetActive(true)
  cell.LocalPosition = Vector3.New(FIRST_X + (i - 1) % ROW * STEP, FIRST_Y - math.floor((i - 1) / ROW) * STEP, 0)
  NLuaToEngine.FindGameObject('iconKuang', cell):Get('Sprite').SpriteName = frame
  tap(cell, function() ProtocolUpdateIconName(NGlobal.MGame.IconName, frame, true) end)
  self.cells[i] = cell
  return cell
end
