using System.Collections;
using System.Numerics;

namespace Client.BattleView;

/// <summary>Shows the effect of a level's ground. One kind of ground quakes now and then, but not while the field moves on.</summary>
public sealed class NTerrain : Component
{
    private const string Quaking = "vfx_g_n_dingshen_03_Ancient";
    private const float Pause = 10;
    private const float Beat = 0.25f;

    private static readonly Vector3 Weak = new(0.15f, 0.05f, 0.15f);

    private double _stillUntil;

    public required string Effect { get; init; }
    public required Node Eye { get; init; }

    /// <summary>The next wave's ground shows itself, and is still until the field has arrived.</summary>
    public void MoveOn(float seconds)
    {
        _stillUntil = Time.Now + seconds;
        PlayEffect();
    }

    protected override void Start()
    {
        PlayEffect();
        if (Effect == Quaking)
            StartRoutine(Quake());
    }

    private void PlayEffect() => NGlobal.MEffect?.PlayEffect(Node, Effect, ESizeType.EST_1, Quaternion.Identity);

    private IEnumerator Quake()
    {
        while (true)
        {
            if (Time.Now >= _stillUntil)
            {
                Move.Shake(Eye, Weak, Beat);
                Move.Shake(Eye, 2 * Weak, 2 * Beat, delay: Beat);
                Move.Shake(Eye, Weak, Beat, delay: 3 * Beat);
            }

            yield return Pause;
        }
    }
}
