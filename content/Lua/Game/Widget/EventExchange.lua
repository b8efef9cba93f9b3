-- The page of an event at which things are swapped for others.
local Exchange = class 'EventExchange'

local GIVES = 3

local function lacks(thing) return GetRewardItemCurrentCount(thing) < thing.AwardCount end

function Exchange:Show(event)
  fill(self.component.GameObjectsMap.swap, event.rows, { y = 108 }, function(row, swap)
    local missing
    for i = 0, GIVES - 1 do
      local slot, have, thing = row:Child('give' .. i), row:Child('have' .. i), swap.gives[i + 1]
      slot:SetActive(thing ~= nil)
      have:SetActive(thing ~= nil)
      if thing then
        show_award(slot, { AwardType = thing.AwardType, AwardId = thing.AwardId, AwardCount = 0 })
        say(have, '', (lacks(thing) and '[FF0000]' or '[00FF00]') .. GetRewardItemCurrentCount(thing) .. '[-]/' .. thing.AwardCount)
        if lacks(thing) then missing = missing or thing end
      end
    end
    show_award(row:Child 'gift', swap.gift)
    row:Child 'shine':SetActive(not missing and swap.left > 0)
    say(row, 'left', text('event_swaps_left', swap.left))
    row:Child 'go':Get 'Button'.NormalSprite = (missing or swap.left == 0) and 'btn_off' or 'btn_positive'
    tap(row:Child 'go', function()
      if swap.left == 0 then tip 'event_no_swaps'
      elseif missing then tip('event_missing', GetRewardName(missing))
      else swap.run() end
    end)
  end)
end
