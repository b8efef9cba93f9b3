-- The game's rules that only scripts know. Their figures are in Text/config.bytes, where the server reads them too.

local function figure(key) return NGlobal.SysConfig:GetIntConfigValue(key) end

-- Lists of heroes ask for each of them, so what was read is kept until a download brings another configuration.
local config, lists

local function figures(key)
  local now = NGlobal.SysConfig
  if config ~= now then config, lists = now, {} end
  lists[key] = lists[key] or all(now:GetIntArrayValue(key))
  return lists[key]
end

local function of_star(list, star)
  return star < 1 and 0 or list[star] or list[#list]
end

-- The stones of a hero that reaching a star takes, counted from the first star.
function Game_StarUpStone(star) return of_star(figures 'hero_star_stones', star) end

function Game_StarUpGold(star) return of_star(figures 'hero_star_gold', star) end

-- What the way up from a quality costs.
function QualityGold(quality)
  return figures('hero_quality_gold')[quality / 10] or 0
end

-- The gold that calling a hero takes.
Game_StarByHero = Game_StarUpGold

-- What a hero's attribute grows by with each level.
function Call_Growth(hero, growth, star)
  return growth * (1 + figure 'hero_star_percent' / 100 * star)
end

-- The odds of buffs in battles between players. They are worked out on both players' devices, so no function whose
-- last digits depend on the device may have a part in this.
function GetBuffRateFunction(strength)
  return 1
end

-- The quality that a weapon had before.
function PreQuality(quality)
  return quality - 10
end

function GoldChangeFormula(count, level)
  return figure 'gold_exchange_gold' + figure 'gold_exchange_per_level' * level + figure 'gold_exchange_per_exchange' * count
end

local ARENA, GUILD, TOWER, POWER, EXP, TREASURE = 3, 5, 7, 12, 14, 102
local ROAD, SURPRISE, TEAMS, STONE, CLIMB, FORAGE, ORDERS, SCORE = 4, 6, 8, 9, 15, 16, 17, 101
local currencies = {
  [RMB] = 'diamond', [GOLD] = 'gold', [ARENA] = 'arena', [GUILD] = 'guild', [TOWER] = 'tower', [POWER] = 'heart', [EXP] = 'exp', [TREASURE] = 'treasure',
  [ROAD] = 'road', [SURPRISE] = 'become', [TEAMS] = 'duel', [STONE] = 'soul', [CLIMB] = 'primitive', [FORAGE] = 'forage', [ORDERS] = 'orders', [SCORE] = 'cross',
}
local purses = {
  [RMB] = 'Rmb', [GOLD] = 'Gold', [ARENA] = 'CompetitionGold', [GUILD] = 'GuildGold', [TOWER] = 'DemonTowerGold', [TREASURE] = 'TreasureGold',
  [ROAD] = 'GodGold', [SURPRISE] = 'BecomeGold', [TEAMS] = 'ApvpGold', [STONE] = 'GhostGold', [CLIMB] = 'PrimitiveGold', [SCORE] = 'CrossCornGold',
}

function GetCurrencyNameByType(kind)
  return currencies[kind] and text('currency_' .. currencies[kind]) or ''
end

function GetCurrencyIconByType(kind)
  return currencies[kind] and 'UITexture/Currency/' .. currencies[kind] or ''
end

function GetCurrencySpriteByType(kind) return 'cur_' .. currencies[kind] end

GetModelNameByType = GetCurrencyNameByType

function GetRewardName(reward)
  if reward.AwardType == ITEM then
    local item = NGlobal.SysItemInfoList[reward.AwardId]
    return item and item.Name or ''
  elseif reward.AwardType == ACTOR then
    return hero_name(reward.AwardId)
  end
  return GetCurrencyNameByType(reward.AwardType)
end

-- How many of a thing the player has.
function GetRewardItemCurrentCount(reward)
  if reward.AwardType == ITEM then return NGlobal.MGame.StuffInfoPackage:ItemCount(reward.AwardId) end
  return purses[reward.AwardType] and NGlobal.MGame.playerInfo[purses[reward.AwardType]] or 0
end

-- Which day of an event it is, from 1. A day on which summer time begins or ends is an hour shorter or longer.
function GetTodayIsFirstFewDays(start)
  local midnight = NGlobal.MGame:ServerTime() - NGlobal.MGame:ServerDayTime()
  return math.floor((midnight - start) / (24 * 60 * 60) + 0.5) + 1
end

-- What a countdown runs to, or how long it takes. Most know that themselves.
function GetCountdownTime(system, parameters)
  return parameters.Count > 0 and parameters[0] or 0
end

-- The goods change at the server's midnight, which the player's own clock may show as another hour.
function ShopRefreshTime(page)
  return NUtils.ConverToLocalHourMin '00:00'
end
