/*
 * Shows either the use button or the detail button for the chosen stack, as
 * NEventStuffButton.CanUse decides.
 */
namespace Client.Features;

/// <summary>Lets the chosen thing be used, if it can be.</summary>
public sealed class NEventConsumeButton : NTreeLeaf
{
    [Authored] public Button m_buttonDetail { get; set; } = null!;
    [Authored] public Node m_buttonUse { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        var stack = NGlobal.MGame.StuffInfoPackage.GetStuffInfo(data.AsInt() ?? 0);
        bool used = stack != null && NGlobal.SysItemInfoList[stack.ItemId] is { } item && NEventStuffButton.CanUse(item);
        m_buttonUse.SetActive(used);
        // Without a stack both buttons are hidden; the detail button appears only for a stack that
        // can't be used, and is disabled.
        m_buttonDetail.Node.SetActive(stack != null && !used);
        m_buttonDetail.IsEnabled = false;
    }
}
