using System.Globalization;

namespace Client.Features;

/// <summary>Where the player stands on the map being explored, as the server has told it.</summary>
public sealed class NDataRemainsPackage : NDataPackage
{
    private int m_fight_myFightNum;

    /// <summary>What was done last on each cell.</summary>
    public Dictionary<int, AlreadyIndexsAndThing> AlreadyEventIndexs { get; } = [];
    public List<int> PlayerIds { get; } = [];

    public int MapId { get; set; }
    public int LevelId { get; set; }

    /// <summary>The events that gave the weapon and the shoes; 0 for none.</summary>
    public int WeaponId { get; set; }
    public int ShoesId { get; set; }

    public int SyncBuyEnergyCount { get; set; }
    public int SyncBuyEnergyCost { get; set; }

    /// <summary>The hero's cell.</summary>
    public int Beginindex { get; set; } = 1;

    /// <summary>What the weapon adds to the strength, in percent.</summary>
    public int Add_Fight { get; set; }
    public int Reduce_Energy { get; set; }

    /// <summary>Pays the steps.</summary>
    public int Energy { get; set; }

    public bool Fight_IsPlayAnimFinish { get; set; }

    /// <summary>The hero that walks the map.</summary>
    public int Fight_MyActorId { get; set; }
    public int Fight_EnemyActorId { get; set; }
    public bool Fight_IsMyWin { get; set; }

    /// <summary>What is left of each side's strength, and what was before the last fight.</summary>
    public int Fight_MyBlood { get; set; }
    public int Fight_MyLastBlood { get; set; }
    public int Fight_EnemyBlood { get; set; }
    public int Fight_EnemyLastBlood { get; set; }
    public int Fight_EnemyFightNum { get; set; }

    /// <summary>The whole strength, with what the weapon adds.</summary>
    public int Fight_MyFightNum
    {
        get => (int)MathF.Floor((Add_Fight / 100f + 1) * m_fight_myFightNum);
        set => m_fight_myFightNum = value;
    }

    /// <summary>The event on the map that the player deals with.</summary>
    public NDataRemainsEventInfo? CurrentEventInfo { get; set; }

    /// <summary>Takes over the reply to entering a map.</summary>
    /// <param name="playerIds">The team, as "110001;110002;"; empty if it stays.</param>
    /// <param name="hp">What is left of its strength.</param>
    public void InitRemainsData(byte[] luaStr, string playerIds, int hp, int fightNum, int levelID)
    {
        var map = Wire.Decode<EnterRemainsMapResponse>(luaStr);
        AlreadyEventIndexs.Clear();
        foreach (var done in map.AlreadyIndexsAndThing)
        {
            if (done.IndexId > 0)
                AlreadyEventIndexs[done.IndexId] = done;
        }

        (WeaponId, ShoesId, Energy, MapId, Beginindex) = (map.WeaponId, map.ArmorsId, map.MapEnergy, map.MapId, map.Index);
        (LevelId, m_fight_myFightNum, Fight_MyBlood) = (levelID, fightNum, hp);
        if (map.SyncBuyEnergy is { } bought)
            (SyncBuyEnergyCount, SyncBuyEnergyCost) = (bought.BuyCount, bought.Cost);

        if (playerIds.Length > 0)
        {
            PlayerIds.Clear();
            foreach (var piece in playerIds.Split(';'))
            {
                if (int.TryParse(piece, CultureInfo.InvariantCulture, out int id))
                    PlayerIds.Add(id);
            }

            Fight_MyActorId = PlayerIds.FirstOrDefault();
        }

        CurrentEventInfo = null;
    }

    /// <summary>The cells that were searched.</summary>
    public List<int> GetExploredIndex() => [.. AlreadyEventIndexs.Values.Where(done => done.ThingId >= 1
        && NGlobal.NDataRemainsEventInfoList[done.ThingId]?.ExecutionType == (int)EventExecutionType.Explore).Select(done => done.IndexId)];
}
