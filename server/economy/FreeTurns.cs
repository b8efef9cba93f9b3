namespace Server;

/// <summary>How long a wheel can't be turned for nothing; 0 is now, or as soon as it opens to the player.</summary>
internal static class FreeTurns
{
    /// <summary>The client doesn't count this down: there is nothing more today.</summary>
    private const int NotToday = -9;

    public static int SecondsToGold(Call call) =>
        call.Player.Today.FreeGoldTurns < call.Economy.Wheels.Gold.FreeEachDay ? (int)Math.Max(0, call.Player.Today.NextFreeGoldTurn - call.Now) : NotToday;

    public static int SecondsToDiamond(Call call) =>
        call.Player.Today.FreeDiamondTurns < call.Economy.Wheels.Diamond.FreeEachDay ? 0 : SecondsToMidnight(call);

    public static int SecondsToWeapon(Call call) =>
        call.Player.Today.FreeWeaponTurns < call.Economy.Wheels.Weapon.FreeEachDay ? 0 : SecondsToMidnight(call);

    public static int SecondsToTreasure(Call call) =>
        call.Player.Today.FreeTreasureTurns < call.Economy.Wheels.Treasure.FreeEachDay ? 0 : SecondsToMidnight(call);

    private static int SecondsToMidnight(Call call) => (int)(call.Midnight - call.Now);
}
