local Buffs = class 'UIGuildBuff'

local LINES, STEPS, BAR = 5, 3, 528

local function package() return guild().GuildBufferPackage end

function Buffs:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.worship, function() NViewContainerBase.Instance:OverLayerView('UIGuildWorshipExp') end)
  for line = 1, LINES do
    tap(nodes.buffs:Child('buff' .. line .. '/ring'), function() self:Choose(line) end)
  end
end

function Buffs:OpenPanel()
  self.line = nil
  self:RefreshPanel()
end

-- What the others do for the guild feeds its buffs, too.
function Buffs:RefreshPanel()
  keep_looking(self, function()
    package():RequestGuildBuffInfo(function() self:Choose(self.line or guild_buff()) end)
  end)
end

function Buffs:Choose(line)
  local nodes = self.component.GameObjectsMap
  self.line = line
  for i = 1, LINES do
    local buff, done, open = nodes.buffs:Child('buff' .. i), package():IsBufferAccomplish(i), package():IsBufferUnlock(i)
    buff:Child('glow'):SetActive(open and not done)
    buff:Child('state'):SetActive(done or not open)
    buff:Child('state'):Get('Sprite').SpriteName = done and 'ui_check' or 'ui_lock'
    buff:Child('icon'):Get('Sprite').Alpha = open and 1 or 0.45
  end
  local at = nodes.buffs:Child('buff' .. line).LocalPosition
  nodes.chosen.LocalPosition = Vector3.New(at.X, at.Y + nodes.buffs.LocalPosition.Y, 0)

  local most, has = package():GetBufferMaxExp(line), package():IsBufferUnlock(line) and package():GetBufferExp(line) or 0
  local level = NGlobal.GuildBufferInfoList:GetBufferByTypeAndStep(line, 1).OpenRank
  say(nodes.name, '', text('guild_buff_' .. line))
  say(nodes.need, '', guild().MyGuildInfo.GuildLv < level and text('guild_needs_level', level) or text('guild_buff_player', package():GetNeedPlayerLevelByType(line)))
  nodes.exp:Get('Bar').Value = has / most
  say(nodes.expCount, '', has .. ' / ' .. most)
  for step = 1, STEPS do
    local card, reached = nodes.steps:Child('step' .. step), package():IsBufferPropertyUnlock(line, step)
    say(card, 'step', text('guild_step', step))
    say(card, 'adds', (package():GetValidPropertys(line, step):gsub('(%+%d+) (.)', '%1\n%2')))
    card:Child('state'):SetActive(reached)
    if step < STEPS then
      local mark = nodes['mark' .. (step - 1)]
      mark.LocalPosition = Vector3.New(BAR * (package():GetBufferPercentByTypeAndStep(line, step) / 100 - 0.5), nodes.exp.LocalPosition.Y, 0)
      mark:Get('Sprite').SpriteName = reached and 'dot_on' or 'dot_off'
    end
  end

  say(nodes.giftCount, '', package():GetDonateBuffExp() .. ' / ' .. package().MaxDonateBuffExp)
  nodes.giftBar:Get('Bar').Value = math.min(1, package():GetDonateBufferPercent() / 100)
  guild_chests(nodes.chests)
end
