namespace Client.Platform;

public sealed partial class NManagerPlatform
{
    private const string Rated = "ratedGameStatus";
    private const string Occasion = "af_ratedgame_type";

    /// <summary>After a success, asks the player to rate the game: once for each occasion, and never again once the player has.</summary>
    /// <param name="index">The occasion's switch in the client's configuration.</param>
    public void RatedGame(string type, int index)
    {
        string asked = type + "GameStatus";
        if (Preferences.GetInt(Rated, -1) >= 0 || Preferences.GetInt(asked, -1) >= 0
            || (NGlobal.SysConfig.GetIntArrayValue("ratedGameOpenStatus") ?? []).ElementAtOrDefault(index) < 1)
            return;

        Preferences.Set(asked, 1);
        Preferences.Set(Occasion, type);
        PlatformImpl.RatedGame(NManagerLanguage.TextByKeyAndValue("rated_game_content"),
            NManagerLanguage.TextByKeyAndValue("rated_game_leftdes"), NManagerLanguage.TextByKeyAndValue("rated_game_rightdes"));
    }

    /// <summary>The player goes to rate the game.</summary>
    public void SaveRatedStatus()
    {
        Preferences.Set(Rated, 1);
        NManagerAnalytics.Instance.EventAppsFlyer("af_ratedgame", ("af_type", Preferences.GetText(Occasion)));
        Browser.Open(NGameConfig.UpdateUrl);
    }
}
