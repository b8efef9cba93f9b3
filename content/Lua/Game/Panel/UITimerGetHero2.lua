-- One of the other draws for heroes.
LoadClass 'Game.Panel.UITimerGetHero'
local Panel = class('UITimerGetHero2', Classes.UITimerGetHero)

local SHARED = 2

function Panel:Draw()
  local package = NGlobal.MGame.ActivityPackage
  package.SelectIndex = package.HeroIndex
  return package:GetOperLimitTimeActivityInfo2()[package.SelectIndex], SHARED
end
