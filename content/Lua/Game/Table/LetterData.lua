-- The letters, newest first.
local Letters = class 'LetterData'

function Letters:InitData()
  local mails = NGlobal.MGame.MailPackage
  self.rows = {}
  for _, id in each(mails:MailIds()) do self.rows[#self.rows + 1] = mails:MailDataById(id) end
  table.sort(self.rows, function(a, b)
    if a.m_createTimeSecond ~= b.m_createTimeSecond then return a.m_createTimeSecond > b.m_createTimeSecond end
    return a.m_id > b.m_id
  end)
  self.component.TableView:TableChange()
end

function Letters:TreeData() self:InitData() end

function Letters:CellCount() return self.rows and #self.rows or 0 end

function Letters:CellData(index) return self.rows[index + 1] end
