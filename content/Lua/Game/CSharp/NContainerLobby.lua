-- The lobby asks its scripts at these moments.

-- On these pages the header shows what things cost and bring, and the menu leads away.
function NContainerLobbyAwake()
  for _, page in ipairs { 'UICardInfo', 'UILottoGame', 'UILuaLobbyMailAndNotice', 'UIShop', 'UILuaTargetList' } do
    NContainerLobby.Instance:AddListPlayer(page)
    NContainerLobby.Instance:AddListMenu(page)
  end
  -- Below this one all stays as it is.
  NContainerLobby.Instance:AddListNoMove('UIStarUp')
end

function CheckBriefChat(top, guided) end

function RequestSenvenStar() end

function RequestRibbonPackage(kind) end

function SetShopMallSourceTypeAndSubType(source, detail) end

function OpenManagerPush(moment) end

-- What the device's back key does: "1" if it is dealt with here, then "1" if it does nothing at all.
function CanKeyBackPanel(waiting, asked, top)
  if waiting then return '1,1' end
  if asked then return '1,0' end
  return (top == 'PHomePage' or top == 'UILobbyMap') and '0,0' or '1,0'
end
