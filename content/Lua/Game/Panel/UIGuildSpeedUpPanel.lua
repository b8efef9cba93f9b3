local Speed = class 'UIGuildSpeedUpPanel'

-- Whoever has arrived, with or without help, has nothing to hurry for.
local function done() leave 'UIGuildSpeedUpPanel' end

function Speed:OnStart()
  self.component:RegisterEvent('_guildbBattlePlayerInpoint', function(position)
    local who = position.UserInfo
    if who.UserId == NGlobal.MGame.UserID and who.ZoneId == NDataGamePackage.ZoneID then done() end
  end)
end

function Speed:OpenPanel()
  fill(self.component.GameObjectsMap.item, speed_items(), { y = 122 }, function(row, item)
    local count = NGlobal.MGame.StuffInfoPackage:ItemCount(item.ID)
    row:Child('thing'):Get('NCommonObject'):StuffObject(item.ID, count)
    say(row, 'name', item.Name)
    say(row, 'what', item.Description)
    row:Child('apply'):Get('Button').NormalSprite = count > 0 and 'btn_primary' or 'btn_off'
    tap(row:Child('apply'), function()
      if count == 0 then tip('ErrorCode_1144')
      else players():RequestGuildBattleUseSpeedUpItem(item.ID, done) end
    end)
  end)
end
