using System.Collections;
using System.Numerics;

namespace Client.BattleView;

/// <summary>Lights as many stars as the value says, one after the other.</summary>
public sealed class NResultStars : NTreeLeaf
{
    /// <summary>Seconds between two stars; what else the panel shows waits for them.</summary>
    public const float StarTime = 0.4f;

    private const float Fall = 0.2f;

    [Authored] public Node[] star { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        StopRoutines();
        foreach (var one in star)
            one.SetActive(false);
        StartRoutine(Light(Math.Min(star.Length, data as int? ?? 0)));
    }

    private IEnumerator Light(int count)
    {
        for (int i = 0; i < count; i++)
        {
            star[i].SetActive(true);
            star[i].LocalScale = new(2);
            Move.Scale(star[i], Vector3.One, Fall, Ease.CubicIn, done: static () => NManagerSoundEffect.Instance?.PlaySound("levelstar"));
            yield return StarTime;
        }
    }
}
