-- The page of an event with several goals.
local Goals = class 'EventGoals'

function Goals:Show(event) fill(self.component.GameObjectsMap.goal, sort_goals(event.rows), { y = 88 }, draw_goal) end
