using System.Globalization;

namespace Client.Features;

/// <summary>Hears what the player has just done and does all that depends on it.</summary>
public sealed partial class NManagerBehavior
{
    private const int NoLevel = -1;

    private int m_level = NoLevel;

    /// <summary>Begins a login: nothing of the player before remains.</summary>
    public void GameInit()
    {
        NGlobal.Instance?.StopRoutines();
        ReInit();
        NGlobal.MGame.InitDataPackage();
        NGlobal.MNetCache.ReInit();
        NGlobal.MNet.ReInit();
        NGlobal.ManagerCountdown?.RemoveAllCountdownEvent();
        LuaScriptMgr.Instance?.CallLuaFunction("GameInit");
    }

    public void ReInit() => m_level = NoLevel;

    /// <summary>The player's record was replaced.</summary>
    public void PlayInfo()
    {
        NForestRoot.Broadcast("_playerInfoUpdate");
        var player = NGlobal.MGame.playerInfo;
        if (m_level != NoLevel && player.Level != m_level)
            LevelUp(player);
        m_level = player.Level;
    }

    private static void LevelUp(PlayerInfo player)
    {
        NForestRoot.Broadcast("_functionOpen");
        NForestRoot.Broadcast("previous_function");
        NGlobal.MGame.SaveLastLogin(
            NGlobal.MGame.ZoneID.ToString(CultureInfo.InvariantCulture), player.Icon, player.Level.ToString(CultureInfo.InvariantCulture));
    }
}
