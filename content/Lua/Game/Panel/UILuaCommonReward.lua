-- Shows what the player has just got, or is about to take.
local Reward = class 'UILuaCommonReward'

local MOST, ROW, STEP_X, STEP_Y, TOP = 10, 5, 108, 140, 84

function Reward:OnStart()
  NLuaToEngine.AddUiButtonClickEventHandler(self.component.GameObjectsMap.closeButton, function()
    local callback = self.callback
    self.callback = nil
    if callback then callback() end
  end)
end

function Reward:OpenPanel(intent)
  self.callback = intent:Value('_commonRewardCallback')
  self:Fill(intent:Value('_commonRewardValue'))
end

function Reward:Fill(rewards)
  local count = math.min(rewards.Count, MOST)
  for i = 0, MOST - 1 do
    local slot = self.component.GameObjectsMap['reward' .. i]
    slot:SetActive(i < count)
    if i < count then
      self:Place(slot, i, count)
      slot:Child('name'):Get('Label').Text = show_award(slot:Child('award'), rewards[i])
    end
  end
end

-- Full rows begin on the left; what is left over stands in the middle.
function Reward:Place(slot, i, count)
  local row = math.floor(i / ROW)
  local in_row = math.min(ROW, count - row * ROW)
  local y = count > ROW and TOP - row * STEP_Y or TOP - STEP_Y / 2
  slot.LocalPosition = Vector3.New((i % ROW - (in_row - 1) / 2) * STEP_X, y, 0)
end
