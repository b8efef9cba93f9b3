-- What the panels of the guild war share.

DEATH, IDLE, GARRISON = 1, 2, 3
NOBODY, MINE, THEIRS = 1, 2, 3

-- What a guild does on the page of its wars.
WAR_FREE, WAR_GATHERS, WAR_FIGHTS, WAR_RESTS = 1, 2, 3, 4

function is_at_war(state) return state == WAR_GATHERS or state == WAR_FIGHTS end

local HEROES = 4
local pictures = { [1] = 'castle', [2] = 'camp', [3] = 'tower', [9] = 'castle' }

function players() return NGlobal.MGame.FightPlayerPackage end
function forts() return NGlobal.MGame.BattlePointPackage end
function match() return NGlobal.MGame.FightGuildPackage end
function war() return guild().GuildWarPackage end
function fort_table(id) return NGlobal.SysGuildFortList:GetInfoByFortID(id) end
function war_number(key) return math.floor(NGlobal.SysGuildBattleConfigList:GetValueBykey(key)) end

function server_time() return NGlobal.MGame:ServerTime() end

-- '02:05'
function minutes(seconds)
  seconds = math.max(0, seconds)
  return string.format('%02d:%02d', math.floor(seconds / 60), seconds % 60)
end

-- The look of a fort by its kind and by who holds it, which is looked up unless it is given.
function fort_picture(id, holder)
  return Texture.Load('UITexture/GuildWar/' .. pictures[fort_table(id).type] .. (holder or forts():GetPointState(id)))
end

-- Where the player's armies stand, or nil while they march.
function my_place()
  local me = players():GetMyPlayerPosition()
  return alive(me) and me.State == 1 and me.PointId or nil
end

function army_state(army) return army.State:ToInt() end

-- Fills the row of an army, whose player has that VIP level. Its button does what is said, or isn't there.
function show_army(row, army, vip, name, state, word, act)
  local heroes = all(army.AllHeroInfo.HeroInfoList)
  say(row, 'armyNumber', army.Number)
  say(row, 'userName', name)
  say(row, 'armyState', state)
  for i = 1, HEROES do
    local icon, hero = row:Child('hero' .. (i - 1)), heroes[i]
    icon:SetActive(hero ~= nil)
    if hero then icon:Get('NActorIcon'):GetActorInfoByCustom(hero.HeroId, hero.Quality, hero.Star, hero.Rank) end
  end
  local whole = players():GetTeamFightNumber(army, vip)
  row:Child('strength'):Get('Bar').Value = whole > 0 and math.min(1, army.CurrentFightNum / whole) or 0
  local button = row:Child('act')
  button:SetActive(word ~= nil)
  if word then
    say(button, 'word', text(word))
    tap(button, act)
  end
end

local SPEED = 33

-- The things that make a march shorter.
function speed_items()
  local items = {}
  for _, item in each(NGlobal.SysItemInfoList.ElementList) do
    if item.ConsumeType == SPEED then items[#items + 1] = item end
  end
  return items
end

-- What one of the player's armies does.
function own_army_state(army)
  local state = army_state(army)
  if state == DEATH then return text('war_army_back', minutes(army.RecoverTime - server_time())) end
  if state == GARRISON then return text('war_army_holds', fort_table(army.PointId).Name) end
  return text('war_army_ready', army.CurrentFightNum)
end

-- Armies whose time is up are back; the server has them back already.
function revive_armies(others)
  for _, army in ipairs(all(others and players().OtherArmyInfo or players():GetSelfArmyInfo())) do
    if army_state(army) == DEATH and army.RecoverTime <= server_time() then
      if others then players():SetOtherOneArmyRevive(army.Number) else players():SetSelfOneArmyRevive(army.Number) end
    end
  end
end

function show_guild(sign, icon, frame) sign:Get('PlayerHeadIcon'):SetGuildIcon(icon, frame, 0) end
