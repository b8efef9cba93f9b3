namespace Client.Features;

/// <summary>The same for the tower.</summary>
public sealed class NEventIntroPataHand : NEventIntroLuaTableDataHand;
