namespace Client.Net;

public static partial class NRequest
{
    /// <summary>Asks how far the player is on one of the campaign's ladders.</summary>
    public static void RequestMapData(LevelType type) =>
        Send(Rpcs.LevelData, new() { LevelType = type }, reply => HandleLevelData(reply, type));

    public static void HandleLevelData(LevelDataResponse response, LevelType type) => NGlobal.MGame.LevelDataPackageByType(type)?.SetData(response);

    public static void HandleNightmareDailyCount(int count) => NGlobal.MGame.LevelNightmarePackage.NightmareDailyCount = count;
}
