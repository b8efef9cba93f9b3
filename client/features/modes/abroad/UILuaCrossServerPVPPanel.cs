/*
 * Holds the tabs of the games across servers and picks the first from the intent: a false
 * scoreGame opens Masters, true or no intent at all opens Score.
 */
namespace Client.Features;

/// <summary>Games against people of other servers.</summary>
public sealed class UILuaCrossServerPVPPanel : NViewBase
{
    [Authored] public AbroadTabs tabs { get; set; } = null!;

    public static void Show(bool scoreGame) => Views.Replace("UILuaCrossServerPVPPanel", NIntent.With(("scoreGame", scoreGame), (NViewContainerBase.DirectKey, "")));

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        tabs.ChangTab(data?.Value<bool>("scoreGame") == false ? AbroadTabs.Masters : AbroadTabs.Score);
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        // A refresh stays on the tab that is open.
        tabs.ChangTab(tabs.Open);
    }
}
