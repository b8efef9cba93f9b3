/*
 * Follows a target node frame by frame with its own hitbox, and forwards click, select and press
 * to it as messages. Bind drops the earlier target before it starts the Cover routine, and UnBind
 * stops Cover and Tip together. OpenClickTip therefore has to come after Bind, which would
 * otherwise stop the tip again.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Lies exactly over its target and passes the touches on to it.</summary>
public sealed class NEventBindClick : Component
{
    private Node? m_eventObject;
    private Hitbox? m_eventCollider;
    private bool m_notify;
    private Action? _clicked;

    private Hitbox SelfCollider => field ??= Get<Hitbox>() ?? Node.Add<Hitbox>();

    /// <summary>
    /// With notify false the target is still covered but gets no messages; clicked runs on a click
    /// either way.
    /// </summary>
    public void Bind(Node go, bool notify, Action? clicked = null)
    {
        UnBind();
        (m_eventObject, m_eventCollider, m_notify, _clicked) = (go, go.Get<Hitbox>(), notify, clicked);
        StartRoutine(Cover());
    }

    public void UnBind()
    {
        StopRoutines();
        (m_eventObject, _clicked) = (null, null);
    }

    /// <summary>Tells players who press anything else what to do.</summary>
    public void OpenClickTip() => StartRoutine(Tip());

    public void OnClick()
    {
        Notify("OnClick");
        _clicked?.Invoke();
    }

    public void OnSelect(bool isSelected) => Notify("OnSelect", isSelected);

    public void OnPress(bool pressed) => Notify("OnPress", pressed);

    private void Notify(string funcName, object? obj = null)
    {
        if (m_notify && m_eventObject.Alive())
            m_eventObject.Send(funcName, obj);
    }

    private IEnumerator Cover()
    {
        while (m_eventObject.Alive())
        {
            // Takes touches only while the target's own active flag is set and its hitbox is
            // enabled; a target without a hitbox leaves this one off.
            SelfCollider.Enabled = m_eventObject.ActiveSelf && m_eventCollider is { Enabled: true };
            if (m_eventCollider != null)
                (SelfCollider.Center, SelfCollider.Size) = (m_eventCollider.Center, m_eventCollider.Size);
            Node.Position = m_eventObject.Position;
            yield return null;
        }

        SelfCollider.Enabled = false;
    }

    private IEnumerator Tip()
    {
        // Has no end of its own and runs until UnBind stops it.
        while (true)
        {
            // A message may have come to lie over the lesson, and wants an answer.
            if (Pointer.SelectedIsPressed && Pointer.Selected != Node && Pointer.Selected?.GetAbove<NUIMessageBox>() is null)
                Views.Tip("intro_click_in_hand");
            yield return null;
        }
    }
}
