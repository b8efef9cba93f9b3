function LobbyMap_OpenPanel(intent) end

function WishingBoxStateRequest() end

function ShowHeroRibbonBtnTime() end
