/*
 * Plays a timed sequence when a number is pushed under its key. TreeData keeps the number in
 * boxIndex, and Show reads it at both picture changes. Open waits between the steps and ends by
 * switching the node off.
 */
using System.Collections;

namespace Client.Ui;

/// <summary>Opens a chest and hides it again. The value says which one.</summary>
public sealed class NEventBoxAnimation : NTreeLeaf
{
    private const string Opening = "GodRoadBox";
    private const float OpeningSpeed = 1.5f;

    private static readonly string[] Chests = ["csbg023", "csbg025", "csbg024", "csbg023"];

    [Authored] public Sprite m_box { get; set; } = null!;
    [Authored] public ClipPlayer m_boxAnim { get; set; } = null!;
    [Authored] public ParticleSystem particle { get; set; } = null!;

    public int boxIndex { get; private set; }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is not { } index)
            return;

        boxIndex = index;
        // A finished run leaves the node inactive, and a routine ends with its node, so this has
        // to come before StartRoutine.
        Node.SetActive(true);
        Show("");
        StartRoutine(Open());
    }

    private IEnumerator Open()
    {
        yield return 0.02f;

        m_boxAnim[Opening]?.Speed = OpeningSpeed;
        m_boxAnim.Play();
        yield return 0.45f;

        Show("_1");
        particle.Clear();
        particle.Play();
        yield return 0.2f;

        Node.SetActive(false);
    }

    private void Show(string state)
    {
        // An index outside 0 to 3 leaves the sprite as it was; index 1 gives csbg025, then
        // csbg025_1.
        if (boxIndex >= 0 && boxIndex < Chests.Length)
            m_box.SpriteName = Chests[boxIndex] + state;
    }
}
