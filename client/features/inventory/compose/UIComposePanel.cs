namespace Client.Features;

/// <summary>Lets the player choose how many things to make of their fragments.</summary>
public sealed class UIComposePanel : NViewBase
{
    [Authored] public Button composeBtn { get; set; } = null!;
    [Authored] public NUIWidgetStuff parts { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var stack = NGlobal.MGame.StuffInfoPackage.GetStuffInfo(data?.Value<int>("_dataId") ?? 0);
        if (stack is null || NGlobal.SysItemInfoList[stack.ItemId] is not { } fragment)
            return;

        Push("_dataId", stack.Id);
        Push("_numberChange", 1);
        Push("_composeToId", fragment.ComposeToOne());
        parts.SetItemId(fragment.ID, isLittle: false);

        // With too few of them the price is still that of one.
        int most = fragment.ChipReq == 0 ? 0 : stack.Count / fragment.ChipReq;
        Push("_minNumber", 1);
        Push("_maxNumber", Math.Max(1, most));
        Push("_numberRange", NIntent.With(("_minNumber", 1), ("_maxNumber", most)));
        composeBtn.IsEnabled = most > 0;
        Push("_disable", composeBtn.IsEnabled);
    }
}
