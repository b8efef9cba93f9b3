namespace Client.BattleView;

/// <summary>Each player of a room by the seat: the same colour on the field, on the panels and in what flies across.</summary>
public static class PlayerColors
{
    public static Color Of(int seat) => seat >= 0 && seat < NConstValue.gameColor.Length ? NConstValue.gameColor[seat] : Color.White;
}
