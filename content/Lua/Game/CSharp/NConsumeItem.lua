-- What using a thing of the bag asks of the scripts.

local FIRST_CHEST, LAST_CHEST = 30, 32

-- Whether it can be used now.
function CheckCanConsumeItem(id)
  return alive(NGlobal.SysItemInfoList[id])
end

-- It has been used. Chests are opened only now, since some let the player choose.
function UseConsumeItem(id)
  local use = NGlobal.SysItemInfoList[id].ConsumeType
  if use < FIRST_CHEST or use > LAST_CHEST then return end
  local data = NIntent.Create()
  data:Push('ItemId', id)
  NViewContainerBase.Instance:OverLayerView('UILuaChestPanel', data)
end
