namespace Client.Battle;

public abstract partial class NActor
{
    private bool _hasFired;

    /// <summary>Replaces the groups of skills; a group is its key, its skills, its wait and its level.</summary>
    protected void InitSkill(IEnumerable<(int Key, int[] IDs, FP CD, int Level)> groups)
    {
        var slots = new SkillSlots();
        foreach (var (key, ids, cd, level) in groups)
            slots.Add(key, new NSkillAssemble(this, ids, (int)cd.AsFloat(), level));
        SADict = slots;
    }

    /// <summary>The first group that contains a skill.</summary>
    public NSkillAssemble? SkillAssemble(int iID)
    {
        foreach (var (_, slot) in SADict)
        {
            if (slot.ContainID(iID))
                return slot;
        }

        return null;
    }

    public int SkillLevel(int iID) => SkillAssemble(iID)?.Level ?? 0;

    /// <summary>Whether it can use a skill in this turn. Asking counts the waits down, so ask once a turn.</summary>
    public virtual bool CanSkill() => false;

    /// <summary>Fires skills one after another and returns how long that takes.</summary>
    public FP ActionFSkillNow(IReadOnlyList<NFSkill?> skills, bool needEnd, NActor? pTo = null, bool weak = false)
    {
        var length = Chain(skills, pTo, weak);
        if (needEnd)
            Clock.StartCoroutine(length, WaitFSkillEnd);
        return length;
    }

    /// <summary>Fires two lists side by side; the turn goes on when the longer one has ended.</summary>
    protected void ActionFSkillNow(IReadOnlyList<NFSkill?> skills, IReadOnlyList<NFSkill?> passiveSkills)
    {
        var passive = Chain(passiveSkills, null, false);
        var own = Chain(skills, null, false);
        Clock.StartCoroutine(TSMath.Max(own, passive), WaitFSkillEnd);
    }

    protected virtual void WaitFSkillEnd() => CalculateTurn();

    public NBuffObj? AddBuff(NBuffInfo pBuffInfo, NActor pFrom, int iFSkillID, TSVector vPos) =>
        BuffQueue.Add(pFrom, pBuffInfo, iFSkillID, vPos);

    public void DoBuff(bool weak) => BuffQueue.DoBuff(weak);

    /// <summary>A group of so many units has left the field altogether.</summary>
    public static bool DeadAll(List<NActor> pList, int iSum) =>
        pList.Count == iSum && !pList.Exists(static actor => actor.Alive() && actor.Node.ActiveInHierarchy);

    /// <summary>The level of a hero's look, -1 for all others.</summary>
    public virtual int GetAvatarLevel() => -1;

    /// <summary>The stars of the weapon that only this hero can carry, -1 for none.</summary>
    public virtual int GetZhuanWuStar() => -1;

    private FP Chain(IReadOnlyList<NFSkill?> skills, NActor? pTo, bool weak)
    {
        var time = FP.Zero;
        _hasFired = false;
        for (int i = 0; i < skills.Count; i++)
        {
            if (skills[i] is not { } skill)
                continue;

            time += skill.DelayTime;
            skill.Action(Place, time, pTo, weak);
            _hasFired = true;
            time += skill.Duration;
        }

        return time;
    }
}
