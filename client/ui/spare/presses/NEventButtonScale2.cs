/*
 * Passes each press and release to one PressScale per listed node, which tweens between the
 * resting scale and that scale times m_pressed.
 */
using System.Numerics;

namespace Client.Ui;

/// <summary>Lets several nodes shrink while its own is pressed.</summary>
public sealed class NEventButtonScale2 : Component
{
    private PressScale[]? _nodes;

    [Authored] public Vector3 m_pressed { get; set; } = new(0.9f);

    /// <summary>Seconds.</summary>
    [Authored] public float m_duration { get; set; } = 0.05f;

    [Authored] public List<Node> m_objects { get; set; } = [];

    /// <summary>
    /// Built once, at Start or an earlier press, so nodes added to m_objects later aren't scaled.
    /// </summary>
    private PressScale[] Resting => _nodes ??= [.. m_objects.Select(static node => new PressScale(node))];

    protected override void Start() => _ = Resting;

    protected override void OnDisable()
    {
        // Reads the field, not Resting, so that disabling doesn't record scales before they are
        // needed.
        foreach (var node in _nodes ?? [])
            node.Reset();
    }

    internal void OnPress(bool pressed)
    {
        if (!Enabled)
            return;

        foreach (var node in Resting)
            node.Show(pressed, m_pressed, m_duration);
    }
}
