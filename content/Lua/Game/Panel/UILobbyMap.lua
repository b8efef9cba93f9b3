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

-- The game calls this when the packs of another hero are there; the map hears of them by a key.
function ShowHeroRibbonBtnTime() end
