function LobbyMap_OpenPanel(intent)
  ShowGuildPoint()
  if NGlobal.MGame.SkinoperActivityPackage.isMonthOperActivity then NToLuaInterface.RequestMonthActivityPoint() end
  if is_open 'Ribbon' then RequestLimitRibbonPackage(0, 0) end
  if is_open 'HeroRibbon' and NGlobal.MGame.RibbonPackage.HeroEndTime <= NGlobal.MGame:ServerTime() then
    NToLuaInterface.RequestHeroRibbonPackagPush(function() end)
  end
end

-- A wish can be made, or its box opened.
function wish_waits(wish) return (wish.openBoxTimes or 0) == 0 end

-- Asks for the player's own wish. The lobby has a red point for as long as it waits.
function own_wish(done)
  request('WishInfo', { userId = { NGlobal.MGame.playerInfo.UserId } }, function(reply)
    local wish = reply.wishInfos[1]
    NGlobal.MGame.wishBoxState = wish_waits(wish)
    NForestRoot.Broadcast '_eventPoint'
    done(wish)
  end)
end

function WishingBoxStateRequest()
  if is_open 'WishingBox' then own_wish(function() end) end
end

-- The game calls this when the packs of another hero are there; the map hears of them by a key.
function ShowHeroRibbonBtnTime() end
