/*
 * Copies the text once, at Start, so later changes to its own label don't reach the others.
 */
namespace Client.Ui;

/// <summary>Gives its label's text to others.</summary>
public sealed class NI18CloneLabel : Component
{
    [Authored] public List<Label> m_childrenLabels { get; set; } = [];

    protected override void Start()
    {
        if (Get<Label>() is not { } own)
            return;

        foreach (var label in m_childrenLabels)
            label.Text = own.Text;
    }
}
