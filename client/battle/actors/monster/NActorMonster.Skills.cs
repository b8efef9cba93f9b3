namespace Client.Battle;

/// <summary>Skills that wait for their turn, for touches, or for the monster to be hurt.</summary>
public partial class NActorMonster
{
    private static readonly EBuffType[] SkillBlocks =
        [EBuffType.EBT_Stun, EBuffType.EBT_Silence, EBuffType.EBT_Stun2, EBuffType.EBT_Silence2, EBuffType.EBT_Stun3];

    private readonly List<NFSkill?> _readySkills = [];
    private bool[] _thresholdsPassed = [];
    private int _readySlot;
    private int _hits;

    public override int[] CurCDs
    {
        get => SADict.Waits;
        set => SADict.Waits = value;
    }

    public override bool CanSkill()
    {
        if (Helpless || SADict.CountDown(_readySkills) is not { } slot)
            return false;

        _readySlot = slot;
        return true;
    }

    /// <summary>Whether no buff keeps it from answering a hit.</summary>
    protected bool CanUseSkill() => !BuffQueue.BuffObjList.Exists(static buff => SkillBlocks.Contains(buff.BuffType));

    protected override void InitSkill()
    {
        if (Row.FSkillIDs is not { } groups)
        {
            // Some only answer those who touch or hurt them, and obstacles do nothing at all.
            if (this is not NActorBarrier && (Row.HitCountSkillIDs ?? Row.HPPercentSkillIDs ?? Row.BattlecrySkillIDs) is null)
                Log.Warning($"{ActorInfo.ID} {ActorInfo.ElementName} has no skill!");
            return;
        }

        InitSkill(groups.Select((ids, i) => (i, ids, i < Row.FSkillCDs?.Length ? Row.FSkillCDs[i] : 0, Map?.monsterRank ?? 0)));
        for (int i = 0; i < groups.Length; i++)
            SkillCountDict[i] = 0;
    }

    protected override void StateFSkill(NIntent? nParams)
    {
        if (HP > 0)
        {
            SkillCountDict[_readySlot] = SkillCountDict.GetValueOrDefault(_readySlot) + 1;
            ActionFSkillNow(_readySkills, needEnd: true);
        }
        else if (CurState != EActorState.EAS_Dead)
        {
            SetState(EActorState.EAS_Dead);
        }
    }

    /// <summary>Skills that wait for its health to fall below a share, each once.</summary>
    private void UseHPPercentSkill()
    {
        if (Row.HPPercent is null || !CanUseSkill())
            return;

        for (int i = 0; i < Math.Min(Row.HPPercent.Length, _thresholdsPassed.Length); i++)
        {
            if (_thresholdsPassed[i] || HP / OrigHP > Row.HPPercent[i])
                continue;

            _thresholdsPassed[i] = true;
            FireNow(Row.HPPercentSkillIDs![i]);
        }
    }

    /// <summary>Skills that every so many touches set off.</summary>
    private void UseHitCountSkill()
    {
        if (Row.HitCount is null || !CanUseSkill())
            return;

        for (int i = 0; i < Math.Min(Row.HitCount.Length, Row.HitCountSkillIDs?.Length ?? 0); i++)
        {
            if (Row.HitCount[i] != 0 && _hits % Row.HitCount[i] == 0)
                FireNow(Row.HitCountSkillIDs![i]);
        }
    }

    private void FireNow(int skill) => NGlobal.MAction.OnFollowUp(skill, Place, this);
}
