using System.Collections;
using System.Numerics;

namespace Client.Ui;

/// <summary>Makes calls in every frame while its node is held, and others when it is let go. A short tap makes each once.</summary>
public sealed class NEventLongPress : Component
{
    /// <summary>This much of the wait counts as over when the finger goes down.</summary>
    private const double HeadStart = 0.1;

    /// <summary>Within so many seconds a drag keeps the calls from beginning.</summary>
    private const double DragTime = 1;

    private bool m_isPress;
    private double m_lastPressTime;
    private double m_firstPressTime;
    private int m_onCallCount;

    /// <summary>The list that the node lies in.</summary>
    [Authored(Optional = true)] public ScrollView? m_dragScrollView { get; set; }

    [Authored] public CallbackList m_onCallback { get; set; } = new();
    [Authored] public CallbackList m_offCallback { get; set; } = new();

    /// <summary>Seconds.</summary>
    [Authored] public float m_triggerTimeDely { get; set; } = 0.2f;

    internal void OnPress(bool pressed)
    {
        m_isPress = pressed;
        if (pressed)
        {
            m_onCallCount = 0;
            m_firstPressTime = Time.Unscaled;
            m_lastPressTime = m_firstPressTime - HeadStart;
            StartRoutine(Hold());
        }
        else
        {
            m_lastPressTime = m_firstPressTime = 0;
            StopRoutines();
        }

        m_dragScrollView?.OnPress(pressed);
    }

    internal void OnDrag(Vector2 delta)
    {
        m_dragScrollView?.OnDrag(delta);
        if (Time.Unscaled - m_firstPressTime < DragTime)
            m_isPress = false;
    }

    internal void OnScroll(float delta) => m_dragScrollView?.OnScroll(delta);

    internal void OnClick()
    {
        Log.Info("onClick ");
        if (m_onCallCount == 0)
            CallOn();
        Log.Info("LongPress off callback");
        m_onCallCount = -1;
        m_offCallback.Run();
    }

    private IEnumerator Hold()
    {
        while (true)
        {
            if (m_onCallCount > 0 || (m_isPress && Time.Unscaled - m_lastPressTime > m_triggerTimeDely))
                CallOn();
            yield return null;
        }
    }

    private void CallOn()
    {
        Log.Info("LongPress callback ...");
        m_onCallCount++;
        m_lastPressTime = Time.Unscaled;
        m_onCallback.Run();
    }
}
