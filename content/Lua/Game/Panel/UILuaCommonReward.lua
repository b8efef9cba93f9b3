-- Shows what the player has just got, or is about to take.
local Reward = class 'UILuaCommonReward'

local ROW, STEP_X, STEP_Y = 5, 108, 140

-- More than two rows stand closer, so that the third shows its upper edge. Names need two lines between them.
local CLOSER = 130

-- Up to this many are shown larger. The sheet ends below what it shows, with the button on it.
local FEW, LARGER = 4, 1.22
local TOP, ONE_ROW, MORE_ROWS = 200, 370, 456

-- What comes out of a chest, by the kinds of ERewardTip: Box, GetChapterReward, Chest_Optional and Chest_Random.
local CHESTS = { [1] = true, [9] = true, [10] = true, [11] = true }

function Reward:OnStart()
  tap(self.component.GameObjectsMap.closeButton, function() self:Take() end)
end

function Reward:Take()
  local callback = self.callback
  self.callback = nil
  if callback then callback() end
end

-- What was gained reaches the player however the panel is left. A chest opens first.
function Reward:KeyBack()
  if self.component.GameObjectsMap.closeButton.ActiveSelf then self:Take() end
  return true
end

-- A chest that another page covered doesn't open any further.
function Reward:RefreshPanel()
  local objects = self.component.GameObjectsMap
  if not objects.closeButton.ActiveSelf then objects.chest:SetActive(false) end
end

function Reward:OpenPanel(intent)
  self.callback = intent:Value('_commonRewardCallback')
  self:Fill(intent:Value('_commonRewardValue'))
  local sounds = NManagerSoundEffect.Instance
  if sounds then sounds:PlaySound 'getitem' end

  local from_chest = CHESTS[intent:Value('_commonRewardTip')] == true
  self.component.GameObjectsMap.chest:SetActive(from_chest)
  if from_chest then self.component:Push('_chest', intent:Value('_commonRewardBoxIndex')) end
end

-- A single row stands in the middle, and more than two scroll. What is left over for the last row stands in its middle.
function Reward:Fill(rewards)
  local item, list = self.component.GameObjectsMap.reward, all(rewards)
  local few = #list <= FEW
  local top = #list > ROW and 0 or 52
  local step = #list > 2 * ROW and CLOSER or STEP_Y
  fill(item, list, {}, function(slot, reward, i)
    local row = math.floor((i - 1) / ROW)
    local in_row = math.min(ROW, #list - row * ROW)
    local x = ((i - 1) % ROW - (in_row - 1) / 2) * STEP_X * (few and LARGER or 1)
    slot.LocalPosition = Vector3.New(x, item.LocalPosition.Y - row * step - top, 0)
    if few then slot.LocalScale = Vector3.New(LARGER, LARGER, 1) end
    slot:Child('shine'):SetActive(few)
    say(slot, 'name', show_award(slot:Child('award'), reward))
    slot:Child('vip'):SetActive(reward.RewardVip == 1)
  end)
  -- What is all in sight would only slip to the upper edge when it is tapped, and couldn't come down from where the last rewards were scrolled to.
  local scroll = item.Parent:Get 'ScrollView'
  scroll:StopSpring()
  scroll:MoveRelative(Vector3.New(0, -item.Parent.LocalPosition.Y, 0))
  scroll.Enabled = #list > 2 * ROW
  self:Fit(#list > ROW and MORE_ROWS or ONE_ROW)
end

function Reward:Fit(height)
  local objects = self.component.GameObjectsMap
  objects.bg:Get('Sprite').Height = height
  objects.bg.LocalPosition = Vector3.New(0, TOP - height / 2, 0)
  objects.closeButton.LocalPosition = Vector3.New(0, TOP - height + 56, 0)
end
