-- A panel's own file is loaded with the panel: what others call must stand in one of these.
require 'Game.Core'
require 'Game.Nodes'
require 'Game.Rewards'
require 'Game.Requests'
require 'Game.Rules'
require 'Game.Places'
require 'Game.Guild'
require 'Game.Goals'
require 'Game.Event.Lasting'
require 'Game.Event.Kinds'
require 'Game.War'
require 'Game.Wishes'
require 'Game.Event.Weeks'

function Main() end

-- Another player signs in: nothing of the last one may stay, nor what was to be told later.
function GameInit() Waiting = {} end

-- A scene has ended.
function OnDestroy() end

-- Every reply passes here first. Whoever answers true has dealt with it, and nobody else hears of it.
function RpcError(code, name, connection)
  return false
end
