/*
 * Sets the bar straight to a number pushed to it; data that doesn't read as a number leaves it
 * unchanged.
 */
namespace Client.Ui;

/// <summary>A bar that shows the value.</summary>
public sealed class NEventSlider1 : NTreeLeaf
{
    [Authored] public Bar m_slider { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsNumber() is { } value)
            m_slider.Value = (float)value;
    }
}
