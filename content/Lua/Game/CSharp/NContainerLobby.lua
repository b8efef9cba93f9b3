-- The lobby asks its scripts at these moments.

function NContainerLobbyAwake() end

function CheckBriefChat(top, guided) end

function RequestSenvenStar() end

local OFFER, LOOK = 1, 3

-- The packs that are sold for a while. They are shown to those who want to look; others see a new one by its red point.
function RequestRibbonPackage(kind)
  local function ask()
    NToLuaInterface.RequestPackagePush(kind, function()
      NForestRoot.Broadcast('_eventPoint', nil)
      if kind == LOOK and NGlobal.MGame.RibbonPackage:IsRibbonActive() then NContainerLobby.Instance:OverLayerView('UIRibbonPanel') end
    end)
  end
  if kind == LOOK then ask() else look(ask) end
end

-- The player is far enough for packs.
function RequestRefreshRibbonPackage() RequestRibbonPackage(OFFER) end

-- Whoever lacks a thing to wear is offered help for some hours. 0 only asks whether that offer still runs.
function RequestLimitRibbonPackage(kind, item)
  look(function() NToLuaInterface.RequestLimitPackage(kind, item, function() NForestRoot.Broadcast '_eventPoint' end) end)
end

-- A hero who has helped to win a level may be wanted for good. What else the level has opened comes back afterwards.
function RequestRibbonPackageByID(hero)
  if NGlobal.MGame.CardInfoPackage:IsOwnedCard(hero) then return end
  NToLuaInterface.RequestHeroPacketForActorId(hero, function(page)
    Given.UIRibbonPreviewPanel = { hero = hero, page = page }
    NContainerLobby.Instance:ReplaceView('UIRibbonPreviewPanel')
  end)
end

function SetShopMallSourceTypeAndSubType(source, detail) end

-- What the device's back key does: "1" if it is dealt with here, then "1" if it does nothing at all.
function CanKeyBackPanel(waiting, asked, top)
  if waiting then return '1,1' end
  if asked then return '1,0' end
  if top ~= 'PHomePage' and top ~= 'UILobbyMap' then return '1,0' end
  -- From the map of the remains the way leads to the lobby, not out of the game.
  local remains = NContainerRemains.Instance
  if not remains then return '0,0' end
  remains:ViewByNameSyn('UILuaRemainsPanel'):Leave()
  return '1,1'
end
