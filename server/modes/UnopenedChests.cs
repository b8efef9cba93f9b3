namespace Server;

/// <summary>Chests that a player has won but not opened before their day or week ended. What they hold comes by mail.</summary>
internal static class UnopenedChests
{
    public const int LetterText = 41;

    public static void SendUnopenedChests(this Call call, Today day) => call.SendUnopenedChests(
        [.. TowerRequests.OpenAll(call, day.Tower), .. RoadRequests.OpenAll(call, day.Road), .. ScoreGame.OpenAll(call, day.Abroad), .. TogetherRewardRequests.OpenAll(call, day)]);

    public static void SendUnopenedChests(this Call call, Award[] contents) => call.Write(LetterText, contents);
}
