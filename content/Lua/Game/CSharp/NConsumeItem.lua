-- What using a thing of the bag asks of the scripts.

-- Whether it can be used now.
function CheckCanConsumeItem(id)
  return alive(NGlobal.SysItemInfoList:get_Item(id))
end

-- It has been used.
function UseConsumeItem(id) end
