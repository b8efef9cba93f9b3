-- Panels that show guardian beasts come through here, so that the beasts can be asked for first.
function ShenShouInfoRequestBeforeOpenPanel(panel, intent)
  NViewContainerBase.Instance:ReplaceView(panel, intent)
end
