/*
 * Decides which buttons a chosen stack gets. TreeData looks the stack up by its id, reads the item
 * behind it and switches the button nodes by the item's type. CanUse and HasDetails are static, so
 * that other code can ask the same question, as NEventShowDetales does before it opens the
 * details.
 */
using static Client.Config.EConsumeType;

namespace Client.Features;

/// <summary>Offers what can be done with the chosen thing.</summary>
public sealed class NEventStuffButton : NTreeLeaf
{
    private const string On = "c1bt09";
    private const string Off = "c1bt19";

    private static readonly HashSet<EConsumeType> Usable =
    [
        ECT_Exp, ECT_Power, ECT_SKILL_POINT_ITEM, ECT_COMPETITION_CHALLENGE_ITEM, ECT_NORMAL_SHOP_REFRESH, ECT_DEMON_SHOP_REFRESH,
        ECT_GODROAD_SHOP_REFRESH, ECT_COMPETITION_SHOP_REFRESH, ECT_BECOME_SHOP_REFRESH, ECT_VIP_EXP_ITEM, ECT_APVP_SHOP_REFRESH,
        ECT_APVP_COUNT_REFRESH, ECT_MONTH_CARD, ECT_LIFE_CARD, ECT_GUILD_SHOP_REFRESH, ECT_GHOSTSTONE_SHOP_REFRESH, ECT_Random_Chest,
        ECT_Optional_Chest, ECT_AllItems_Chest, ECT_MONTH_HEART, ECT_MONTH_HOLYWEAPON, ECT_WEEK_CARD,
    ];

    [Authored] public Node sell { get; set; } = null!;
    [Authored] public Button buttonDetail { get; set; } = null!;
    [Authored] public Node buttonCompose { get; set; } = null!;
    [Authored] public Node buttonCheckupRune { get; set; } = null!;
    [Authored] public Node buttonUse { get; set; } = null!;

    /// <summary>
    /// Both tests are needed, because ConsumeType is only looked at for an item of type
    /// EST_Consume.
    /// </summary>
    public static bool CanUse(NSysItemInfo item) => item.Type == (int)EItemType.EST_Consume && Usable.Contains((EConsumeType)item.ConsumeType);

    /// <summary>
    /// Fragments and EST_NoCheckupRune pass here, although TreeData hides the detail button for
    /// them in favour of their own.
    /// </summary>
    public static bool HasDetails(NSysItemInfo item) => (EItemType)item.Type is not (EItemType.EST_CheckupedRune or EItemType.EST_Consume);

    protected override void TreeData(string? eventKey, object? data)
    {
        var stack = NGlobal.MGame.StuffInfoPackage.GetStuffInfo(data.AsInt() ?? 0);
        var item = stack is null ? null : NGlobal.SysItemInfoList[stack.ItemId];
        var kind = (EItemType)(item?.Type ?? 0);
        bool used = item != null && CanUse(item);
        bool composed = kind == EItemType.EST_Chip, checkedUp = kind == EItemType.EST_NoCheckupRune;
        sell.SetActive(item != null);
        buttonUse.SetActive(used);
        buttonCompose.SetActive(composed);
        buttonCheckupRune.SetActive(checkedUp);
        // Takes the place that the other three leave free. A consumable outside Usable therefore
        // gets this button, but disabled and with the Off sprite, since HasDetails refuses it.
        buttonDetail.Node.SetActive(item != null && !used && !composed && !checkedUp);
        // With nothing chosen, the sprite and the two values pushed below are left alone.
        if (item is null)
            return;

        bool detailed = HasDetails(item);
        buttonDetail.IsEnabled = detailed;
        buttonDetail.NormalSprite = detailed ? On : Off;

        // While exploring nothing can be used.
        bool atHome = NGlobal.MScene.TopSceneName() != "SRemains";
        Push("_buttonGray", atHome);
        Push("_buttonEnable", atHome);
    }
}
