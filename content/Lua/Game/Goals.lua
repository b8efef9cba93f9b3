-- Goals with rewards, as events and the first days list them. A goal is a table:
-- name, have and need for its bar, gifts, taken, ready if that isn't told by the bar, and what take() and go() do.
-- One that is for sale has a price, the price before, and buy().

local GIFTS = 3

function goal_is_ready(goal)
  if goal.taken then return false end
  if goal.ready ~= nil then return goal.ready end
  return goal.have >= goal.need
end

-- What can be taken comes first, what was taken last.
function sort_goals(goals)
  local function place(goal) return goal.taken and 3 or goal_is_ready(goal) and 1 or 2 end
  for i, goal in ipairs(goals) do goal.line = i end
  table.sort(goals, function(a, b)
    if place(a) ~= place(b) then return place(a) < place(b) end
    return a.line < b.line
  end)
  return goals
end

function draw_goal(row, goal)
  local ready, sale = goal_is_ready(goal), goal.buy ~= nil
  row:Child 'card':SetActive(not goal.taken)
  say(row, 'name', goal.name)
  row:Child 'bar':SetActive(not sale)
  row:Child 'count':SetActive(not sale)
  if sale then
    row:Child 'name'.LocalPosition = Vector3.New(-266, 0, 0)
    say(row, 'price', goal.before)
    say(row, 'buy/cost', goal.price)
    tap(row:Child 'buy', goal.buy)
  else
    local have = math.min(goal.have, goal.need)
    row:Child 'bar':Get 'Bar'.Value = goal.need > 0 and have / goal.need or 1
    say(row, 'count', have .. '/' .. goal.need)
    tap(row:Child 'take', goal.take)
    if goal.go then tap(row:Child 'go', goal.go) end
  end
  for i = 0, GIFTS - 1 do
    local slot = row:Child('gift' .. i)
    slot:SetActive(goal.gifts[i + 1] ~= nil)
    if goal.gifts[i + 1] then show_award(slot, goal.gifts[i + 1]) end
  end
  row:Child 'taken':SetActive(goal.taken)
  row:Child 'take':SetActive(ready and not sale)
  row:Child 'go':SetActive(not ready and not goal.taken and not sale and goal.go ~= nil)
  row:Child 'buy':SetActive(sale and not goal.taken)
  row:Child 'price':SetActive(sale and not goal.taken)
end
