/*
 * Turns what happens to heroes and their gear into counted kinds of behaviour. Each method names
 * the kinds that one action counts for and passes them to Task or Done; some then tell
 * NManagerGameCenter.
 */
using static Protocol.ActivityType;

namespace Client.Features;

/// <summary>Heroes and what they grow by.</summary>
public sealed partial class NManagerBehavior
{
    public void CallCard(int cardId)
    {
        NForestRoot.Broadcast("_cardPoint");
        // ActivityItemInfo reads goals of this kind from the number of owned cards, so the card
        // must be in its package before this call.
        Done(PLAYER_CARD_NUM);
        Task(SPECIFY_CARD, 1, cardId);
        NManagerGameCenter.Instance.WhiteCards();
    }

    /// <param name="count">How many levels the hero has gained.</param>
    public void CardLevelUp(int count)
    {
        Task(ANY_CARD_LEVEL_UP_TIME, count);
        NManagerGameCenter.Instance.LevelCards();
    }

    public void CardStarUp(int starCount)
    {
        // One rise is counted, with the star number beside it: 5 means one hero at 5, not five
        // rises.
        Task(GOAL_STAR_CARD, 1, starCount);
        NManagerGameCenter.Instance.StarCards();
    }

    public void CardQualityUp(int quality)
    {
        Task(PLAYER_CARD_QUALITY_UP_NUM);
        Task(TWICE_ACTOR_QUALITY, 1, quality);
        Task(ANY_CARD_QUALITY_UP_TIME);
        NManagerGameCenter.Instance.PurpleCards();
    }

    /// <summary>A hero has started over.</summary>
    public void CardReborn()
    {
        // The tasks look again before the broadcast, so listeners find them renewed. Without tasks
        // only the broadcast is left.
        NGlobal.MTask?.LookAgain();
        BroadTask();
    }

    /// <summary>Skill points were spent.</summary>
    public void AddSkillPoint(int count) => Done(SKILL_CONSUME_COUNT, count);

    public void TalentAdvanceAndAddPoint(int count) => Task(DAILY_TALENT_TASK, count);

    public void StarJungling() => Done(START_JUNGLING);

    public void ActivateShendian(int count) => Task(ACTIVATE_SHENGDIAN, count);

    public void StrenhthenFuwen(int count) => Task(STRENHTHEN_FUWEN, count);

    public void GetShenShou(int count) => Task(GET_SHENGLING, count);

    public void WeaponStarUp(int count) => Task(HOLY_WEAPON_STAR_UP, count);
}
