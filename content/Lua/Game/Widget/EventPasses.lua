-- The page of the passes. What a pass pays lies among the day's tasks.
local Passes = class 'EventPasses'

local MONTH, LIFE = 2, 3

local function products() return NGlobal.MGame.ProductPackage end

function Passes:OnStart()
  for i, kind in ipairs { MONTH, LIFE } do
    local pass = self.component.GameObjectsMap['pass' .. i - 1]
    tap(pass:Child 'buy/button', function() products():Buy3(NDataProductPackage.GetWeekProductIdByType(kind), reload_events, nil) end)
    tap(pass:Child 'own/tasks', function() NContainerLobby.Instance:TapView 'UIMession' end)
  end
end

function Passes:Show()
  local nodes = self.component.GameObjectsMap
  local function draw(pass, diamonds, owned)
    say(pass, 'daily', text('pass_daily', diamonds))
    pass:Child 'buy':SetActive(not owned)
    pass:Child 'own':SetActive(owned)
  end
  draw(nodes.pass0, products().MonthCardDailyRewardDiamond, products():MonthlyCardEffect())
  draw(nodes.pass1, products().LiftCardDailyRewardDiamond, products():HasBoughtLifeCard())
end
