local Mail = class 'UIGuildMemberMail'

function Mail:OnStart()
  local nodes = self.component.GameObjectsMap
  hint(nodes.head, 'guild_mail_title')
  hint(nodes.letter, 'guild_mail_text')
  tap(nodes.send, function()
    local head, letter = nodes.head:Get('Input').Value, nodes.letter:Get('Input').Value
    if head == '' or letter == '' then tip('guild_mail_empty') return end
    NToLuaInterface.RequestSendMemberMail(head, letter, NGlobal.MGame.NickName, function()
      tip('guild_mail_sent')
      nodes.head:Get('Input').Value, nodes.letter:Get('Input').Value = '', ''
      back()
    end)
  end)
end
