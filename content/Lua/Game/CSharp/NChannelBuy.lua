-- Purchases for money: whether one may begin, at the server's time and that of the last one, and what follows.

function ChannelBuyBefore(now, last, channel)
  return now > last
end

function ChannelBuyAfter() end
