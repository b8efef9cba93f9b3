using System.Numerics;

namespace Engine;

/// <summary>Passes the touches of its node on to a scroll view, so that a list can be dragged by what lies in it.</summary>
public class ScrollForwarder : Component
{
    [Authored(Optional = true)] public ScrollView? ScrollView { get; set; }

    internal void OnPress(bool pressed) => ScrollView?.OnPress(pressed);

    internal void OnDrag(Vector2 delta) => ScrollView?.OnDrag(delta);

    internal void OnScroll(float notches) => ScrollView?.OnScroll(notches);
}
