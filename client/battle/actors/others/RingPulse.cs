namespace Client.Battle;

/// <summary>What a ring does to those it has caught. It goes on when the ring has ended and its object serves another one.</summary>
public sealed record RingPulse(FollowUp[] Skills, int FSkillID, NActor From, TSVector Place, List<NActor> Targets, bool Weak)
{
    public void Strike()
    {
        if (Weak)
        {
            foreach (var boss in NGlobal.MPhase.ActiveBoss)
                boss.WeakPoint.WeakNow();
        }

        foreach (var follow in Skills)
        {
            var hit = NFSkill.Filter(follow.Skill, Place, From, Targets).Actors.FindAll(Targets.Contains);
            foreach (var target in hit)
            {
                if (follow.Skill.Refresh)
                {
                    NGlobal.MAction.OnFollowUp(FSkillID, follow, Place, From, Weak);
                    continue;
                }

                var direction = (target.Place - Place).ToVector2().Normalized;
                NGlobal.MAction.OnActions(FSkillID, target.Place, From, target, [.. hit], direction, follow.Actions, Weak);
            }
        }
    }
}
