namespace Client.BattleView;

/// <summary>Each player of a room by the seat: the same colour on the field, on the panels and in what flies across.</summary>
public static class PlayerColors
{
    private static readonly Color[] gameColor = [new(220, 46, 27), new(235, 194, 0), new(32, 208, 43), new(31, 158, 205)];

    public static Color Of(int seat) => seat >= 0 && seat < gameColor.Length ? gameColor[seat] : Color.White;
}
