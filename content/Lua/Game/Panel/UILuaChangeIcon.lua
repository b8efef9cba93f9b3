-- The faces that the player can have: those of the heroes in the company.
local Faces = class 'UILuaChangeIcon'

local ROW, STEP, FIRST_X, FIRST_Y = 4, 122, -183, -60

function Faces:OpenPanel()
  self.cells = self.cells or {}
  local count = 0
  for _, hero in each(NGlobal.HeroInfoList.ElementList) do
    if NGlobal.MGame.CardInfoPackage:IsOwnedCard(hero.ID) then
      self:Show(hero, count)
      count = count + 1
    end
  end
end

function Faces:Show(hero, place)
  local cell = self.cells[hero.ID]
  if not cell then
    cell = NLuaToEngine.CloneGameObject(self.component.GameObjectsMap.face)
    cell.Name = 'face' .. hero.ID
    cell:SetActive(true)
    cell:Get('NChangeIconItem'):LoadIcon(hero.UIIcon)
    self.cells[hero.ID] = cell
  end
  cell.LocalPosition = Vector3.New(FIRST_X + place % ROW * STEP, FIRST_Y - math.floor(place / ROW) * STEP, 0)
  NLuaToEngine.FindGameObject('chosen', cell):SetActive(hero.UIIcon == NGlobal.MGame.IconName)
end

-- A face was chosen, or the frame around it.
function ProtocolUpdateIconName(icon, frame, back)
  request('UpdateUserIcon', { icon = icon, iconKuang = frame }, function(reply)
    if not reply.result then return end
    local game = NGlobal.MGame
    game.IconName, game.IconKuang = icon, frame
    NGlobal.MBehavior:PlayInfo()
    if back then NContainerLobby.Instance:BackView() end
  end)
end
