-- Buying what a thing still needs.

function Panel_QuickItemClick(item)
  local missing = NGlobal.MGame.CardInfoPackage:CanQuickBuyItem(item)
  if missing.Count == 0 then return end
  local price, names = 0, {}
  for i, part in each(missing[0]) do
    local info = NGlobal.SysItemInfoList[part]
    price = price + info.RMBValue * missing[1][i]
    names[#names + 1] = missing[1][i] .. ' x ' .. info.Name
  end
  ask(text('compose_buy_ask', listed(names), price), function()
    if NGlobal.MGame.playerInfo.Rmb < price then return NContainerLobby.Instance:TipTopUp() end
    NToLuaInterface.RequestQuickBuyItem(item, function() NForestRoot.Broadcast('_stuffUpdate') end)
  end)
end
