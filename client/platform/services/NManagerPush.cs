namespace Client.Platform;

/// <summary>Names the groups of players whose news this one wants to get while the game is closed.</summary>
public sealed class NManagerPush
{
    private const int GuildWar = 9;

    /// <summary>Zones below each number belong to its region.</summary>
    private static readonly (int Zone, int Region)[] Regions = [(1900, 11), (2000, 19), (2900, 21), (3000, 29), (4000, 31), (8000, 61)];

    public static NManagerPush Instance { get; } = new();

    /// <summary>The service that brings the news. Without one the groups are only written to the log.</summary>
    public static Action<IReadOnlyList<string>, string>? Service { get; set; }

    /// <summary>Asks for notifications when the player first meets something that is worth one.</summary>
    public void OpenPush(EFirstPushState firstPushState)
    {
        string text = firstPushState switch
        {
            EFirstPushState.FirstSkillPoint => "push_skill_point",
            EFirstPushState.FirstGetHeart => "push_get_heart",
            EFirstPushState.FirstPlayPvp => "push_play_pvp",
            EFirstPushState.FirstGuild => "push_guildbattle",
            _ => "",
        };
        Views.Ask(NManagerLanguage.TextByKeyAndValue(text), EMessageType.EMT_TWOBTN, SetPushData);
        NGlobal.MGame.GamePackage.SetPushTag(firstPushState, true);
    }

    public void SetPushData()
    {
        var game = NGlobal.MGame;
        int wanted = game.AllSetValue(), language = (int)NGameConfig.Language;
        int region = Regions.FirstOrDefault(known => game.ZoneID < known.Zone).Region;
        var tags = new List<string>();
        for (int bit = 0; bit <= GuildWar; bit++)
        {
            if ((wanted & 1 << bit) != 0)
                tags.Add(bit < GuildWar ? $"t_{language}_{1 << bit}" : $"t_{region}_{language}_{1 << bit}");
        }

        string alias = $"u_{game.ZoneID}_{game.playerInfo.UserId}";
        Log.Info($"tags : {string.Join(',', tags)}, alias : {alias}");
        Service?.Invoke(tags, alias);
    }
}
