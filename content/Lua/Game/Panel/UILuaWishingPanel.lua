-- The wishing box: one wish a day, and the more others wish it along, the more lies in it.
local Box = class 'UILuaWishingPanel'

local GIFTS, LAMPS = 3, 3
local WISH, SHARE = 0, 1

local function me() return NGlobal.MGame.playerInfo.UserId end

local function is_helped(wish) return (',' .. (wish.areadyWish or '') .. ','):find(',' .. me() .. ',', 1, true) ~= nil end

-- All that a page shows of a wish.
local function look_of(wish)
  return table.concat({ tostring(wish.userId), wish.wishType or 0, wish.wishNum or 0, wish.openBoxTimes or 0, tostring(is_helped(wish)), wish.wishContent or '' }, ' ')
end

local function awards(written)
  local list = {}
  for kind, id, count in written:gmatch '(%d+),(%d+),(%d+)' do
    list[#list + 1] = { AwardType = tonumber(kind), AwardId = tonumber(id), AwardCount = tonumber(count) }
  end
  return list
end

-- What a box holds with nobody's help, with that of one, and so on.
local function steps(kind)
  local list = {}
  for _, row in each(NGlobal.DataWishInfoList.ElementList) do
    if row.Type == kind then list[#list + 1] = row end
  end
  return list
end

-- Whether the box would hold more if somebody else wished along.
local function can_grow(wish) return (wish.wishNum or 0) + 1 < #steps(wish.wishType) end

local function thing_of(kind) return awards(steps(kind)[1].ItemData)[1] end

function Box:OnStart()
  local nodes = self.component.GameObjectsMap
  hint(nodes.words, 'wish_hint')
  tap(nodes.tab0, function() self:Page(false) end)
  tap(nodes.tab1, function() self:Page(true) end)
  tap(nodes.make, function() self:Wish() end)
  tap(nodes.tell, function() self:Tell 'SendWishBoxShareWorld' end)
  tap(nodes.guild, function() self:Tell 'SendWishBoxShareGuild' end)
  tap(nodes.open, function() self:Open() end)
  tap(nodes.join, function() OpenGuildPanel() end)
end

-- Who comes from a line of the chat sees that wish first.
function Box:OpenPanel()
  self.kind = 1
  self.from, Given.UILuaWishingPanel = Given.UILuaWishingPanel, nil
  self:Page(self.from ~= nil and self.from ~= me())
end

function Box:RefreshPanel() self:Page(self.others) end

function Box:Page(others)
  local nodes = self.component.GameObjectsMap
  self.others = others
  nodes.tab0:Get 'NUIWidgetTab'.State = not others
  nodes.tab1:Get 'NUIWidgetTab'.State = others
  for _, page in ipairs { 'choice', 'mine', 'others' } do nodes[page]:SetActive(false) end
  self.seen = nil
  -- Others make wishes and wish along while the box is open.
  keep_looking(self, function()
    if self.others then self:LoadOthers() end
    own_wish(function(wish) self:TakeMine(wish) end)
  end)
end

function Box:TakeMine(wish)
  self.wish = wish
  self.component.GameObjectsMap.dot:SetActive(wish_calls(wish))
  if not self.others and has_changed(self, { wish }, look_of) then self:ShowMine() end
end

function Box:ShowMine()
  local nodes, made = self.component.GameObjectsMap, self.wish.wishType ~= nil
  nodes.choice:SetActive(not made)
  nodes.mine:SetActive(made)
  if made then self:ShowWish() else self:ShowKinds() end
end

function Box:ShowKinds()
  fill(self.component.GameObjectsMap.kind, all(NGlobal.DataWishInfoList:GetDataWishList()), { x = 192, y = 178, columns = 3 }, function(row, wish)
    say(row, 'name', show_award(row:Child 'award', thing_of(wish.Type)))
    row:Child 'chosen':SetActive(wish.Type == self.kind)
    tap(row, function()
      self.kind = wish.Type
      self:ShowKinds()
    end)
  end)
end

function Box:ShowWish()
  local nodes, wish = self.component.GameObjectsMap, self.wish
  local box, helped, open = steps(wish.wishType), wish.wishNum or 0, wish_waits(wish)
  local holds = awards(box[math.min(helped + 1, #box)].Award)
  say(nodes.name, '', show_award(nodes.thing, thing_of(wish.wishType)))
  say(nodes.said, '', wish.wishContent or '')
  for i = 0, LAMPS - 1 do nodes['lamp' .. i]:Get 'Sprite'.SpriteName = i < helped and 'cur_heart' or 'heart_empty' end
  for i = 0, GIFTS - 1 do
    nodes['gift' .. i]:SetActive(holds[i + 1] ~= nil)
    if holds[i + 1] then show_award(nodes['gift' .. i], holds[i + 1]) end
  end
  say(nodes.more, '', text(not open and 'wish_granted' or can_grow(wish) and 'wish_more' or 'wish_full'))
  nodes.tell:SetActive(open)
  nodes.guild:SetActive(open)
  nodes.open:SetActive(open)
  nodes.over:SetActive(not open)
end

function Box:Wish()
  local words = self.component.GameObjectsMap.words:Get('Input').Value
  request('Wish', { wishType = self.kind, wishContent = words, wishOrShare = WISH }, function() self:Page(false) end)
end

-- Once a day is enough for everybody.
function Box:Tell(way)
  if self.wish.isShareDay then
    tip 'wish_told'
    return
  end
  if way == 'SendWishBoxShareGuild' and NGlobal.MGame.playerInfo.GuildId < 1 then
    tip '335'
    return
  end
  request('Wish', { wishType = self.wish.wishType, wishOrShare = SHARE }, function()
    self.wish.isShareDay = true
    local chat, thing = NGlobal.MGame.ManagerChatPackage, thing_of(self.wish.wishType)
    chat[way](chat, me(), GetRewardName(thing), 'ffd56b', self.wish.wishContent or '')
  end)
end

-- Nobody can add to an open box, and it stays the only one of that day.
function Box:Open()
  local function open()
    request('OpenWishBox', {}, function(reply)
      take_gains { commonRes = reply.commonRewardRes }
      show_rewards(reward_list(told_awards(reply.boxItems)))
    end)
  end
  if can_grow(self.wish) then ask(text 'wish_early', open) else open() end
end

function Box:LoadOthers()
  request('WishGuildInfo', {}, function(reply)
    local wishes = {}
    for i, one in ipairs(reply.wishGuildInfo or {}) do
      wishes[i] = one.wishInfo
      wishes[i].name = one.userInfo.nickName
    end
    for i, wish in ipairs(wishes) do
      if wish.userId == self.from then table.insert(wishes, 1, table.remove(wishes, i)) end
    end
    if not self.from or wishes[1] and wishes[1].userId == self.from then
      self:TakeOthers(wishes)
      return
    end
    request('WishInfo', { userId = { self.from } }, function(told)
      local wish = (told.wishInfos or {})[1]
      if wish and wish.wishType and wish_waits(wish) and wish.userId ~= me() then table.insert(wishes, 1, wish) end
      self:TakeOthers(wishes)
    end)
  end)
end

function Box:TakeOthers(wishes)
  if self.others and has_changed(self, wishes, look_of) then self:ShowOthers(wishes) end
end

function Box:ShowOthers(wishes)
  local nodes = self.component.GameObjectsMap
  nodes.others:SetActive(self.others)
  nodes.nobody:SetActive(#wishes == 0)
  nodes.join:SetActive(NGlobal.MGame.playerInfo.GuildId == 0)
  say(nodes.none, '', text(NGlobal.MGame.playerInfo.GuildId > 0 and 'wish_none' or 'wish_no_guild'))
  fill(nodes.wish, wishes, { y = 142 }, function(row, wish)
    local thing = show_award(row:Child 'award', thing_of(wish.wishType))
    say(row, 'name', wish.name or thing)
    say(row, 'said', wish.wishContent and wish.wishContent ~= '' and wish.wishContent or thing)
    say(row, 'count', wish.wishNum or 0)
    row:Child 'bless':SetActive(not is_helped(wish))
    row:Child 'done':SetActive(is_helped(wish))
    tap(row:Child 'bless', function() self:Bless(wish, wishes) end)
  end)
end

function Box:Bless(wish, wishes)
  request('WishBless', { userId = { wish.userId } }, function(reply)
    wish.wishNum = reply.wishNum and reply.wishNum[1] and reply.wishNum[1].wishNum or wish.wishNum
    wish.areadyWish = (wish.areadyWish or '') .. ',' .. me()
    self:TakeOthers(wishes)
    take_hearts(reply)
    show_rewards(reward_list(told_awards(reply.rewards)))
  end)
end
