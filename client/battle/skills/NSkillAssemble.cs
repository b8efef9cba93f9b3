namespace Client.Battle;

/// <summary>A group of skills that wait and fire together.</summary>
public sealed class NSkillAssemble
{
    private readonly int _origCD;

    public NSkillAssemble(NActor pOwner, int[] pIDs, int iCD, int iLevel)
    {
        Owner = pOwner;
        CD = _origCD = iCD;
        Level = iLevel;
        FSkills = new NFSkill?[pIDs.Length];
        for (int i = 0; i < pIDs.Length; i++)
        {
            if (pIDs[i] == 0)
                continue;

            if (NGlobal.FSkillInfoList[pIDs[i]] is not { } row)
            {
                Log.Error($"Can not find id {pIDs[i]} in FSkillInfoList");
                continue;
            }

            FSkills[i] = new NFSkill(pOwner, pIDs[i], row);
            Duration = TSMath.Max(Duration, row.DelayTime + row.Duration);
        }

        SameFSkills = Of(ESelectGroup.ESG_Same);
        DiffFSkills = Of(ESelectGroup.ESG_Diff);
    }

    public NActor Owner { get; }

    /// <summary>Turns that it still waits.</summary>
    public int CD { get; set; }
    public int Level { get; }

    /// <summary>One for each id; an id of 0 leaves a gap.</summary>
    public NFSkill?[] FSkills { get; }

    /// <summary>Those meant for friends, and those meant for enemies.</summary>
    public NFSkill?[] SameFSkills { get; }
    public NFSkill?[] DiffFSkills { get; }

    /// <summary>When the last of them has ended, were all fired at once.</summary>
    public FP Duration { get; }

    public int SkillCount => FSkills.Length;

    /// <summary>Lets one turn pass; at the end of the wait the skills fire and the wait begins anew.</summary>
    public NFSkill?[]? CanSpell()
    {
        if (CD > 0)
            CD--;
        if (CD != 0)
            return null;

        CD = _origCD;
        return FSkills;
    }

    public void SubWaitCount(int iSubWaitCount) => CD = Math.Max(CD - iSubWaitCount, 1);

    public bool ContainID(int iID)
    {
        foreach (var skill in FSkills)
        {
            if (skill is null)
                return false;
            if (skill.ID == iID)
                return true;
        }

        return false;
    }

    private NFSkill?[] Of(ESelectGroup group) => Array.FindAll(FSkills, skill => skill?.FSkillInfo.SelectGroup == group);
}
