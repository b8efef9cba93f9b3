/*
 * Plays a three-part demonstration of aiming: the hand presses at the middle of the screen, slides
 * towards a given offset, then rests. Play restarts the routine Show, which moves the node and
 * plays the clips, while Touch turns the node's place into feigned gestures for the running
 * battle. Without a battle the hand still moves, but no gesture is sent.
 */
using System.Collections;
using System.Numerics;

namespace Client.Features;

/// <summary>A hand that shows once how a hero is aimed; the hero follows it.</summary>
public sealed class NEventHandAnimal : Component
{
    /// <summary>How long the hand presses, pulls and rests.</summary>
    [Authored] public float m_startTime { get; set; }
    [Authored] public float m_moveTime { get; set; }
    [Authored] public float m_endTime { get; set; }

    /// <summary>The clips for that.</summary>
    [Authored] public string m_animation01 { get; set; } = "";
    [Authored] public string m_animation02 { get; set; } = "";
    [Authored] public string m_animation03 { get; set; } = "";

    public void Play(Vector3 toPosition)
    {
        Node.SetActive(true);
        // An earlier showing must end first, or two routines would move the same node and send
        // gestures in turn.
        StopRoutines();
        StartRoutine(Show(toPosition));
    }

    public void Stop()
    {
        StopRoutines();
        Node.SetActive(false);
    }

    private IEnumerator Show(Vector3 to)
    {
        // The press is sent from the node's place, so the hand has to be back at the middle before
        // Touch runs.
        Node.LocalPosition = default;
        Play(m_animation01);
        Touch(press: true);
        yield return m_startTime;

        Play(m_animation02);
        for (float elapsed = 0; elapsed <= m_moveTime; elapsed += Time.Delta)
        {
            // Moves in proportion to time: with 2 seconds and a target of 200, the hand is at 50
            // after 0.5 seconds. It comes before Touch, which reads this place.
            Node.LocalPosition = to * (elapsed / m_moveTime);
            Touch(press: false);
            yield return null;
        }

        Play(m_animation03);
        yield return null;
        // Brings the aim back to the middle, where the press began, before control is stopped.
        NContainerGame.Instance?.FakeGuestureOnDir(new(Fixed(Screen.Width / 2f), Fixed(Screen.Height / 2f)));
        NContainerGame.Instance?.StopControl();
        yield return m_endTime;
    }

    private static FP Fixed(double value) => FP.FromFloat((float)value);

    private void Play(string clip) => Get<ClipPlayer>()?.Play(clip);

    private void Touch(bool press)
    {
        if (NContainerGame.Instance is not { } battle)
            return;

        // The interface counts from the middle of the screen.
        var place = new TSVector2(Fixed(Screen.Width / 2f + Node.LocalPosition.X), Fixed(Screen.Height / 2f + Node.LocalPosition.Y));
        if (press)
            battle.FakeGuestureOnPress(place);
        else
            battle.FakeGuestureOnDir(place);
    }
}
