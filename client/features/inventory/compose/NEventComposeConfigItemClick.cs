namespace Client.Features;

/// <summary>Goes on to a part of the recipe that shows.</summary>
public sealed class NEventComposeConfigItemClick : NTreeLeaf
{
    [Authored] public NUIWidgetStuff m_item { get; set; } = null!;
    [Authored] public int m_index { get; set; }

    protected override void OnStart() => m_item.m_pOnClick = _ =>
    {
        if (TreeRoot is { } panel && panel.Value<List<int>>("_saveComposeConfigItemIdList") is { } parts && m_index < parts.Count)
            panel.Follow([.. panel.Trail(), parts[m_index]]);
    };
}
