/*
 * Builds the intents for a level's panels and hands them to the callback before returning, while
 * the other two requests go on to NRequest.
 */
using System.Globalization;

namespace Client.Lua;

public static partial class NToLuaInterface
{
    /// <summary>Hands over what the panel of a level opens with.</summary>
    public static void OpenLevelInfo(int levelId, Callback<NIntent> callback)
    {
        var bag = NIntent.Create();
        // The id travels as text here, 42 as "42", whereas OpenLevel puts the number itself into
        // its intent.
        bag.Push("LevelInfoId", levelId.ToString(CultureInfo.InvariantCulture));
        bag.Push("NetLevelData", NGlobal.MGame.LevelDataByLevelId(levelId));
        callback(bag);
    }

    public static void OpenLevel(int levelId, LevelType levelType, Callback<NIntent> callback) =>
        callback(NIntent.With(("PreLevelId", levelId), ("PreLevelType", levelType)));

    public static void RequestLevelMopUp(int levelId, int time) => NRequest.LevelMopUp(levelId, time, null);

    public static void RequestCloisterPlayerTeam(int needPower) => NRequest.RequestCloisterPlayerTeam(needPower);
}
