-- Scripts can come with a download. They get what a game needs and nothing that reaches files, programs or native code.
local load = ...
local native = _G.load

package.loaders = { package.loaders[1], load }
package.path, package.cpath, package.loadlib = '', '', nil
package.loaded.io, package.loaded.ffi, package.preload.ffi = nil, nil, nil
io, dofile, loadfile = nil, nil, nil
os = { clock = os.clock, date = os.date, difftime = os.difftime, time = os.time }
debug = { traceback = debug.traceback }
package.loaded.os, package.loaded.debug = os, debug

-- Compiled chunks aren't checked by the engine, so only texts are taken.
function _G.load(chunk, name, _, environment)
  return native(chunk, name, 't', environment or _G)
end

function loadstring(text, name)
  return native(text, name or text, 't')
end
