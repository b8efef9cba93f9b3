-- The page of an event at which things are sold for less.
local Offers = class 'EventOffers'

-- What can't be paid leads to where it can be had.
local function buy(offer)
  if offer.vip > NGlobal.MGame.Vip.VipLevel then
    tip('event_for_vip', offer.vip)
  elseif GetRewardItemCurrentCount(offer.price) >= offer.price.AwardCount then
    offer.run()
  elseif offer.price.AwardType == GOLD then
    NContainerLobby.Instance:GoldLack()
  else
    NContainerLobby.Instance:TipTopUp()
  end
end

function Offers:Show(event)
  fill(self.component.GameObjectsMap.offer, event.rows, { x = 194, y = 166, columns = 3 }, function(row, offer)
    local open = not offer.opens and offer.left > 0
    show_award(row:Child 'award', offer.gift)
    local less = offer.price.AwardCount < offer.before.AwardCount
    row:Child 'old':SetActive(less)
    row:Child 'flag':SetActive(less)
    say(row, 'old/word', offer.before.AwardCount)
    say(row, 'pay/price', offer.price.AwardCount)
    row:Child 'pay/coin':Get 'Sprite'.SpriteName = offer.price.AwardType == RMB and 'cur_diamond' or 'cur_gold'
    say(row, 'flag/less', '-' .. math.floor(100 - 100 * offer.price.AwardCount / offer.before.AwardCount) .. '%')
    say(row, 'left', text('event_left', offer.left))
    row:Child 'sold':SetActive(offer.left == 0)
    row:Child 'later':SetActive(offer.opens ~= nil)
    if offer.opens then say(row, 'later/word', text('event_opens_in', offer.opens)) end
    tap(row:Child 'pay', function() if open then buy(offer) end end)
  end)
end
