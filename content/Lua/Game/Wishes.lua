-- The player's own wish, which the lobby and the page of wishes ask for.

-- A wish can be made, or its box opened.
function wish_waits(wish) return (wish.openBoxTimes or 0) == 0 end

-- Nobody should open a box at once because of a red point: it comes back when somebody has wished along.
function wish_calls(wish) return wish_waits(wish) and (wish.wishType == nil or (wish.wishNum or 0) > 0) end

-- Asks for the player's own wish. The lobby has a red point for as long as it calls.
function own_wish(done)
  request('WishInfo', { userId = { NGlobal.MGame.playerInfo.UserId } }, function(reply)
    local wish = reply.wishInfos[1] or {}
    NGlobal.MGame.wishBoxState = wish_calls(wish)
    NForestRoot.Broadcast '_eventPoint'
    done(wish)
  end)
end

function WishingBoxStateRequest()
  if is_open 'WishingBox' then look(function() own_wish(function() end) end) end
end
