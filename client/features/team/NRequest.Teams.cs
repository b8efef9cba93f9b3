namespace Client.Net;

/// <summary>The teams that the server keeps, one for each kind of battle.</summary>
public static partial class NRequest
{
    private const string TeamPicker = "UISelectActor";

    /// <summary>Lets the player choose a team and go. The server's own copy is only asked for when there is none here.</summary>
    public static void RequestPlayerTeam(int index, bool isRoomer)
    {
        var slot = (PlayerTeamIndex)index;
        WithSavedTeam(slot, team => OpenTeamPicker(slot, team, isRoomer));
    }

    /// <summary>The same for a mode that heroes of the guild can be hired for. Whoever has left the guild since keeps the one he has paid for.</summary>
    public static void RequestPlayerTeam(PlayerTeamIndex team, GuildMercenaryIndex mode)
    {
        var game = NGlobal.MGame;
        game.GuestsFor(mode).Clear();
        if (game.playerInfo.Level < NGlobal.SysConfig.GetIntConfigValue("MercenaryRequestLevel"))
        {
            RequestPlayerTeam((int)team, isRoomer: false);
            return;
        }

        LoadGuests(mode, () => RequestPlayerTeam((int)team, isRoomer: false));
    }

    /// <summary>Asks whom the guild lends for this mode now.</summary>
    public static void LoadGuests(GuildMercenaryIndex mode, Callback callback) => RequestShowGuildMercenary((int)mode, reply =>
    {
        var guests = NGlobal.MGame.GuestsFor(mode);
        guests.Clear();
        guests.AddRange(reply.MercenaryInfo);
        callback();
    });

    /// <summary>Saves a team; heroes and places that aren't given stay as they are.</summary>
    public static void UpdatePlayerTeam(int index, int teamId, string? playerIds, int shenShouId, string? positions, Callback callback)
    {
        var slot = (PlayerTeamIndex)index;
        var saved = NGlobal.MGame.GetPlayerTeam(slot);
        var request = new UpdatePlayerTeamRequest
        {
            PlayerCardIds = string.IsNullOrEmpty(playerIds) ? saved?.PlayerCardIds ?? "" : playerIds,
            TeamId = teamId,
            PositionInfos = string.IsNullOrEmpty(positions) ? saved?.PositionInfos ?? "" : positions,
            ShenShouId = shenShouId,
        };
        Send(Rpcs.UpdatePlayerTeam, request, _ =>
        {
            NGlobal.MGame.SetPlayerTeam(slot, request.PlayerCardIds, request.TeamId, request.PositionInfos, request.ShenShouId);
            if (slot == PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack)
                NGlobal.MGame.MasterPvpPlayerIds = request.PlayerCardIds;
            callback();
        });
    }

    private static void WithSavedTeam(PlayerTeamIndex slot, Action<PlayerTeamResponse> use)
    {
        bool asksAnew = slot is PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack or PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Defend;
        if (NGlobal.MGame.GetPlayerTeam(slot) is { } team && !asksAnew)
        {
            use(team);
            return;
        }

        Send(Rpcs.PlayerTeam, new() { TeamIndex = slot }, reply =>
        {
            NGlobal.MGame.SetPlayerTeam(slot, reply);
            use(reply);
        });
    }

    /// <summary>Goes on when the server has this team; it isn't told what it knows.</summary>
    private static void WithTeam(PlayerTeamIndex slot, string playerIds, int teamId, int shenShouId, Callback callback)
    {
        if (NGlobal.MGame.GetPlayerTeam(slot) is { } team && team.PlayerCardIds == playerIds && team.TeamId == teamId && team.ShenShouId == shenShouId)
            callback();
        else
            UpdatePlayerTeam((int)slot, teamId, playerIds, shenShouId, "", callback);
    }

    /// <summary>The same for modes that take any team that the server has.</summary>
    private static void WithAnyTeam(int index, string playerIds, int teamId, int shenShouId, Callback callback)
    {
        if (NGlobal.MGame.ChangePlayerTeam(playerIds, teamId, shenShouId))
            callback();
        else
            UpdatePlayerTeam(index, teamId, playerIds, shenShouId, "", callback);
    }

    /// <param name="sweepPower">The power that passes the level without a battle; none for a team that fights.</param>
    private static void OpenTeamPicker(PlayerTeamIndex slot, PlayerTeamResponse team, bool isRoomer, int? sweepPower = null)
    {
        // Their figures are read while the server answers.
        foreach (int id in NManagerGame.ParsePlayerTeam(team.PlayerCardIds))
        {
            if (NGlobal.MGame.CardInfoPackage.GetOwnedCards().Find(hero => hero.Id == id) is { } member)
                ActorModels.Prepare(member.ActorId);
        }

        // Beasts recover over night like the heroes, and may fight for a new guild.
        if (TeamKinds.Of(slot).AsksForBeast)
            RequestShenShouInfo(Open);
        else
            Open();

        void Open() => RequestPlayerActorListOwnedCardAfter(() =>
        {
            var data = NIntent.With(("SelectTeamIndex", slot), ("SelectData", team), ("SelectRoomer", isRoomer));
            if (sweepPower is { } power)
            {
                // No beast comes along, so the scripts have none to ask for.
                data.Push("SelectSD", true);
                data.Push("SelectTeamPower", power);
                NContainerLobby.Instance?.ReplaceView(TeamPicker, data);
            }
            else
            {
                HandleReplaceViewLua(TeamPicker, data);
            }
        });
    }
}
