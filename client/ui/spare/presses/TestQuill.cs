/*
 * Logs the input notices that its node receives, so that a template can be tried out by reading
 * the log. Only OnPress writes its argument; the others log just their method's name, so hovering
 * in and out, for example, look alike. It holds no state and doesn't check Enabled.
 */
using System.Numerics;

namespace Client.Ui;

/// <summary>Writes down what a node is told of the finger, for trying out a template.</summary>
public sealed class TestQuill : Component
{
    internal void OnPress(bool pressed) => Log.Info(pressed ? "OnPress~~~true" : "OnPress~~~false");
    internal void OnClick() => Log.Info(nameof(OnClick));
    internal void OnDoubleClick() => Log.Info(nameof(OnDoubleClick));
    internal void OnSelect(bool selected) => Log.Info(nameof(OnSelect));
    internal void OnHover(bool over) => Log.Info(nameof(OnHover));
    internal void OnDragStart() => Log.Info(nameof(OnDragStart));
    internal void OnDrag(Vector2 delta) => Log.Info(nameof(OnDrag));
    internal void OnDragEnd() => Log.Info(nameof(OnDragEnd));
    internal void OnDragOver(Node dragged) => Log.Info(nameof(OnDragOver));
    internal void OnDragOut(Node dragged) => Log.Info(nameof(OnDragOut));
    internal void OnDrop(Node dragged) => Log.Info(nameof(OnDrop));
    internal void OnScroll(float notches) => Log.Info(nameof(OnScroll));
    internal void OnKey(Key key) => Log.Info(nameof(OnKey));
}
