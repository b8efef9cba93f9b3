local Helpers = class 'UIGuildMercenary'

local ALL = 1

local HOUR = 60 * 60

local function most() return NGlobal.SysConfig:GetIntConfigValue('guild_mercenary_count') end

local function wage() return NGlobal.SysConfig:GetIntConfigValue('guild_mercenary_gold') end

-- The hours for which a hero who is away earns it.
local function paid_hours() return NGlobal.SysConfig:GetIntConfigValue('guild_mercenary_hours') end

local function hours_away(lent) return math.max(0, math.floor((NGlobal.MGame:ServerTime() - lent.SendTime) / HOUR)) end

-- All that the hero would bring home now: the gold of the hires, and that of each hour.
local function earned(lent) return lent.EmployGold + wage() * math.min(hours_away(lent), paid_hours()) end

function Helpers:OnStart()
  tap(self.component.GameObjectsMap.lend, function()
    if guild():MyMercenaryCount() >= most() then tip('ErrorCode_368', most())
    else NViewContainerBase.Instance:OverLayerView('UIMercenarySelectActor') end
  end)
end

function Helpers:OpenPanel()
  keep_looking(self, function()
    NToLuaInterface.RequestMyMercenary(function()
      NToLuaInterface.RequestAllMercenaryInfo(ALL, function(others) self:Show(others) end)
    end)
  end)
end

Helpers.RefreshPanel = Helpers.OpenPanel

local function state_of(row)
  if row.lent then
    local is_done = hours_away(row.lent) >= paid_hours()
    return text(is_done and 'guild_lent_done' or 'guild_lent', ago(row.lent.SendTime), earned(row.lent))
  end
  return text('guild_helper_of', row.other.OwnerName, row.other.PayGold)
end

function Helpers:Show(others)
  local nodes, rows = self.component.GameObjectsMap, {}
  for _, lent in each(guild().MyMercenary) do rows[#rows + 1] = { card = NGlobal.MGame.CardInfoPackage:GetOwnedCardInfoById(lent.OwnedCardId), lent = lent } end
  for _, other in each(others) do rows[#rows + 1] = { card = other.OwnedCardInfo, other = other } end
  say(nodes.count, '', text('guild_helpers_rule', most(), wage(), paid_hours()))
  nodes.none:SetActive(#rows == 0)
  if has_changed(self, rows, function(row) return row.card.Id .. ' ' .. tostring(row.lent ~= nil) end) then
    fill(nodes.helper, rows, { y = 108 }, function(row, data) self:Draw(row, data) end)
  end
  each_row(nodes.helper, rows, function(row, data) say(row, 'state', state_of(data)) end)
end

function Helpers:Draw(row, data)
  row:Child('hero'):Get('NActorIcon'):SetActorInfo(data.card)
  say(row, 'name', hero_name(data.card.ActorId))
  row:Child('back'):SetActive(data.lent ~= nil)
  tap(row:Child('back'), function()
    NToLuaInterface.RequestBackMercenary(data.card.Id, function(hires, time)
      tip('guild_came_back', hires + time)
      self:OpenPanel()
    end)
  end)
end
