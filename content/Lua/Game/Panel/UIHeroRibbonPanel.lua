-- Packs around one hero, who stays for some days.
local HeroPacks = class 'UIHeroRibbonPanel'

local PACKS, GIFTS = 3, 3

local function package() return NGlobal.MGame.RibbonPackage end

function HeroPacks:OnStart()
  local nodes = self.component.GameObjectsMap
  self.ask = function() self:Reload() end
  tap(nodes.look, function() if self.hero then OpenRibbonPreviewPanel(self.hero) end end)
  for i = 0, PACKS - 1 do
    tap(nodes['pack' .. i]:Child 'buy', function() self:Buy(package().HeroItemList[i]) end)
  end
end

function HeroPacks:OpenPanel() self:Reload() end

function HeroPacks:RefreshPanel() self:Show() end

function HeroPacks:ClosePanel() show_hero(self, 0) end

function HeroPacks:Reload() NToLuaInterface.RequestHeroRibbonPackagPush(function() self:Show() end) end

function HeroPacks:Buy(pack)
  NGlobal.MGame.ProductPackage:Buy3(pack.ProductId, function() self:Reload() end, nil)
end

function HeroPacks:Show()
  local nodes, packs = self.component.GameObjectsMap, package().HeroItemList
  self.hero = tonumber(package().HeroRes)
  if not self.hero then
    tip 'supper_error_null_id'
    leave 'UIHeroRibbonPanel'
    return
  end

  show_hero(self, self.hero)
  say(nodes.name, '', hero_name(self.hero))
  say(nodes.words, '', text(package().DescriptionKey))
  for i = 0, PACKS - 1 do
    nodes['pack' .. i]:SetActive(i < packs.Count)
    if i < packs.Count then self:Draw(nodes['pack' .. i], packs[i]) end
  end

  each_second(self, function()
    say(nodes.left, '', time_left(package().HeroEndTime))
    if package().HeroEndTime <= NGlobal.MGame:ServerTime() then look_again(self.ask) end
  end)
end

function HeroPacks:Draw(row, pack)
  local rewards, left = package():GetHeroPackageRewards(pack.Id), pack.CanBuyCount - pack.BoughtCount
  say(row, 'name', text(pack.PackageTitleName))
  say(row, 'flag/worth', text('pack_worth', pack.SuperValuePercent))
  say(row, 'buy/price', NDataProductPackage.GetFormatPriceByProductId(pack.ProductId))
  say(row, 'count', text('pack_left', left))
  show_awards(function(i) return row:Child('gift' .. i) end, rewards, GIFTS)
  row:Child 'buy':Get 'Button'.IsEnabled = left > 0
end
