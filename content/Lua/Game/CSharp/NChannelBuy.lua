-- Purchases for money: whether one may begin, at the server's time and that of the last one, and what follows.

-- Seconds after a purchase in which no other can begin: whoever taps twice doesn't want to pay twice.
local PAUSE = 3

function ChannelBuyBefore(now, last, channel)
  -- Another server's clock may be behind.
  return math.abs(now - last) > PAUSE
end

function ChannelBuyAfter() end
