using System.Numerics;

namespace Client.Ui;

/// <summary>Tells a widget of the scripts of taps and of being held.</summary>
public sealed class NGestureLongPress : Component
{
    public const string GESTURE_LONG_START = "OnGestureLongStart";
    public const string GESTURE_LONG = "OnGestureLong";
    public const string GESTURE_LONG_END = "OnGestureLongEnd";
    public const string GESTURE_CLICK = "OnGestureClick";

    private bool m_isPress;
    private double m_pressOnTime;
    private double m_lastPressTime;
    private bool m_gestureLong;

    [Authored] public NLuaWidgetBase m_gesture { get; set; } = null!;

    /// <summary>Seconds until the node counts as held, and between the notices from then on.</summary>
    [Authored] public float m_timeDely { get; set; } = 0.2f;

    /// <summary>Seconds in which a drag keeps the node from being held.</summary>
    [Authored] public float m_initTimeDely { get; set; }

    internal void OnPress(bool pressed)
    {
        if (!Enabled)
            return;

        m_isPress = pressed;
        if (pressed)
        {
            m_pressOnTime = m_lastPressTime = Time.Unscaled;
            m_gestureLong = false;
        }
        else if (m_gestureLong)
        {
            m_gesture.Event(GESTURE_LONG_END);
        }
    }

    internal void OnClick()
    {
        if (!m_gestureLong)
            m_gesture.Event(GESTURE_CLICK);
    }

    internal void OnDrag(Vector2 delta)
    {
        if (!m_gestureLong && Time.Unscaled - m_pressOnTime < m_initTimeDely)
            m_isPress = false;
    }

    protected override void Update()
    {
        if (!m_isPress || Time.Unscaled - m_lastPressTime <= m_timeDely || !Pointer.Holds(Node))
            return;

        m_lastPressTime = Time.Unscaled;
        if (!m_gestureLong)
            m_gesture.Event(GESTURE_LONG_START);
        m_gestureLong = true;
        m_gesture.Event(GESTURE_LONG);
    }
}
