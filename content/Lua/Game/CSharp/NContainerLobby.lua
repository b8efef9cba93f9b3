-- The lobby asks its scripts at these moments.

function NContainerLobbyAwake() end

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
