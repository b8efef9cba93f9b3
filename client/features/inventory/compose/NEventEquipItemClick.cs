namespace Client.Features;

/// <summary>Goes back to a step of the trail that leads to the part which shows.</summary>
public sealed class NEventEquipItemClick : NTreeLeaf
{
    [Authored] public NUIWidgetStuff m_item { get; set; } = null!;

    /// <summary>The step, counted from 0.</summary>
    [Authored] public int m_index { get; set; }

    protected override void OnStart() => m_item.m_pOnClick = _ =>
    {
        if (TreeRoot is { } panel && panel.Trail() is var trail && m_index < trail.Count)
            panel.Follow(trail[..(m_index + 1)]);
    };
}
