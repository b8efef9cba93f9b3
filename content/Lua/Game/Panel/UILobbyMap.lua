local PACKS, HERO_PACKS = 47, 49

function LobbyMap_OpenPanel(intent)
  ShowGuildPoint()
  if NGlobal.MGame.SkinoperActivityPackage.isMonthOperActivity then NToLuaInterface.RequestMonthActivityPoint() end
  if is_open(PACKS) then RequestLimitRibbonPackage(0, 0) end
  if is_open(HERO_PACKS) and NGlobal.MGame.RibbonPackage.HeroEndTime <= NGlobal.MGame:ServerTime() then
    NToLuaInterface.RequestHeroRibbonPackagPush(function() end)
  end

  -- Who was away for long is welcomed once.
  local comeback = NGlobal.MGame.PlayerReturnPackage
  if not comeback.isPopUpUserReturn then return end
  comeback.isPopUpUserReturn = false
  NContainerLobby.Instance:ReplaceView('UILuaOldPlayerBack')
end

local WISHING_BOX = 61

-- A wish can be made, or its box opened.
function wish_waits(wish) return (wish.openBoxTimes or 0) == 0 end

function WishingBoxStateRequest()
  if not is_open(WISHING_BOX) then return end
  request('WishInfo', { userId = { NGlobal.MGame.playerInfo.UserId } }, function(reply)
    NGlobal.MGame.wishBoxState = wish_waits(reply.wishInfos[1])
    NForestRoot.Broadcast '_eventPoint'
  end)
end

-- The packs of another hero are there.
function ShowHeroRibbonBtnTime() NForestRoot.Broadcast '_eventPoint' end
