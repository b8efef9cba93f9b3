local HERO_PACKS = 49

function LobbyMap_OpenPanel(intent)
  ShowGuildPoint()
  if NGlobal.MGame.SkinoperActivityPackage.isMonthOperActivity then NToLuaInterface.RequestMonthActivityPoint() end
  if NGlobal.FunctionList:IsOpenByFunctionType(HERO_PACKS) and NGlobal.MGame.RibbonPackage.HeroEndTime <= NGlobal.MGame:ServerTime() then
    NToLuaInterface.RequestHeroRibbonPackagPush(function() end)
  end

  -- Who was away for long is welcomed once.
  local comeback = NGlobal.MGame.PlayerReturnPackage
  if not comeback.isPopUpUserReturn then return end
  comeback.isPopUpUserReturn = false
  NContainerLobby.Instance:ReplaceView('UILuaOldPlayerBack')
end

function WishingBoxStateRequest() end

-- The packs of another hero are there.
function ShowHeroRibbonBtnTime() NForestRoot.Broadcast '_eventPoint' end
