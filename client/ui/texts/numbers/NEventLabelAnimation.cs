/*
 * Decides for each new value whether the label counts up or jumps. A rise starts the sparks and
 * hands the counting to the number animation, which calls Finish at the end; Finish ends the
 * sparks and writes the target in its short form.
 */
using System.Collections;
using System.Numerics;

namespace Client.Ui;

/// <summary>Counts up with sparks when the value has grown; smaller ones show at once.</summary>
public sealed class NEventLabelAnimation : NTreeLeaf
{
    private const float Swelling = 1.3f;

    private int target;
    private bool isshow;

    [Authored] public NNumberAnimation label { get; set; } = null!;
    [Authored(Optional = true)] public ParticleSystem? system { get; set; }

    /// <summary>Seconds between two bursts of sparks.</summary>
    [Authored] public float lerptime { get; set; } = 0.15f;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is not { } value)
            return;

        int before = target;
        // From 50 to 80 it counts; a first value after 0, an equal or smaller one, or a hidden
        // node makes it jump.
        bool grows = before != 0 && before < value && Node.ActiveInHierarchy;
        target = value;
        if (!grows)
        {
            Stop();
            label.number.Text = NManagerGame.ChangeNumberByValue(value);
            return;
        }

        if (!isshow)
        {
            isshow = true;
            // Large numbers are shortened while they stand still.
            label.InitNumber = before;
            StartRoutine(Sparkle());
        }

        // A further rise during the count only moves the target: the sparks go on, and counting
        // continues from the number on show.
        label.SetTargetNumber(value, Finish);
    }

    protected override void OnDisable() => Stop();

    private IEnumerator Sparkle()
    {
        Node.LocalScale = new(Swelling, Swelling, 1);
        while (true)
        {
            system?.Play();
            yield return lerptime;
        }
    }

    private void Stop()
    {
        if (!isshow)
            return;

        label.StopAnimation(istarget: true);
        Finish();
    }

    private void Finish()
    {
        // Sparkle has no end of its own and runs until it is stopped here.
        StopRoutines();
        Node.LocalScale = Vector3.One;
        isshow = false;
        label.number.Text = NManagerGame.ChangeNumberByValue(target);
    }
}
