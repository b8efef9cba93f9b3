/*
 * Answers the touches of a hero, with one method for each kind of thing it meets. The methods
 * share one signature and pass their effect on by setting the other unit's state, with the details
 * in an NIntent, or by running this hero's own skills.
 */
namespace Client.Battle;

public partial class NActorHero
{
    private bool CPSame(NActor other, ContactInfo contact)
    {
        if (other is not NActorHero friend)
            return true;

        // A friend that has released its skill isn't woken again, but this hero's own skills for
        // the touch still run.
        if (!friend.ReleaseFSkill)
            friend.SetState(EActorState.EAS_FSkill, NIntent.With(("SkillType", ESkillType.FSkill)));
        ActionFSkillNow(SADict[ISkillIndex]?.SameFSkills ?? [], needEnd: false, friend);
        return true;
    }

    /// <summary>False keeps the model from turning.</summary>
    private bool CPDiff(NActor other, ContactInfo contact)
    {
        if (CanASkill)
        {
            // The counter rises on every touch with an active skill, so only the first one can
            // enter EAS_FirstAttack.
            if (_diffContacts++ == 0 && ASkill.FirstAttackSkill)
            {
                SetState(EActorState.EAS_FirstAttack, NIntent.With(("CPOwner", other), ("HitWeakPoint", contact.WeakPoint)));
            }

            ASkill.ActionAttack(other, contact.WeakPoint);
            if (ASkill.FirstAttackSkill)
                return false;
        }
        else
        {
            Looks.PlayEffect("OnAttack");
            Looks.PlayAudio("OnAttack");
            // The key must be there already, since the increment reads it first and throws if it
            // is missing.
            SkillCountDict[ISkillIndex]++;
            ActionFSkillNow(SADict[ISkillIndex]?.DiffFSkills ?? [], needEnd: false, other, contact.WeakPoint);
            Dir = contact.Dir;
            var bag = NIntent.With(("BlowAway", contact.MoreFollow), ("HitDir", Dir));
            // SetState2 plays the hit without changing CurState, so a sleeping unit stays in
            // EAS_Sleep.
            other.SetState2(EActorState.EAS_Hit, bag);
            if (AngerActions(AngerType.Attack1) is { Length: > 0 })
                other.DropAnger(AngerType.Attack1);
        }

        Looks.Strike();
        Looks.Animate(EAnimState.EAS_Skill01);
        return true;
    }

    private bool CPProp(NActor other, ContactInfo contact)
    {
        if (other is NActorProp { Show: true, Valid: false })
            other.SetState(EActorState.EAS_FSkill, NIntent.With(("NActorHero", this)));
        return true;
    }

    private bool CPRing(NActor other, ContactInfo contact)
    {
        if (other.CurState == EActorState.EAS_Dead || !other.Enabled)
            return false;

        other.SetState(EActorState.EAS_FSkill, NIntent.With(("NActorHero", this)));
        return true;
    }

    private bool CPScene(NActor other, ContactInfo contact)
    {
        Looks.PlayEffect("OnCollision");
        Looks.PlayAudio("OnCollision");
        other.SetState(EActorState.EAS_FSkill, NIntent.With(("NActorHero", this)));
        Dir = contact.Dir;
        // Comes after SetState and leaves CurState at EAS_FSkill.
        other.SetState2(EActorState.EAS_Hit, NIntent.With(("CollisionPos", contact.Point.ToVector())));
        return true;
    }
}
