namespace Engine;

/// <summary>Plays films on its node's picture, with their sound.</summary>
[Requires(typeof(Picture), typeof(AudioChannel))]
public sealed class FilmPlayer : Component
{
    private Task<IFilm?>? _opening;
    private IFilm? _film;
    private Texture? _screen;
    private float _time;
    private int _taken;

    /// <summary>The film is loaded.</summary>
    public Action? Ready { get; set; }

    /// <summary>The film is over, or can't be played.</summary>
    public Action? Ended { get; set; }

    [Authored] public bool PlayAutomatically { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>How much of the film has been seen, from 0 to 1.</summary>
    public float Position => _film is { Length: > 0 } film ? Math.Min(1, _time / film.Length) : 0;

    /// <summary>Milliseconds.</summary>
    public float Duration => (_film?.Length ?? 0) * 1000;

    /// <param name="name">An address, or the path of a file that lies elsewhere.</param>
    public void Load(string name)
    {
        Unload();
        _opening = Films.Open(name);
    }

    public void Unload()
    {
        Stop();
        _opening?.ContinueWith(static t => t.Result?.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        _opening = null;
        _film?.Dispose();
        _film = null;
        _screen?.Unload();
        _screen = Get<Picture>()!.Texture = null;
    }

    /// <summary>Plays the loaded film from its start.</summary>
    public void Play()
    {
        if (_film is null)
            return;

        if (_taken > 0)
            _film.Rewind();
        (_time, _taken, IsPlaying) = (0, 0, true);
    }

    public void Stop()
    {
        IsPlaying = false;
        Get<AudioChannel>()!.Stop();
    }

    protected internal override void OnDisable() => Unload();

    protected internal override void Update()
    {
        if (_opening is { IsCompleted: true } opened)
        {
            _opening = null;
            Begin(opened.Result);
        }

        if (IsPlaying)
            Advance(_film!);
    }

    private void Begin(IFilm? film)
    {
        if (film is null)
        {
            Ended?.Invoke();
            return;
        }

        _film = film;
        _taken = 0;
        _screen = Texture.FromPixels(Node.Name, film.Width, film.Height, new byte[film.Width * film.Height * 4]);
        Get<Picture>()!.Texture = _screen;
        Get<AudioChannel>()!.Clip = film.Sound;
        if (PlayAutomatically)
            Play();
        Ready?.Invoke();
    }

    /// <summary>Shows the picture of this moment. The film waits for one that isn't decoded yet.</summary>
    private void Advance(IFilm film)
    {
        bool changed = false;
        while (_taken <= _time * film.PicturesPerSecond && film.Take(_screen!.Pixels!))
        {
            if (_taken++ == 0)
                Get<AudioChannel>()!.Play();
            changed = true;
        }

        if (changed)
            _screen!.Changed(0, film.Height);
        if (film.HasEnded)
        {
            Stop();
            Ended?.Invoke();
        }
        else if (_taken > _time * film.PicturesPerSecond)
        {
            _time += Time.UnscaledDelta;
        }
    }
}
