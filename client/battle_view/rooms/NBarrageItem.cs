/*
 * Flies one phrase across the field and is taken again by NUIBarrage once IsPlay is false.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>A phrase on its way across the field.</summary>
public sealed class NBarrageItem : Component
{
    [Authored] public Label item { get; set; } = null!;

    public bool IsPlay { get; private set; }

    /// <summary>
    /// The speed is the flight's length in seconds, so a larger one is slower.
    /// </summary>
    public void SetText(int key, float speed, Vector3 from, Vector3 to)
    {
        item.Text = NManagerLanguage.TextByKeyAndValue(key);
        IsPlay = true;
        Node.SetActive(true);
        Node.LocalPosition = from;
        Move.To(Node, to, speed, Ease.Linear, local: true, done: MoveFinish);
    }

    public void MoveFinish() => IsPlay = false;
}
