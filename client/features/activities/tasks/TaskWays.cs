/*
 * Opens the panels and calls the Lua functions that lead to a task's place. TaskKinds and
 * NManagerTask choose the way; nothing is kept here.
 */
namespace Client.Features;

/// <summary>Takes the player to where a task is done.</summary>
internal static class TaskWays
{
    private const int ShopSource = 7;
    private const int ShopSourceTask = 161;

    /// <summary>
    /// Without a LuaScriptMgr the call is dropped silently.
    /// </summary>
    public static void Script(string function, params object?[] values) => LuaScriptMgr.Instance?.CallLuaFunction(function, values);

    /// <summary>A panel that is opened directly stands without the lobby's menu.</summary>
    public static void Open(string panel, bool direct = false) => Views.Over(panel, direct ? Direct() : null);

    public static void ChangeName() => Views.Over("UIPlayerInfoPanel", NIntent.With((UIPlayerInfoPanel.AskForName, "")));

    public static void Trial() => Open("UITrial", direct: true);

    public static void Map(LevelType type)
    {
        var map = Direct();
        map.Push("PreLevelId", -1);
        map.Push("PreLevelType", type);
        map.Push("PreLevelTrace", false);
        Views.Over("UILevelMap", map);
    }

    /// <summary>
    /// A level that isn't in the map table leads nowhere, because its type has to be passed along.
    /// </summary>
    public static void Level(string function, int level)
    {
        if (NGlobal.MapInfoList[level] is { } map)
            Script(function, level, map.type);
    }

    public static void Shop()
    {
        // The source goes first, so that it is set by the time the panel opens.
        Script("SetShopMallSourceTypeAndSubType", ShopSource, ShopSourceTask);
        Script("OpenVipPanel");
    }

    public static void Gacha(LottoType type, bool over = false)
    {
        // Neither call below passes the type on, so it has to be set before the view opens.
        NGlobal.MGame.LottoPackage.LottoType = type;
        if (over)
            Open("UILottoGame");
        else
            Views.Replace("UILottoGame");
    }

    private static NIntent Direct() => NIntent.With((NViewContainerBase.DirectKey, ""));
}
