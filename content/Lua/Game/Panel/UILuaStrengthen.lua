-- How far a team that has too little power for a level has come in each way to grow. What it lacks most stands first.
local Strengthen = class 'UILuaStrengthen'

local function to(panel) return function() NContainerLobby.Instance:TapView(panel) end end

-- By the numbers that the server gives them. Skills add no power, so they stand last.
local ways = {
  { name = 'hero_gear', icon = 'equip_helmet', go = GotoAnyCardQualityUp },
  { name = 'hero_level', icon = 'item_exp', go = GotoAnyCardLevelUp },
  { name = 'function_name_7', icon = 'item_scroll_skill', go = GotoAnyCardSkillUp, last = true },
  { name = 'hero_stars', icon = 'star', go = GotoAnyCardStarUp },
  { name = 'function_name_44', icon = 'equip_weapon', go = OpenUpdateWeapon },
  { name = 'function_name_23', icon = 'lobby_rune', go = to 'UILuaMainRune' },
  { name = 'function_name_25', icon = 'lobby_talent', go = to 'UILuaTalent' },
  { name = 'function_name_52', icon = 'lobby_treasure', go = to 'UILuaTreasurePanel' },
  { name = 'function_name_55', icon = 'lobby_beast', go = to 'UILuaShenShouPanel' },
}

local function share(progress) return math.min(1, progress.SingleProgress / progress.RecommendCount) end

local function show(row, progress)
  row:Child 'bar':Get 'Bar'.Value = share(progress)
  say(row, 'count', ('%d / %d'):format(progress.SingleProgress, progress.RecommendCount))
end

function Strengthen:OpenPanel()
  NToLuaInterface.WantFightNumberRequest(function(reply) self:Show(reply.ProgressList) end)
end

Strengthen.RefreshPanel = Strengthen.OpenPanel

function Strengthen:Show(all_progress)
  local lacks = all(all_progress)
  local function place(progress) return ways[progress.Module].last and 2 or share(progress) end
  table.sort(lacks, function(a, b)
    local one, other = place(a), place(b)
    return one < other or one == other and a.Module < b.Module
  end)
  fill(self.component.GameObjectsMap.row, lacks, { y = 98 }, function(row, progress)
    local way = ways[progress.Module]
    row:Child 'icon':Get 'Sprite'.SpriteName = way.icon
    say(row, 'name', text(way.name))
    show(row, progress)
    row:Child 'done':SetActive(share(progress) == 1)
    tap(row:Child 'go', way.go)
  end)
end
