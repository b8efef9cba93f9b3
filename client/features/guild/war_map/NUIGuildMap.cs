using System.Numerics;

namespace Client.Features;

/// <summary>The panel of the guild war's map: what lies over it, and the ring of orders around a fort.</summary>
public sealed partial class NUIGuildMap : NLuaViewBase
{
    private const int RestsEvery = 15;
    private const float WayBack = 0.5f;

    /// <summary>The player's armies are in the middle of the screen as long as they lie within these parts of it.</summary>
    private static readonly Vector2 Lowest = new(0.1f, 0.35f), Highest = new(0.9f, 0.75f);

    private int skipFrame;

    [Authored] public NUIGuildFightQuitMenu quitMenu { get; set; } = null!;

    /// <summary>Points to the player's armies while they are elsewhere.</summary>
    [Authored] public Node positionArrow { get; set; } = null!;

    /// <summary>The ring of buttons at a fort.</summary>
    [Authored] public Node popButtonPanel { get; set; } = null!;
    [Authored] public NUIGuildTimeLeftLabel busTimeLeftScript { get; set; } = null!;

    /// <summary>For scripts.</summary>
    [Authored(Optional = true)] public NUIGuildTimeLeftLabel? speedUpTimeLeftScript { get; set; }

    internal NUIGuildMapMove? Mover => field ??= Node.GetBelow<NUIGuildMapMove>();

    private NGuildFightFortRoot Map => field ??= Node.GetBelow<NGuildFightFortRoot>(alsoInactive: true)!;

    public NGuildFightFortRoot GetFortRootScript() => Map;

    /// <param name="seconds">When the march ends, in seconds of the server's time.</param>
    public void SetBusTimeLeft(long seconds) => ShowTime((int)seconds - NGlobal.MGame.ServerTime(), runs: true);

    /// <summary>Shows how long a march would take.</summary>
    public void SetFortMarchTimeLeft(int seconds) => ShowTime(seconds, runs: false);

    public void OnQuitButotnClicked() => quitMenu.SetVisible(true);

    public void OnPositionArrowClicked()
    {
        if (Map.GetMyBus() is not { } bus)
            return;

        HideButtons();
        Map.MoveToPosition(bus.Node.Position, WayBack);
    }

    public void PopButtonCenterToPosition(Double3 pos) => Mover?.CenterToPosition(pos);

    public static void LEDBannerTweenFinished() => NForestRoot.Broadcast("_LEDBannerTweenFinished");

    public static void OnSpeedUpButtonClicked() => Log.Info(nameof(OnSpeedUpButtonClicked));

    /// <summary>Scripts may ask for it, though the map stays where it is.</summary>
    public static void AttatchToBus(int userid, int zoneid)
    {
    }

    public void ArrowDetect()
    {
        if (Map.GetMyBus() is not { } bus || Camera.Main is not { } camera)
            return;

        var place = camera.WorldToViewport(bus.Node.Position);
        bool isAway = place.X < Lowest.X || place.X > Highest.X || place.Y < Lowest.Y || place.Y > Highest.Y;
        if (isAway)
        {
            var way = bus.Node.Position - positionArrow.Position;
            positionArrow.LocalEuler = new(0, 0, float.RadiansToDegrees(MathF.Atan2((float)way.Y, (float)way.X)));
        }

        if (positionArrow.ActiveSelf != isAway)
            positionArrow.SetActive(isAway);
    }

    protected override void Update()
    {
        if (++skipFrame % RestsEvery != 0)
            ArrowDetect();
    }

    private void ShowTime(int seconds, bool runs)
    {
        busTimeLeftScript.Node.SetActive(true);
        busTimeLeftScript.SetAutoRun(runs);
        busTimeLeftScript.SetHeadText(NManagerLanguage.TextByKeyAndValue("guild_popbutton_time"));
        busTimeLeftScript.SetLeftTime(seconds);
    }
}
