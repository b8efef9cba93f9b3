local Worship = class 'UIGuildWorshipExp'

local function package() return guild().GuildBufferPackage end

function Worship:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.give, function()
    local ids, counts = IntList.New(), IntList.New()
    for item, count in pairs(self.chosen) do
      ids:Add(item)
      counts:Add(count)
    end
    if ids.Count == 0 then tip('guild_choose_something')
    elseif package():GetDonateBuffExp() >= package().MaxDonateBuffExp then tip('ErrorCode_378')
    else package():RequestGuildDonateBuff(ids, counts, self:Thanks()) end
  end)
  tap(nodes.quick, function()
    if NGlobal.MGame.playerInfo.Rmb < package():GetQuickDonateRMB() then NContainerLobby.Instance:TipTopUp()
    else package():RequestGuildQuickDonateBuff(self:Thanks()) end
  end)
end

-- What the game hands over is only the first thing of each chest.
function Worship:Thanks()
  local before = package():GetDonateBuffExp()
  return function()
    self:OpenPanel()
    local gifts = gifts_since(before)
    if gifts.Count == 0 then tip('guild_thanks') else show_rewards(gifts) end
  end
end

function Worship:OpenPanel()
  local nodes, things = self.component.GameObjectsMap, {}
  self.chosen = {}
  for _, item in each(NGlobal.SysItemInfoList.ElementList) do
    local count = item.GuildBuffAdd > 0 and NGlobal.MGame.StuffInfoPackage:ItemCount(item.ID) or 0
    if count > 0 then things[#things + 1] = { item = item, count = count } end
  end
  nodes.none:SetActive(#things == 0)
  fill(nodes.item, things, { x = 97, y = 128, columns = 5 }, function(row, thing)
    row:Child('stuff'):Get('NUIWidgetStuff'):SetItem(thing.item.ID, false)
    tap(row:Child('stuff'), function() self:Choose(row, thing, 1) end)
    tap(row:Child('less'), function() self:Choose(row, thing, -1) end)
    self:Choose(row, thing, 0)
  end)

  guild_chests(nodes.chests)
  local last = package():GetLastDonateLog()
  say(nodes.log, '', alive(last) and text('guild_offered', last.NickName, last.Step) or '')
  local all_reached = package():IsDonateBufferAccomplish(3)
  nodes.quick:SetActive(not all_reached)
  if not all_reached then say(nodes.price, '', package():GetQuickDonateRMB()) end
  self:Count()
end

function Worship:Choose(row, thing, more)
  local id = thing.item.ID
  local count = math.max(0, math.min(thing.count, (self.chosen[id] or 0) + more))
  self.chosen[id] = count > 0 and count or nil
  row:Child('chosen'):SetActive(count > 0)
  row:Child('less'):SetActive(count > 0)
  say(row, 'stuff/m_pCount', count > 0 and count .. ' / ' .. thing.count or thing.count)
  if more ~= 0 then self:Count() end
end

function Worship:Count()
  local nodes, gain, now, most = self.component.GameObjectsMap, 0, package():GetDonateBuffExp(), package().MaxDonateBuffExp
  for id, count in pairs(self.chosen) do gain = gain + count * NGlobal.SysItemInfoList[id].GuildBuffAdd end
  say(nodes.now, '', now .. ' / ' .. most)
  say(nodes.gain, '', gain > 0 and '+' .. gain or '')
  nodes.bar:Get('Bar').Value = math.min(1, now / most)
  nodes.coming:Get('Bar').Value = math.min(1, (now + gain) / most)
end
