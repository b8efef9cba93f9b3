local Applications = class 'UILuaApplyGuid'

-- Whoever asks while the list is open comes into it.
function Applications:OpenPanel()
  keep_looking(self, function()
    NToLuaInterface.RequestGuildApply(function() self:Show() end)
  end)
end

function Applications:Show()
  local nodes, waiting = self.component.GameObjectsMap, all(guild().ApplyMemberList)
  nodes.none:SetActive(#waiting == 0)
  guild().IsApply = #waiting > 0
  if not has_changed(self, waiting, function(applicant) return applicant.UserId end) then return end
  fill(nodes.applicant, waiting, { y = 92 }, function(row, applicant)
    row:Child('head'):Get('PlayerHeadIcon'):SetPlayerHeadIcon(applicant.Icon, applicant.IconKuang, applicant.Rank, -1)
    say(row, 'name', applicant.Name)
    for button, accept in pairs { accept = true, refuse = false } do
      tap(row:Child(button), function()
        NToLuaInterface.RequestApproveApplyMember(applicant.UserId, accept, function()
          guild():RemoveApplyList(applicant.UserId)
          self:Show()
        end)
      end)
    end
  end)
end
