/*
 * Opens a film in one of two players and closes it again. OpenMyPanel reads the request and
 * LoadFilm loads the film; the player's Ready then starts Play, which starts it, shows it and
 * lowers the game's volume, and Ended leads to FilmEnds. The callback of a request runs once, when
 * the panel closes or when the next request replaces it.
 */
using System.Collections;
using System.Numerics;

namespace Client.Presentation;

/// <summary>Plays a film over the scene while the game's own sounds are low. It has a large and a small player.</summary>
public sealed class UIShowFilm : NViewBase
{
    /// <summary>Hides that the first picture may take a moment.</summary>
    private const float Settle = 0.2f;

    /// <summary>Above all panels, below the lessons.</summary>
    private const int FilmDepth = 9700;

    private static readonly Vector3 LargeSize = new(470, 354, 1);
    private static readonly Vector3 SmallSize = new(200, 150, 1);

    [Authored] public FilmPlayer mediaPlayerA { get; set; } = null!;
    [Authored] public FilmPlayer mediaPlayerB { get; set; } = null!;
    [Authored] public Node AObj { get; set; } = null!;
    [Authored] public Button ACloseObj { get; set; } = null!;
    [Authored] public Node ARepeat { get; set; } = null!;
    [Authored] public Label ATimeText { get; set; } = null!;
    [Authored] public Node BObj { get; set; } = null!;

    public string filmname { get; private set; } = "";
    public FilmType filmtype { get; private set; }
    public Callback? callback { get; private set; }

    private FilmPlayer Player => filmtype == FilmType.TYPEB ? mediaPlayerB : mediaPlayerA;

    public void OpenMyPanel(NIntent data)
    {
        Node.SetActive(true);
        if (_OpenSoundEffect)
            NManagerSoundEffect.Instance?.PlayUsuallySound(UsuallySound.OpenPanel);
        // Settles the earlier request's callback before the fields below are overwritten.
        CallBack();
        filmname = data.Value<string>("filmname") ?? "";
        // Scripts have numbers only.
        filmtype = (FilmType)Convert.ToInt32(data.Value("filmtype"));
        callback = data.Value<Callback>("callback");

        mediaPlayerA.Unload();
        mediaPlayerB.Unload();
        bool large = filmtype == FilmType.TYPEA;
        AObj.SetActive(large);
        BObj.SetActive(filmtype == FilmType.TYPEB);
        ACloseObj.Node.SetActive(false);
        ARepeat.SetActive(false);
        if (large)
            mediaPlayerA.Node.LocalPosition = data.Value<Double3>("position");
        // A number that is no FilmType leaves both players hidden and loads nothing.
        if (Enum.IsDefined(filmtype))
            LoadFilm();
    }

    public void CloseMyPanel()
    {
        Node.SetActive(false);
        SetVolume(1);
        CallBack();
    }

    public void CloseFilmPanel() => CloseMyPanel();

    /// <summary>
    /// The new load goes through Play again, which lowers the volume that FilmEnds restored.
    /// </summary>
    public void RepeatFilm()
    {
        ARepeat.SetActive(false);
        LoadFilm();
    }

    protected override void Awake()
    {
        base.Awake();
        defaultDepth = FilmDepth;
        StartingRQueue(FilmDepth);
        // Both are wired here; filmtype decides later which one is loaded.
        foreach (var player in (FilmPlayer[])[mediaPlayerA, mediaPlayerB])
        {
            player.Ready = () => StartRoutine(Play(player));
            player.Ended = FilmEnds;
        }
    }

    protected override void Update()
    {
        // Position is the share played and Duration is in milliseconds: at 0.25 of 60000, 0.75 *
        // 60000 / 1000 shows 45. Fractions are cut off.
        if (mediaPlayerA.IsPlaying)
            ATimeText.Text = $"{(int)((1 - mediaPlayerA.Position) * mediaPlayerA.Duration / 1000)}";
    }

    private static void SetVolume(float volume)
    {
        // Without MAudio only the music source's volume is changed.
        if (NGlobal.MAudio is { } battle)
        {
            battle.BGMVolume(volume);
            battle.AudioSoundVolume(volume);
        }
        else
        {
            NManagerSoundEffect.Instance?.musicSource?.Volume = volume;
        }
    }

    private void LoadFilm()
    {
        // Scaled to nothing rather than deactivated, so the player can load and start unseen until
        // Play gives it its size.
        Player.Node.LocalScale = Vector3.Zero;
        Player.Load(filmname);
    }

    private IEnumerator Play(FilmPlayer player)
    {
        yield return Settle;
        player.Get<AudioChannel>()!.Volume = NGlobal.MGame.PopSetValue(PlayerSetting.Sound) ? 1 : 0;
        player.Play();
        yield return Settle;
        // Shown about 0.4 seconds after Ready, when the film has been playing for about 0.2.
        player.Node.LocalScale = player == mediaPlayerA ? LargeSize : SmallSize;
        SetVolume(NGlobal.SysConfig.GetFloatValue("chat_background_volume"));
    }

    private void FilmEnds()
    {
        SetVolume(1);
        if (filmtype == FilmType.TYPEB)
        {
            CloseMyPanel();
            return;
        }

        ACloseObj.Node.SetActive(true);
        ARepeat.SetActive(true);
    }

    private void CallBack()
    {
        // Cleared before the call, so a callback that opens the next film here neither runs twice
        // nor has its successor wiped.
        var pending = callback;
        callback = null;
        pending?.Invoke();
    }
}
