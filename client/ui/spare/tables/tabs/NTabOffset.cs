/*
 * Execute prepares what lies below its node in one pass: click sounds, the size of both looks of a
 * tab, the selected tab and the grid. Then it moves the bar itself, with isup choosing tab height
 * and position.
 */
namespace Client.Ui;

/// <summary>Gives a bar of tabs its usual place above or below a window.</summary>
public sealed class NTabOffset : Component
{
    private const int Width = 110;
    private const int Step = 112;

    [Authored] public bool isup { get; set; } = true;

    public void Execute()
    {
        foreach (var sound in Node.GetAllBelow<ClickSound>(alsoInactive: true))
            sound.Kind = (int)UsuallySound.ClickTab;

        bool first = true;
        foreach (var tab in Node.GetAllBelow<NUIWidgetTab>(alsoInactive: true))
        {
            foreach (var look in (ReadOnlySpan<Node>)[tab.m_pActive, tab.m_pInactive])
            {
                if (look.Get<Widget>() is { } widget)
                    (widget.Width, widget.Height) = (Width, isup ? 46 : 56);
            }

            // The first tab found gets true and the others false, inactive ones included.
            tab.State = first;
            first = false;
        }

        if (Get<Layout>() is { } grid)
        {
            // Set before the grid is laid out; 112 against a tab width of 110 leaves a gap of 2.
            grid.CellWidth = Step;
            grid.RepositionNow();
        }

        Node.LocalPosition = isup ? new(-234, 361, 0) : new(234, -291, 0);
    }
}
