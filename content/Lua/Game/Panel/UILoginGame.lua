-- Signs the player in at the channel, lets a server be chosen and enters it.
local json = require 'cjson'

local Login = class 'UILoginGame'

local NO_SERVER = { id = 0, name = '' }

function Login:OnStart()
  local nodes = self.component.GameObjectsMap
  tap(nodes.start, function() self:Enter() end)
  tap(nodes.server, function() self:ShowServers() end)
  tap(nodes.language, function() OpenChangeLanguage() end)
end

function Login:OpenPanel(intent)
  self.zones = json.decode(NDataGamePackage.ServerListData).data.zones or {}
  -- A name may be the key of a text.
  for _, zone in ipairs(self.zones) do zone.name = text(zone.name) end
  self.choice = self.choice or 1
  self:Show()
  if intent and intent:Value('check_login') then self:SignIn() end
end

function Login:Show()
  local channel = NManagerChannel.Instance
  local zone, nodes = self.zones[self.choice] or NO_SERVER, self.component.GameObjectsMap
  self.component:Push('_server', zone.name)
  -- Whoever has played there finds the face again.
  local icon, level = NGlobal.MGame:GetLastLogin(zone.id):match('|(.*)|(%d+)')
  nodes.face:SetActive(icon ~= nil)
  if icon then nodes.face:Get('PlayerHeadIcon'):SetPlayerHeadIcon(icon, 'frame_20', tonumber(level)) end
  self.component:Push('_account', channel:IsLogined() and text(NGlobal.GuestLogin and 'login_guest' or 'login_account') or '')
end

function Login:HasServer()
  local has = #self.zones > 0
  if not has then tip 'serverlist_not_config' end
  return has
end

function Login:ShowServers()
  if not self:HasServer() then return end
  over('UIServerList', { zones = self.zones, choose = function(choice)
    self.choice = choice
    self:Show()
  end })
end

-- The channel answers one sign-in at a time, and tells the player itself what went wrong.
function Login:SignIn()
  if self.signing_in then return end
  self.signing_in = true
  NToLuaInterface.ChannelLogin(function(signed_in)
    self.signing_in = false
    self:Show()
    if signed_in and self.pressed then self:Enter() end
  end)
end

function Login:Enter()
  if not self:HasServer() then return end

  local channel = NManagerChannel.Instance
  self.pressed = not channel:IsLogined() or self.signing_in
  if self.pressed then
    self:SignIn()
    return
  end

  local zone = self.zones[self.choice]
  NGameConfig.HostAndPort = zone.host .. ':' .. zone.port
  NDataGamePackage.ZoneID, NGlobal.MGame.GamePackage.ZoneName = zone.id, zone.name
  NToLuaInterface.RequestZorqLogin(channel.UserId, channel.Ext, function()
    if NGlobal.MGame.playerInfo.NickNameCount == 0 then
      NViewContainerBase.Instance:OverLayerView('UIInputName', NIntent.Create())
    else
      NGlobal.MScene:HandleLogin()
    end
  end)
end
