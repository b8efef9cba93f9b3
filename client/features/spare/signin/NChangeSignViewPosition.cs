/*
 * A spring moves the scroll view along its local Y by the given distance, counted from where it is
 * at the call.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>Lets buttons move the calendar.</summary>
public sealed class NChangeSignViewPosition : Component
{
    private const float Strength = 100;

    [Authored] public ScrollView m_scrollView { get; set; } = null!;

    public void Event(float distance) =>
        Spring.Begin(m_scrollView.Node, (Vector3)m_scrollView.Node.LocalPosition + new Vector3(0, distance, 0), Strength);
}
