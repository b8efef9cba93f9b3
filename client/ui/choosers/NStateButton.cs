/*
 * Loads one setting at start, and flips, shows and saves it on each press. Two forms share the
 * class, each with its own flag, handler and display; both flags start from the same stored value,
 * and afterwards each handler turns only its own.
 */
namespace Client.Ui;

/// <summary>Switches one of the player's settings on and off.</summary>
public sealed class NStateButton : ScrollForwarder
{
    private const int LastPush = 512;
    private const int On = 533, Off = 534;

    private bool nowstate = true;
    private bool nowpush = true;

    /// <summary>The bit of <see cref="PlayerSetting"/> that it switches.</summary>
    [Authored] public int jtype { get; set; }

    [Authored(Optional = true)] public Label? state { get; set; }
    [Authored(Optional = true)] public Node? closeIcon { get; set; }
    [Authored(Optional = true)] public Button? button { get; set; }
    [Authored(Derived = true, Optional = true)] public ScrollView? m_pUIDragScrollView { get => ScrollView; set => ScrollView = value; }

    /// <summary>For sounds, music, guide line and aim control.</summary>
    public void ChangeState()
    {
        nowstate = !nowstate;
        ShowState();
        Save(nowstate);
        // Without a lobby the setting is still saved, but nothing is told of the change here.
        NContainerLobby.Instance?.SettingSound(jtype, nowstate);
    }

    /// <summary>For the kinds of notifications.</summary>
    public void ChangePush()
    {
        nowpush = !nowpush;
        ShowPush();
        Save(nowpush);
    }

    protected override void Start()
    {
        nowstate = nowpush = NGlobal.MGame.PopSetValue(jtype);
        // Both run for every button; each returns by itself when its parts are absent or the
        // setting's number is out of its range.
        ShowState();
        ShowPush();
    }

    private static string Word(bool on) => NManagerLanguage.TextByKeyAndValue(on ? On : Off);

    private void Save(bool on)
    {
        NGlobal.MGame.PushSetValue(jtype, on);
        NGlobal.MGame.SaveSetValue();
    }

    private void ShowState()
    {
        // Without the close icon the label isn't written here either.
        if (closeIcon is null || jtype is < PlayerSetting.Sound or > PlayerSetting.AimControl)
            return;

        state?.Text = Word(nowstate);
        closeIcon.SetActive(!nowstate);
    }

    private void ShowPush()
    {
        // A number of 512 still passes, 513 doesn't.
        if (state is null || jtype is < 1 or > LastPush)
            return;

        state.Text = Word(nowpush);
        button?.NormalSprite = nowpush ? "c1bt20" : "c1bt20h";
    }
}
