namespace Client.Features;

/// <summary>Goes on to a part of the recipe that shows.</summary>
public sealed class NEventComposeConfigItemClick : NTreeLeaf
{
    [Authored] public NUIWidgetStuff m_item { get; set; } = null!;
    [Authored] public int m_index { get; set; }

    protected override void OnStart() => m_item.m_pOnClick = _ =>
    {
        if (TreeRoot is { } panel && panel.Value<List<ComposePart>>("_composeParts")?.ElementAtOrDefault(m_index) is { } part)
            panel.Follow([.. panel.Trail(), part.Item.ID]);
    };
}
