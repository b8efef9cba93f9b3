-- What is said before and after a level. A touch leads to the next line.
local Story = class 'UILuaStory'

local SIDE, HEIGHT = 204, -118
local LEFT = 0

local function state() return NGlobal.SysStoryLevelInfoList end

function Story:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.next, function() self:Say(state().DialogIndex + 1) end)
  tap(nodes.skip, function() self:Leave() end)
end

function Story:OpenPanel(intent)
  self.lines, self.read = intent:Value '_lines', intent:Value '_read'
  self:Say(0)
end

function Story:Say(index)
  if index >= self.lines.Count then return self:Leave() end
  state().DialogIndex = index
  local line, nodes = self.lines[index], self.component.GameObjectsMap
  nodes.face.LocalPosition = Vector3.New(line.Position == LEFT and -SIDE or SIDE, HEIGHT, 0)
  portrait(nodes.face:Child 'icon', line.Icon)
  say(nodes.face, 'name', text('1' .. line.Icon))
  say(nodes.words, '', text(line.StoryCN))
  self.node:Get('ClipPlayer'):Play 'Say'
end

function Story:KeyBack()
  self:Leave()
  return true
end

function Story:Leave()
  local read = self.read
  self.read = nil
  if read then read() end
end
