namespace Client.Features;

/// <summary>Lets the guide point at a storey of the tower.</summary>
public sealed class NEventIntroPataHand : NEventIntroLuaTableDataHand
{
    protected override string Failure => "extend lua hand failed!";
}
