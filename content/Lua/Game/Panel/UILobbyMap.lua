function LobbyMap_OpenPanel(intent)
  ShowGuildPoint()
  if is_open 'Ribbon' then RequestLimitRibbonPackage(0, 0) end
  look(function()
    if NGlobal.MGame.SkinoperActivityPackage.isMonthOperActivity then NToLuaInterface.RequestMonthActivityPoint() end
    if is_open 'HeroRibbon' and NGlobal.MGame.RibbonPackage.HeroEndTime <= NGlobal.MGame:ServerTime() then
      NToLuaInterface.RequestHeroRibbonPackagPush(function() end)
    end
  end)
end

-- A wish can be made, or its box opened.
function wish_waits(wish) return (wish.openBoxTimes or 0) == 0 end

-- Nobody should open a box at once because of a red point: it comes back when somebody has wished along.
function wish_calls(wish) return wish_waits(wish) and (wish.wishType == nil or (wish.wishNum or 0) > 0) end

-- Asks for the player's own wish. The lobby has a red point for as long as it calls.
function own_wish(done)
  request('WishInfo', { userId = { NGlobal.MGame.playerInfo.UserId } }, function(reply)
    local wish = reply.wishInfos[1]
    NGlobal.MGame.wishBoxState = wish_calls(wish)
    NForestRoot.Broadcast '_eventPoint'
    done(wish)
  end)
end

function WishingBoxStateRequest()
  if is_open 'WishingBox' then look(function() own_wish(function() end) end) end
end

-- The game calls this when the packs of another hero are there; the map hears of them by a key.
function ShowHeroRibbonBtnTime() end
