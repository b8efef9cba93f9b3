-- Who was away for long is welcomed once.
function LobbyMap_OpenPanel(intent)
  local comeback = NGlobal.MGame.PlayerReturnPackage
  if not comeback.isPopUpUserReturn then return end
  comeback.isPopUpUserReturn = false
  NContainerLobby.Instance:ReplaceView('UILuaOldPlayerBack')
end

function WishingBoxStateRequest() end

function ShowHeroRibbonBtnTime() end
