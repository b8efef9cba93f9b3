namespace Client.Features;

/// <summary>The difficulties of a chapter.</summary>
public sealed class AncientTabs : NUIWidgetToggle
{
    public override void TabChanged(int iCurrentTab) => Node.GetAbove<UILuaAncientCheckPoint>()?.ChooseDifficulty(iCurrentTab + 1);
}
