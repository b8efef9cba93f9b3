namespace Client.Features;

/// <summary>The tabs of a panel of tasks.</summary>
public sealed class NUIMessionTabInfo : NUIWidgetToggle;
