using System.Numerics;

namespace Client.BattleView;

/// <summary>The ring where the player pressed, and the knob that follows the finger.</summary>
public sealed class NUIInputControl : Component
{
    private Vector2? _oldPos;

    [Authored] public Widget ring { get; set; } = null!;
    [Authored] public Widget input { get; set; } = null!;

    /// <summary>Interface units count from the screen's lower left corner; widgets from its middle.</summary>
    private static Vector2 Middle => new(Screen.Width / 2, Screen.Height / 2);

    /// <summary>It shows unless the computer plays, or the player doesn't want it.</summary>
    private static bool Open => !NGlobal.MBattleField.AutoBattle && NGlobal.MGame.PopSetValue(PlayerSetting.AimControl);

    public void StartControl(Vector2 screenPos)
    {
        if (!Open)
            return;

        _oldPos = screenPos;
        ring.Node.LocalPosition = new Vector3(screenPos - Middle, 0);
        input.Node.LocalPosition = Double3.Zero;
        ring.Node.SetActive(true);
        ring.Alpha = 0;
        Fade(1, null);
    }

    public void UpdateControl(Vector2 screenPos)
    {
        if (!Open)
            return;

        var knob = screenPos - Middle - new Vector2((float)ring.Node.LocalPosition.X, (float)ring.Node.LocalPosition.Y);
        input.Node.LocalPosition = new Vector3(knob, 0);
    }

    public void StopControl()
    {
        if (ring.Node.ActiveSelf)
            Fade(0, () => ring.Node.SetActive(false));
    }

    /// <summary>Shows the ring where the player pressed last, but not at the screen's edge.</summary>
    public void StateControlNoPos()
    {
        var place = _oldPos is { } old
            ? new(Math.Clamp(old.X, 0.25f * Screen.Width, 0.75f * Screen.Width), Math.Clamp(old.Y, 0.4f * Screen.Height, 0.75f * Screen.Height))
            : Middle;
        StartControl(place);
    }

    protected override void Awake() => ring.Node.SetActive(false);

    private void Fade(float alpha, Action? done)
    {
        var tween = AlphaTween.Begin(ring.Node, 0.25f, alpha);
        tween.Finished.Clear();
        if (done != null)
            tween.Finished.Add(done);
    }
}
