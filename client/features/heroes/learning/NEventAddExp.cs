/*
 * Spends one potion on the hero that m_heroInfo shows. AddExp checks that it may, lowers the
 * counts, replaces the hero's record on the client, starts the effects and sends the request, with
 * a callback that can put the old record back. m_runing turns further calls away until the bar has
 * ended.
 */
namespace Client.Features;

/// <summary>
/// Gives one of the chosen potions to a hero. It works at once; the server hears of all of them together, when the panel closes
/// or something else is done.
/// </summary>
public sealed class NEventAddExp : NTreeLeaf
{
    private const int NoneLeft = 2114;

    /// <summary>The bar still runs.</summary>
    private bool m_runing;

    [Authored] public NEventHeroAddExp m_heroInfo { get; set; } = null!;
    [Authored] public NEventCardLevelUp m_levelUp { get; set; } = null!;
    [Authored] public NEventAddExpLabel m_addExpLabel { get; set; } = null!;

    [Authored(Optional = true)] public NEventAddExpCount? m_addExpCount { get; set; }

    public void AddExp()
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        if (m_runing || heroes.GetOwnedCardInfo(m_heroInfo.ActorId) is not { } before)
            return;

        int stack = ValueOfPanelData<int>("_dataId"), left = ValueOfPanelData<int>("_count");
        if (left == 0)
        {
            Views.Tip(NoneLeft);
            return;
        }

        if (heroes.CardIsMaxExp(before))
        {
            heroes.TipLearntEnough();
            return;
        }

        if (NGlobal.MGame.StuffInfoPackage.GetStuffInfo(stack) is not { } stuff || NGlobal.SysItemInfoList[stuff.ItemId] is not { ConsumeValue: var gain })
            return;

        PushOfPanelData("_count", left - 1);
        Push("_potionsLeft", left - 1);
        // Levels come from comparing the two records, so one potion can give several: from 4 to 6
        // makes 2.
        var after = heroes.CardAddExp(before, gain);
        int levels = after.Level - before.Level;
        if (levels > 0)
        {
            m_levelUp.Play(levels, false);
            NGlobal.MBehavior.CardLevelUp(levels);
        }

        // Must come before UpdateData, which reads the hero's record anew to find the level and
        // where the bar ends.
        heroes.ReplaceOwnedCardInfo(after, cacheOld: true);
        m_runing = true;
        m_heroInfo.UpdateData(levels, () => m_runing = false);
        m_addExpLabel.Play(gain);
        m_addExpCount?.Play(before.ActorId);
        NRequest.RequestUseConsumeItem(stack, 1, before.Id, static () => NForestRoot.Broadcast("_stuffUpdate"), () =>
        {
            heroes.RestoreOwnedCardInfo(before, after);
            NForestRoot.Broadcast("_propertyCheckValue", before.ActorId);
        });
    }

    /// <summary>
    /// A bar cut short by closing may never call back, and AddExp would then stay blocked.
    /// </summary>
    protected override void OnEnable() => m_runing = false;
}
