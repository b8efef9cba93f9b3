-- Packs that are sold to this player for a while, one a page.
local Packs = class 'UIRibbonPanel'

local GIFTS, STEP = 4, 110

local function package() return NGlobal.MGame.RibbonPackage end

function Packs:OnStart()
  local nodes = self.component.GameObjectsMap
  self.ask = function() self:Reload() end
  tap(nodes.before, function() self:Turn(-1) end)
  tap(nodes.after, function() self:Turn(1) end)
  tap(nodes.buy, function()
    NGlobal.MGame.ProductPackage:Buy3(package():GetProductId(package().CurTypeIndex), function() self:Reload() end, nil)
  end)
  tap(nodes.give, function()
    local friends = NIntent.Create()
    friends:Push('_pack', package():GetProductId(package().CurTypeIndex))
    NContainerLobby.Instance:ReplaceView('UILuaGiveAndAskForGiftPanel', friends)
  end)
end

function Packs:OpenPanel()
  package().IsFirstPackage = false
  NForestRoot.Broadcast '_eventPoint'
  self:Show()
  -- A hero who offered to stay may have come another way.
  self:Reload()
end

-- A friend may have got one.
function Packs:RefreshPanel() self:Reload() end

-- What was bought or is over isn't there any more.
function Packs:Reload()
  NToLuaInterface.RequestPackagePush(1, function()
    NToLuaInterface.RequestLimitPackage(0, 0, function()
      NForestRoot.Broadcast '_eventPoint'
      self:Show()
    end)
  end)
end

function Packs:Turn(pages)
  package().CurTypeIndex = (package().CurTypeIndex + pages) % package().MaxPage
  self:Show()
end

function Packs:Show()
  local page, nodes = package().CurTypeIndex, self.component.GameObjectsMap
  if package().MaxPage == 0 then
    leave 'UIRibbonPanel'
    return
  end

  say(nodes.name, '', text(package():GetTitleKey(page)))
  say(nodes.words, '', text(package():GetDesKey(page)))
  local worth = package():GetSuperValuePercent(page)
  nodes.flag:SetActive(worth > 0)
  say(nodes.worth, '', text('pack_worth', worth))
  say(nodes.price, '', NDataProductPackage.GetFormatPriceByProductId(package():GetProductId(page)))
  nodes.icon:Get 'Sprite'.SpriteName = package():GetRes(page)
  nodes.before:SetActive(package().MaxPage > 1)
  nodes.after:SetActive(package().MaxPage > 1)
  local rewards = package():GetRewardList(page)
  local last = math.min(rewards.Count, GIFTS) - 1
  for i = 0, GIFTS - 1 do
    local slot = nodes['gift' .. i]
    slot:SetActive(i <= last)
    slot.LocalPosition = Vector3.New((i - last / 2) * STEP, slot.LocalPosition.Y, 0)
    if i < rewards.Count then say(slot, 'name', show_award(slot:Child 'award', rewards[i])) end
  end

  each_second(self, function()
    local ends = package():GetCurEndTime(page)
    say(nodes.left, '', time_left(ends))
    -- Once the last pack is sold there is no end any more, while its reward still covers the panel.
    if ends > 0 and ends <= NGlobal.MGame:ServerTime() then look_again(self.ask) end
  end)
end
