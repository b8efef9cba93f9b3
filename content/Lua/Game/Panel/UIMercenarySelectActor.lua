-- Which hero the player lends to the guild.
local Choice = class 'UIMercenarySelectActor'

function Choice:OpenPanel()
  local away, heroes = {}, {}
  for _, lent in each(guild().MyMercenary) do away[lent.OwnedCardId] = true end
  for _, hero in each(NGlobal.HeroInfoList.ElementList) do
    local card = NGlobal.MGame.CardInfoPackage:GetOwnedCardInfo(hero.ID)
    if alive(card) and not away[card.Id] then heroes[#heroes + 1] = card end
  end
  fill(self.component.GameObjectsMap.hero, heroes, { x = 120, y = 124, columns = 4 }, function(icon, card)
    icon:Get('NActorIcon'):SetActorInfo(card)
    tap(icon, function() NToLuaInterface.RequestSendMercenary(card.Id, back) end)
  end)
end
