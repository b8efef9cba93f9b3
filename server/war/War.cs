using System.Text.Json.Serialization;

namespace Server;

/// <summary>All that is kept of a guild's war. Times are milliseconds, but for those that clients show: these are seconds.</summary>
internal sealed class War
{
    /// <summary>The places in <see cref="Sides"/>.</summary>
    public const int Own = 0, Enemy = 1, Nobody = -1;

    public int Map { get; set; }
    public int Number { get; set; }
    public WarSide[] Sides { get; set; } = [];
    public List<Fort> Forts { get; set; } = [];
    public List<Fighter> Fighters { get; set; } = [];

    public long Begins { get; set; }
    public long Ends { get; set; }

    /// <summary>Until when it is decided.</summary>
    public long Now { get; set; }
    public long NextGain { get; set; }

    public bool IsOver { get; set; }
    public int Winner { get; set; } = Nobody;

    /// <summary>What has happened is numbered, and clients take it in by these numbers.</summary>
    public int LastEvent { get; set; }

    /// <summary>What has happened since the war was read.</summary>
    [JsonIgnore]
    public List<GuildBattleOneEventMsg> News { get; } = [];

    public Fort Fort(int id) => Forts.Find(fort => fort.Id == id) ?? throw new RefusedException(ErrorCode.GUILD_BATTLE_CANNOT_GET_POINT_INFO);

    public Fighter? Fighter(int side, long id) => Fighters.Find(fighter => fighter.Side == side && fighter.Id == id);

    public void Tell(GuildBattleEventType type, Action<GuildBattleOneEventMsg> fill)
    {
        var news = new GuildBattleOneEventMsg { EventId = ++LastEvent, Type = type };
        fill(news);
        News.Add(news);
    }
}
