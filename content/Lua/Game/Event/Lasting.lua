-- Events that wait for each player, whenever he comes. All gifts of a type are one event.

FIRST_PURCHASE = 7

local FIRST_DAYS, PASSES, OWN_HERO, VIP, HEROES = 2, 8, 9, 10, 13
local ALL_OTHERS, STEPS, LOOKED_AT = 3, 2, 3

local function package() return NGlobal.MGame.ActivityPackage end

local function table_row(gift) return NGlobal.SysEvent:GetItemById(gift.EventId) end

local function take(gift)
  return function()
    NToLuaInterface.RequestGetEventRewards(gift.Id, function() show_rewards(table_row(gift).AwardList) end)
  end
end

local function to_wheel() OpenWheels() end

local ways = { [FIRST_DAYS] = false, [VIP] = false, [OWN_HERO] = to_wheel, [HEROES] = to_wheel }

local function way(type)
  if ways[type] == nil then return OpenVipPanel end
  return ways[type] or nil
end

local function step_name(gift, row)
  if gift.Type == FIRST_DAYS then return text('event_day', row.Target) end
  return gift.SubType == ALL_OTHERS and text 'event_all_others' or text('event_heroes', row.Target)
end

local function steps(event, gifts)
  event.page, event.rows = 'goals', {}
  for _, gift in each(gifts) do
    local row = table_row(gift)
    if row then
      event.rows[#event.rows + 1] = {
        name = step_name(gift, row), have = gift.Target, need = row.Target, gifts = all(row.AwardList), taken = gift.IsAccept,
        take = take(gift), go = gift.SubType ~= ALL_OTHERS and way(gift.Type) or nil,
      }
    end
  end
  return event
end

local function one_gift(event, gift, row)
  if gift.Type == VIP then event.seen = function() package().IsOpened = LOOKED_AT end end
  local need = gift.Type == OWN_HERO and 1 or row.Target
  event.page, event.gifts, event.have, event.need = 'gift', all(row.AwardList), gift.Target, need
  event.ready = gift.Target >= need and not gift.IsAccept
  event.run, event.word = event.ready and take(gift) or way(gift.Type), text(event.ready and 'task_take' or 'event_go_' .. gift.Type)
  return event
end

-- Nothing when the game's table doesn't know it.
function lasting_event(gift)
  local row, gifts = table_row(gift), package():GetPlayerEventByType(gift.Type)
  if not row then return nil end
  local event = {
    icon = row.Resource_Name, tab = text(row.EventNameKey .. '_tab'), title = row.Event_Name, words = row.Words, ends = 0, page = 'gift',
    point = package():GetLocalEventPoint(gift.Type),
  }
  if row.Template_Id == STEPS then return steps(event, gifts) end
  if gift.Type ~= PASSES then return one_gift(event, gift, row) end
  event.page = 'passes'
  return event
end
