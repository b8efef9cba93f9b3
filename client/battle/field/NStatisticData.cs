namespace Client.Battle;

/// <summary>What one unit has done in a battle.</summary>
public sealed class NStatisticData(NActor actor)
{
    public int ActorID { get; } = actor.ActorInfo.ID;
    public string InstanceID { get; } = actor.InstanceID;
    public string ActorName { get; } = actor.ActorInfo.ElementName;
    public EActorType ActorType { get; } = actor.Type;
    public int Star { get; } = actor.Star;
    public int Quality { get; } = actor.Quality;
    public int Level { get; } = actor.Level;

    /// <summary>How often it has used each of its skills, by the key of the skill.</summary>
    public Dictionary<int, int> SkillCountDict { get; } = actor.SkillCountDict;

    public FP DamageData { get; set; }
    public FP CureData { get; set; }
    public FP BearDamage { get; set; }

    public void Add(NStatisticData pData)
    {
        DamageData += pData.DamageData;
        CureData += pData.CureData;
        BearDamage += pData.BearDamage;
    }
}
