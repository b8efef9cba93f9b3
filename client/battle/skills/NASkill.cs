/*
 * Drives a hero's skill through the parts found in the hero's slots: each Action method fires its
 * slot's skills, and a clock callback goes on once the slot's duration is over. BeginASkill must
 * come first, since it sums the counts that the stand and first-blow callbacks lower; at zero the
 * skill ends. The stop part ends it whatever the count.
 */
namespace Client.Battle;

/// <summary>
/// A hero's active skill. It takes the place of a plain launch: stand, run with other contacts, and a last blow
/// where the run ends, each part present or not.
/// </summary>
public sealed class NASkill(NActorHero hero, int id, NASkillInfo? row, int cd, int level, Action ended)
{
    private readonly string? _bornEffect = EffectTexts.EffectDict(row?.Effect ?? "").GetValueOrDefault("OnBorn");
    private int _left;

    public int ID { get; } = id;
    public int Level { get; } = level;
    public NASkillInfo? ASkillInfo { get; } = row;

    /// <summary>Turns until it is charged.</summary>
    public int CD { get; set; } = cd;

    public bool StandSkill => Slot(NActorHero.ASkillStandIndex) != null;
    public bool FirstAttackSkill => Slot(NActorHero.ASkillFirstAttackIndex) != null;
    public bool AttackSkill => Slot(NActorHero.ASkillAttackIndex) != null;
    public bool StopSkill => Slot(NActorHero.ASkillStopIndex) != null;

    private static NManagerUpdate Clock => NGlobal.ManagerUpdate;

    /// <summary>Acts in one direction only, and so aims far.</summary>
    public bool IsRange() => ASkillInfo?.RangeTypes?.Length == 1;

    public void BeginASkill()
    {
        _left = 0;
        // An absent part adds nothing. Counts of 1 for standing and 2 for the first blow make 3,
        // so 2 are left after standing and the hero runs.
        for (int key = NActorHero.ASkillStandIndex; key <= NActorHero.ASkillStopIndex; key++)
            _left += Slot(key)?.SkillCount ?? 0;
        if (_bornEffect != null)
            hero.Looks.PlayEffect("OnASkillBorn", _bornEffect);
    }

    public void ActionStand()
    {
        if (Slot(NActorHero.ASkillStandIndex) is not { } slot)
        {
            // Without a stand part the skill ends here only if no part has a count; otherwise End
            // returns and changes nothing.
            End(atOnce: false);
            return;
        }

        hero.ActionFSkillNow(slot.FSkills, needEnd: false);
        Clock.StartCoroutine(slot.Duration, () =>
        {
            _left -= slot.SkillCount;
            if (_left == 0)
                End(atOnce: false);
            else
                hero.SetState(EActorState.EAS_Run);
        });
    }

    public void ActionFirstAttack(NActor? pTo, bool weak)
    {
        if (Slot(NActorHero.ASkillFirstAttackIndex) is not { } slot)
        {
            End(atOnce: false);
            return;
        }

        hero.ActionFSkillNow(slot.FSkills, needEnd: false, pTo, weak);
        Clock.StartCoroutine(slot.Duration, () =>
        {
            hero.Looks.Animate(EAnimState.EAS_Idle);
            _left -= slot.SkillCount;
            // With a count left and no attack part, the run resumes here and End does nothing;
            // with an attack part, the callback of ActionAttack resumes it.
            if (_left != 0 && !AttackSkill)
                RunOn();
            End(atOnce: false);
        });
    }

    public void ActionAttack(NActor? pTo, bool weak)
    {
        if (Slot(NActorHero.ASkillAttackIndex) is not { } slot)
            return;

        hero.ActionFSkillNow(slot.FSkills, needEnd: false, pTo, weak);
        // This callback leaves _left as it is and only resumes the run.
        Clock.StartCoroutine(slot.Duration, RunOn);
    }

    public void ActionStop(NActor pTo)
    {
        if (Slot(NActorHero.ASkillStopIndex) is not { } slot)
        {
            End(atOnce: true);
            return;
        }

        hero.ActionFSkillNow(slot.FSkills, needEnd: false, pTo);
        Clock.StartCoroutine(slot.Duration, () => End(atOnce: true));
    }

    private NSkillAssemble? Slot(int key) => hero.SADict[key];

    /// <summary>Goes on with the run that the first blow has interrupted; a run that has ended stays ended.</summary>
    private void RunOn()
    {
        if (hero.CurState != EActorState.EAS_FirstAttack)
            return;

        hero.Looks.Animate(EAnimState.EAS_Run);
        hero.CurState = EActorState.EAS_Run;
    }

    private void End(bool atOnce)
    {
        if (_left != 0 && !atOnce)
            return;

        hero.Looks.StopEffect("OnASkillBorn");
        // The callback comes before CalculateTurn, so what it changes is in place when the turn is
        // reckoned.
        ended();
        hero.CalculateTurn();
    }
}
