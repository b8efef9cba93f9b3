function LobbyMap_OpenPanel(intent)
  ShowGuildPoint()
  if is_open 'Ribbon' then RequestLimitRibbonPackage(0, 0) end
end

-- The game calls this when the packs of another hero are there; the map hears of them by a key.
function ShowHeroRibbonBtnTime() end
