using System.Numerics;

namespace Client.Ui;

/// <summary>A panel that is loaded when it is first asked for.</summary>
public sealed record PanelInfo(string panelname, string panelpath, int depth, Vector3 panelpos = default, EViewAnchorSide side = EViewAnchorSide.EAS_CENTER);
