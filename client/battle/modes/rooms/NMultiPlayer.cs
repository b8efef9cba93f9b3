using System.Globalization;

namespace Client.Battle;

/// <summary>One player of a room's battle: whose turns are theirs, and what has come from their device.</summary>
public sealed class NMultiPlayer(string sPlayerID, int iPlayerIndex)
{
    private readonly List<_NActor> m_pActorList = [];

    public string PlayerID => sPlayerID;

    public long UserId => long.Parse(sPlayerID.Split('$')[1], CultureInfo.InvariantCulture);

    /// <summary>The seat, which their heroes show.</summary>
    public int PlayerIndex => iPlayerIndex;

    /// <summary>Has come to the battle.</summary>
    public bool Prepare { get; set; }

    /// <summary>Stands where everybody waits for the others.</summary>
    public bool SyncData { get; set; }

    /// <summary>A launch of this turn has been carried out, or its end. Neither counts twice.</summary>
    public bool DirtyAttack { get; set; }
    public bool DirtyStepActor { get; set; }

    public EActorSide ActorSide { get; set; }
    public int ActorLength => m_pActorList.Count;

    private IEnumerable<NActorHero> Heroes => m_pActorList.Select(static entry => entry.Actor).OfType<NActorHero>();

    /// <summary>How a battle calls a player: "1$1001".</summary>
    public static string NameOf(int zone, long player) => string.Create(CultureInfo.InvariantCulture, $"{zone}${player}");

    public void AddActor(int iTurnIndex, string sInstanceID) => m_pActorList.Add(new(iTurnIndex, sInstanceID));

    /// <summary>Takes over the heroes of a player who has left.</summary>
    public void AddActors(NMultiPlayer pMultiPlayer) => m_pActorList.AddRange(pMultiPlayer.m_pActorList);

    /// <summary>Finds the heroes on the field; one who isn't there stays as it was.</summary>
    public void SetActor(List<NActor> pActorList)
    {
        foreach (var entry in m_pActorList)
        {
            if (pActorList.Find(actor => actor.InstanceID == entry.InstanceID) is { } found)
                entry.Actor = found as NActorHero;
        }
    }

    public int GetActorTurnIndex(int iIndex) => m_pActorList[iIndex].TurnIndex;

    public bool Has(NActor? hero) => Heroes.Contains(hero);

    public bool CurrentTurnIndex(int iTurnIndex) => m_pActorList.Exists(entry => entry.TurnIndex == iTurnIndex);

    /// <summary>Places the heroes on their side's places from a certain one on; tells how many they are.</summary>
    public int SetPos(int iIndex)
    {
        var places = ActorSide == EActorSide.EAS_Attack ? NGlobal.ParameterInfo.MPVPAttackPoss : NGlobal.ParameterInfo.MPVPDefencePoss;
        for (int i = 0; i < m_pActorList.Count; i++)
        {
            if (m_pActorList[i].Actor is { } hero && places.ElementAtOrDefault(iIndex + i) is var place && iIndex + i < places.Length)
                hero.Node.PlaceAt(place.ToVector());
        }

        return m_pActorList.Count;
    }

    /// <summary>Shows whose the heroes are.</summary>
    public void RefreshUIPlayerIndex() => RefreshUIPlayerIndex(PlayerIndex);

    public void RefreshUIPlayerIndex(int iPlayerIndex)
    {
        foreach (var hero in Heroes)
            hero.RefreshUIPlayerIndex(iPlayerIndex);
    }

    public void RefreshUIState(EMulitiPlayerState eState)
    {
        foreach (var hero in Heroes)
            hero.RefreshUIState(eState);
    }

    public void CleanDirty() => DirtyAttack = DirtyStepActor = false;

    private sealed class _NActor(int turn, string instance)
    {
        public int TurnIndex => turn;
        public string InstanceID => instance;
        public NActorHero? Actor { get; set; }
    }
}
