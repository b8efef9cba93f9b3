-- A gift each day for VIPs, richer with each level.
local Welfare = class 'UILuaVipWelfare'

local GIFTS = 4

local function game() return NGlobal.MGame end

-- Most have come from the purchases.
local function to_purchases()
  if NContainerLobby.Instance:IsRunView 'UILuaVIPPanel' then back() else OpenVipPanel() end
end

function Welfare:OnStart()
  tap(self.component.GameObjectsMap.pass, to_purchases)
  tap(self.component.GameObjectsMap.take, function()
    if game().Vip.VipLevel == 0 then
      to_purchases()
    else
      NToLuaInterface.ReqeustGetVipDailyAward(function() NForestRoot.Broadcast '_eventPoint' end)
    end
  end)
end

function Welfare:OpenPanel()
  local nodes, own = self.component.GameObjectsMap, game().Vip.VipLevel
  local taken, rows = game().RewardVipDaily == own, {}
  while alive(NGlobal.SysVipAwardList:GetVipAwards(#rows + 1)) do rows[#rows + 1] = #rows + 1 end
  fill(nodes.row, rows, { y = 83 }, function(row, level)
    row:Child 'own':SetActive(level == own)
    row:Child 'taken':SetActive(level == own and taken)
    say(row, 'badge/level', level)
    show_awards(function(i) return row:Child('gift' .. i) end, NGlobal.SysVipAwardList:GetVipAwards(level), GIFTS)
  end)
  nodes.pass:SetActive(game().ProductPackage:IsCanBuyMonthlyTime())
  nodes.take:Get 'Button'.IsEnabled = own == 0 or not taken
  say(nodes.word, '', text(own == 0 and 'vip_gift_join' or taken and '251' or 'task_take'))
end

Welfare.RefreshPanel = Welfare.OpenPanel
