namespace Server;

/// <summary>Chests that a player has won on a day but not opened before it ended. What they hold comes by mail.</summary>
internal static class UnopenedChests
{
    private const int LetterText = 41;

    /// <summary>As many as a letter shows.</summary>
    private const int MostInLetter = 4;

    public static void SendUnopenedChests(this Call call, Today day)
    {
        var gifts = TowerRequests.OpenAll(call, day.Tower).Concat(RoadRequests.OpenAll(call, day.Road)).GroupBy(
            static gift => (gift.Type, gift.Id), static (kind, gifts) => new Award(kind.Type, kind.Id, gifts.Sum(static gift => gift.Count)));
        foreach (var some in gifts.Chunk(MostInLetter))
            call.Write(call.Player, new Letter { Text = LetterText, Gifts = [.. some] });
    }
}
