namespace Server;

/// <summary>Chests that a player has won but not opened before their day or week ended. What they hold comes by mail.</summary>
internal static class UnopenedChests
{
    private const int LetterText = 41;

    /// <summary>As many as a letter shows.</summary>
    private const int MostInLetter = 4;

    public static void SendUnopenedChests(this Call call, Today day) => call.SendUnopenedChests(
        [.. TowerRequests.OpenAll(call, day.Tower), .. RoadRequests.OpenAll(call, day.Road), .. ScoreGame.OpenAll(call, day.Abroad), .. TogetherRewardRequests.OpenAll(call, day)]);

    public static void SendUnopenedChests(this Call call, Award[] contents)
    {
        var gifts = contents.GroupBy(
            static gift => (gift.Type, gift.Id), static (kind, gifts) => new Award(kind.Type, kind.Id, gifts.Sum(static gift => gift.Count)));
        foreach (var some in gifts.Chunk(MostInLetter))
            call.Write(call.Player, new Letter { Text = LetterText, Gifts = [.. some] });
    }
}
