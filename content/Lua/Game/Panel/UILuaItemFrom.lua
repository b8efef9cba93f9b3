-- What an item is and where it can be had.
local From = class 'UILuaItemFrom'

function From:OpenPanel(intent)
  self.item = intent:Value('ItemId')
  self:RefreshPanel()
end

function From:RefreshPanel()
  local item = NGlobal.SysItemInfoList[self.item]
  self.component:Push('_itemName', item.Name)
  self.component:Push('_itemDesc', item.Description)
  self.component:Push('_itemId', self.item)
end
