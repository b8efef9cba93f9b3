namespace Client.Features;

/// <summary>Chooses the thing that is tapped.</summary>
public sealed class NEventItemClick : NTreeLeaf
{
    [Authored] public NUIWidgetStuff m_item { get; set; } = null!;

    protected override void OnStart() => m_item.m_pOnClick = _ => Push("_dataId", m_item.Id);
}
