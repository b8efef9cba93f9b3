-- The window of all events.
local Events = class 'UIAllActivityPanel'

local PAGES = { 'gift', 'goals', 'offers', 'notice', 'exchange', 'cat', 'passes' }

function Events:OnStart()
  self.component:RegisterEvent('_eventPoint', function() self:Show() end)
end

function Events:OpenPanel()
  self:Show()
  self:Load()
  each_second(self, function() self:Tick() end)
end

-- What a reward or another page has changed shows when it is gone, also in other gifts.
function Events:RefreshPanel()
  self:Show()
  self:Load()
  each_second(self, function() self:Tick() end)
end

-- Nobody waits for that: most of what is on shows already.
function Events:Load() look(reload_events) end

function Events:Show()
  local nodes, events = self.component.GameObjectsMap, all_events()
  for i, event in ipairs(events) do
    if event.key == self.key then self.place = i end
  end
  -- The neighbour stands in for an event that has gone: the first one may be far away. While all are loaded anew, it is only missing for a moment.
  self.event = events[math.min(self.place or 1, #events)]
  self.key = self.key or self.event and self.event.key
  fill(nodes.event, events, { x = 112 }, function(tab, event) self:DrawTab(tab, event) end)
  nodes.none:SetActive(#events == 0)
  for _, page in ipairs(PAGES) do nodes[page]:SetActive(self.event ~= nil and self.event.page == page) end
  if self.event then self:ShowEvent(self.event) end
end

function Events:DrawTab(tab, event)
  tab:Child 'chosen':SetActive(event == self.event)
  tab:Child 'icon':Get 'Sprite'.SpriteName = event.icon
  say(tab, 'name', event.tab)
  tab:Child 'dot':SetActive(event.point)
  tap(tab:Child 'card', function()
    self.key = event.key
    self:Show()
  end)
end

function Events:ShowEvent(event)
  local nodes = self.component.GameObjectsMap
  nodes.icon:Get 'Sprite'.SpriteName = event.icon
  say(nodes.title, '', event.title)
  say(nodes.words, '', event.words)
  nodes.time:SetActive(event.ends > 0)
  self.component:Push('_power', event.times or 1)
  script_of(nodes[event.page]):Show(event)
  self:Tick()
  -- Some only want to be looked at.
  if event.point and event.seen then event.seen() end
end

-- An event that is over goes, and another may have come in its place.
function Events:Tick()
  local event = self.event
  if not event or event.ends == 0 then return end
  say(self.component.GameObjectsMap.left, '', time_left(event.ends))
  if event.ends <= NGlobal.MGame:ServerTime() and self.over ~= event.key .. event.ends then
    self.over = event.key .. event.ends
    self:Load()
  end
end
