-- What using a thing of the bag asks of the scripts.

local CHANGES_SHOP, FIRST_CHEST, LAST_CHEST = 11, 30, 32

-- Whether it can be used now. What changes a shop is used there, where the player sees which things go.
function CheckCanConsumeItem(id)
  local item = NGlobal.SysItemInfoList[id]
  if not alive(item) then return false end
  if item.ConsumeType ~= CHANGES_SHOP then return true end
  OpenShopPanel(item.ConsumeValue)
  return false
end

-- It has been used. Chests are opened only now, since some let the player choose.
function UseConsumeItem(id)
  local use = NGlobal.SysItemInfoList[id].ConsumeType
  if use < FIRST_CHEST or use > LAST_CHEST then return end
  local data = NIntent.Create()
  data:Push('ItemId', id)
  NViewContainerBase.Instance:OverLayerView('UILuaChestPanel', data)
end
