/*
 * Forwards each gesture to CallLua on one widget, under the constant that names it; a press adds
 * its bool and a drag its Vector2, the others nothing.
 */
using System.Numerics;

namespace Client.Lua;

/// <summary>Tells a widget of the scripts of everything that a finger does here.</summary>
public sealed class NGestureCommon : Component
{
    public const string GESTURE_ON_CLICK = "OnClick";
    public const string GESTURE_ON_PRESS = "OnPress";
    public const string GESTURE_ON_DRAG_START = "OnDragStart";
    public const string GESTURE_ON_DRAG = "OnDrag";
    public const string GESTURE_ON_DRAG_END = "OnDragEnd";

    /// <summary>
    /// The handlers use it without a null check, so it must be set before the first gesture
    /// arrives.
    /// </summary>
    [Authored] public NLuaWidgetBase m_guesture { get; set; } = null!;

    internal void OnClick() => m_guesture.CallLua(GESTURE_ON_CLICK);
    internal void OnPress(bool isPressed) => m_guesture.CallLua(GESTURE_ON_PRESS, isPressed);
    internal void OnDragStart() => m_guesture.CallLua(GESTURE_ON_DRAG_START);
    internal void OnDrag(Vector2 delta) => m_guesture.CallLua(GESTURE_ON_DRAG, delta);
    internal void OnDragEnd() => m_guesture.CallLua(GESTURE_ON_DRAG_END);
}
