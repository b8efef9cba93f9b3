local News = class 'UILuaGuildWarMainChat'

function News:OpenPanel()
  say(self.component.GameObjectsMap.news, '', Given.UILuaGuildWarMainChat.news or text('war_no_news'))
end
