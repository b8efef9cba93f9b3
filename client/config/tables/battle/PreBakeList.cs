namespace Client.Config;

/// <summary>What has to be loaded before units with these skills can fight.</summary>
public sealed class PreBakeList
{
    private readonly HashSet<int> _path = [];

    /// <summary>Names, each once.</summary>
    public List<string> Effects { get; } = [];
    public List<string> Audios { get; } = [];

    /// <summary>Units that the skills summon; one that several skills summon stands there as often.</summary>
    public List<int> Summons { get; } = [];

    /// <summary>Monsters that others turn into.</summary>
    public List<int> Monsters { get; } = [];

    /// <summary>Adds the names of cells of the form "moment:name,name;moment:name".</summary>
    public void Add(string effects, string audios)
    {
        NDataElement.AddList(NDataElement.String2Array(effects), Effects);
        NDataElement.AddList(NDataElement.String2Array(audios), Audios);
    }

    /// <summary>Adds what fight skills need, with all that follows from them.</summary>
    public void AddFSkills(IEnumerable<int>? ids)
    {
        foreach (var id in ids ?? [])
        {
            if (NGlobal.FSkillInfoList[id] is { } skill)
                AddFSkill(skill);
            else
                Log.Error($"Can not find id {id} in NGlobal.FSkillInfoList");
        }
    }

    private void AddFSkill(NFSkillInfo skill)
    {
        // A skill that comes back to itself ends here.
        if (!_path.Add(skill.ID))
            return;

        NDataElement.AddList([skill.Effect], Effects);
        NDataElement.AddList([skill.Audio], Audios);

        foreach (var action in NFSkillInfo.String2ActionInfos(skill.ActionInfo) ?? [])
        {
            if (action.RingInfo is { } ring)
            {
                Follow(ring.Effect, ring.Audio, ring.ActionIDs, ring.NewActionIDs);
                if (ring.SummonActor != 0)
                    Summons.Add(ring.SummonActor);
            }
            else if (action.BuffInfo is { } buff)
            {
                Follow(buff.Effect, buff.Audio, buff.ActionIDs, buff.NewActionIDs, buff.PassiveActionIDs);
                if (buff.Type == EBuffType.EBT_ChangeMonster)
                    Monsters.Add(buff.Param1.AsInt());
                else if (buff.Type is EBuffType.EBT_LowBlood or EBuffType.EBT_HighBlood or EBuffType.EBT_SameSummon)
                    AddFSkills([buff.Param3.AsInt()]);
            }
            else if (action.BoltInfo is { } bolt)
            {
                Follow(bolt.Effect, bolt.Audio, bolt.ActionIDs, bolt.NewActionIDs);
            }
        }

        _path.Remove(skill.ID);
    }

    private void Follow(string effects, string audios, params int[]?[] skills)
    {
        Add(effects, audios);
        foreach (var ids in skills)
            AddFSkills(ids);
    }
}
