-- The wishing well. The first wish of a day is free, each further one costs more.
local Well = class 'UILuaWishingWell'

local WISHES, NO_VIP = 3, -1

local function package() return NGlobal.MGame.WishingWellPackage end

function Well:OnStart()
  for i = 0, WISHES - 1 do
    tap(self.component.GameObjectsMap['wish' .. i]:Child 'wish', function() self:Wish(self.kinds[i + 1]) end)
  end
end

function Well:OpenPanel()
  self.kinds = all(NGlobal.SysConfig:GetIntArrayValue 'wishing_well_open_type')
  for i, kind in ipairs(self.kinds) do self:Draw(self.component.GameObjectsMap['wish' .. i - 1], kind) end
end

Well.RefreshPanel = Well.OpenPanel

-- What the next wish takes, or nil after the last one of the day.
local function next_wish(kind) return NGlobal.SysWishingWellList:GetCurrencyExchangeInfo(kind):GetOnceExchangeInfo(package():GetTodayExchangeCount(kind) + 1) end

function Well:Draw(node, kind)
  local wish, level, today = next_wish(kind), package():GetOneCurrencyTypeOpenLevel(kind), package():GetTodayExchangeCount(kind)
  local open = NGlobal.MGame.playerInfo.Level >= level
  local can = open and alive(wish) and wish.VipLimit ~= NO_VIP and wish.VipLimit <= NGlobal.MGame.Vip.VipLevel
  local free = can and wish.CostDiamon == 0
  node:Child 'card':Get 'Sprite'.SpriteName = open and 'card' or 'card_off'
  node:Child 'plate':SetActive(open)
  node:Child 'icon':Get 'Sprite'.SpriteName = GetCurrencySpriteByType(kind)
  node:Child 'lock':SetActive(not open)
  node:Child 'dot':SetActive(free)
  say(node, 'name', GetCurrencyNameByType(kind))
  say(node, 'today', open and (today == 0 and text 'well_first' or text('well_today', today)) or text('well_from', level))
  node:Child 'wish':Get 'Button'.NormalSprite = free and 'btn_positive' or can and 'btn_secondary' or 'btn_off'
  node:Child 'wish/price':SetActive(can and not free)
  say(node, 'wish/cost', can and not free and wish.CostDiamon or '')
  local word = free and 'well_free' or not open and 'well_closed' or not alive(wish) and 'well_over' or not can and 'well_vip'
  say(node, 'wish/word', word and text(word, alive(wish) and wish.VipLimit or 0) or '')
end

function Well:Wish(kind)
  -- The next wish costs more, so nobody makes it before the last has been answered.
  if self.falling then return end
  local wish, level = next_wish(kind), package():GetOneCurrencyTypeOpenLevel(kind)
  if NGlobal.MGame.playerInfo.Level < level then tip('well_from', level)
  elseif not alive(wish) or wish.VipLimit == NO_VIP then tip 'well_over'
  elseif wish.VipLimit > NGlobal.MGame.Vip.VipLevel then tip('event_for_vip', wish.VipLimit)
  elseif NGlobal.MGame.playerInfo.Rmb < wish.CostDiamon then NContainerLobby.Instance:TipTopUp()
  else
    NToLuaInterface.RequestUseWishingWell(kind, function(rewards)
      NGlobal.MBehavior:MintDayCount(1)
      self:Drop(rewards)
    end)
  end
end

-- The coin falls before the well answers.
function Well:Drop(rewards)
  local drop = self.component.GameObjectsMap.drop
  drop:SetActive(false)
  drop:SetActive(true)
  self.falling = true
  start(function()
    wait(0.4)
    self.falling = false
    show_rewards(rewards)
  end)
end
