-- Short advice on where to find what a company runs out of.
local Advice = class 'UILuaRecommendTask'

local function to(panel) return function() NContainerLobby.Instance:ReplaceView(panel) end end

-- By the type of an entry.
local ways = {
  function() GotoAnyCardLevelUp() end,
  function() Goto_TaskReachLevel() end,
  function() NContainerLobby.Instance:OverLayerView 'UIRMBChangeGold' end,
  function() OpenTrials() end,
  to 'UILuaFriendsPanel',
  function() NContainerLobby.Instance:TapView 'UIMession' end,
  to 'UIAllActivityPanel',
  function() OpenWheels() end,
  function() OpenShopPanel(1) end,
}

local function book() return NGlobal.DataRecommendTaskList end

function Advice:OnStart()
  for i, main in each(book():GetMainList()) do
    local tab = self.component.GameObjectsMap['tab' .. i]
    tab:Get 'NUIWidgetTab'.m_Label.Text = text(main.Title)
    tap(tab, function() self:Show(i) end)
  end
end

function Advice:OpenPanel() self:Show(0) end

function Advice:Show(chosen)
  local nodes = self.component.GameObjectsMap
  for i, main in each(book():GetMainList()) do
    nodes['tab' .. i]:Get 'NUIWidgetTab'.State = i == chosen
    if i == chosen then
      fill(nodes.row, all(book():GetSubList(main.ID)), { y = 122 }, function(row, entry)
        row:Child 'icon':Get 'Sprite'.SpriteName = entry.IconName
        say(row, 'name', text(entry.Title))
        say(row, 'words', text(entry.Content))
        tap(row:Child 'go', ways[entry.Type])
      end)
    end
  end
end
