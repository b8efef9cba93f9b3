-- Tells what is new, before the login.
local News = class 'UILoginNotice'

function News:OnStart()
  tap(self.component.GameObjectsMap.go, function()
    local intent = NIntent.Create()
    intent:Push('check_login', true)
    back()
    NViewContainerBase.Instance:OverLayerView('UILoginGame', intent)
  end)
end

function News:OpenPanel()
  local say = self.component.GameObjectsMap.say
  NManagerPlatform.Instance:LoadWWW(NGameConfig.kNoticeUrl, function(failed, page)
    if alive(say) then say:Get('Label').Text = failed and text('login_no_news') or page end
  end)
end
