-- What using a thing of the bag asks of the scripts.

local EXPERIENCE = 1

-- Heroes drink their potions on their own pages.
function CheckCanConsumeItem(id)
  local item = NGlobal.SysItemInfoList:get_Item(id)
  if not alive(item) or item.ConsumeType ~= EXPERIENCE then return true end
  NViewContainerBase.Instance:TapView('UICardPackage')
  NViewContainerBase.Instance:OpenCNFormatTips('bag_who_drinks')
  return false
end

-- It has been used.
function UseConsumeItem(id) end
