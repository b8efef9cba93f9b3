/*
 * Gives Lua scripts static entry points to the campaign, its teams and the arena. Most calls pass
 * straight on to NRequest, which talks to the server; the two that open a level only pack a bag
 * and hand it to the callback before they return.
 */
namespace Client.Lua;

public static partial class NToLuaInterface
{
    /// <summary>Hands over what the panel of a level opens with.</summary>
    public static void OpenLevelInfo(int levelId, Callback<NIntent> callback)
    {
        // Stops an unknown id here, since UILevelInfo would ignore it silently and leave the panel
        // unfilled.
        if (NGlobal.MapInfoList[levelId] is null)
            throw new ArgumentOutOfRangeException(nameof(levelId), levelId, "There is no such level.");

        var bag = NIntent.Create();
        // Pushed as text because the readers of this key, such as UILevelInfo and
        // NEventDropContainer, fetch a string and parse it.
        bag.Push("LevelInfoId", levelId.AsText());
        // May be null for a level without a record, which UILevelInfo shows as no stars.
        bag.Push("NetLevelData", NGlobal.MGame.LevelDataByLevelId(levelId));
        callback(bag);
    }

    public static void OpenLevel(int levelId, LevelType levelType, Callback<NIntent> callback) =>
        callback(NIntent.With(("PreLevelId", levelId), ("PreLevelType", levelType)));

    public static void WantFightNumberRequest(Callback<WantFightNumberResponse> callback) => NRequest.RequestWantFightNumber(callback);

    public static void RequestLevelMopUp(int levelId, int time) => NRequest.LevelMopUp(levelId, time, null);

    /// <summary>Saves the heroes of the campaign's team.</summary>
    public static void RequestUpdateTeam(string playerIds, Callback callback) => NRequest.SaveTeam(PlayerTeamIndex.PlayerTeam_Pve, playerIds, callback);

    /// <summary>Goes straight into a level with these heroes.</summary>
    public static void PVELevelStart(int levelId, string playerIds) => NRequest.LevelStart(levelId, playerIds);

    /// <summary>Saves where the heroes of a team stand. The team must have been loaded.</summary>
    public static void RequestUpdateTeamStance(PlayerTeamIndex index, string stances, Callback callback)
    {
        // Relies on the order of the enum: whatever lies between these two members is saved as an
        // arena team, so a member added in between would go this way too.
        if (index is >= PlayerTeamIndex.PlayerTeam_APVP_Attack_team1 and <= PlayerTeamIndex.PlayerTeam_APVP_Defence_team3)
        {
            UpdateAPVPPlayerStance(index, stances, callback);
            return;
        }

        // The request carries the whole team, not just the stances, so the id, cards and ShenShou
        // are filled in from the loaded team and go back unchanged.
        var team = NGlobal.MGame.GetPlayerTeam(index) ?? throw new InvalidOperationException($"The team {index} isn't loaded.");
        NRequest.UpdatePlayerTeam((int)index, team.TeamId, team.PlayerCardIds, team.ShenShouId, stances, callback);
    }

    public static void UpdateAPVPPlayerStance(PlayerTeamIndex teamIndex, string stance, Callback callback) => NRequest.SaveArenaStance(teamIndex, stance, callback);

    /// <summary>Opens the arena.</summary>
    public static void OpenPVP(bool isDirect) => NRequest.ShowCompetitionRequest(null, isDirect);

    public static void RequestAttackPlayerTeam(bool isDirect) => NRequest.ShowCompetitionRequest(null, isDirect);

    public static void RequestCloisterPlayerTeam(int needPower) => NRequest.RequestCloisterPlayerTeam(needPower);
}
