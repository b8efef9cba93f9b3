/*
 * Plays a made-up film of two seconds in the film panel and checks the music's volume, the panel's
 * state and the callbacks. The constructor replaces the static Films.Opener, so any file name
 * yields a ShortFilm, and Dispose clears it again. Open hands the panel a callback that adds the
 * film's name to _told, which shows how often and in which order films were reported as closed.
 * One test stands apart and checks how NVendrix picks a film from its metadata.
 */
namespace Client.Tests;

public sealed class FilmTests : IDisposable
{
    private readonly Stage _stage = new();
    private readonly UIShowFilm _panel;
    /// <summary>
    /// GetTempFileName also creates the file, so the path given to the panel exists.
    /// </summary>
    private readonly string _file = Path.GetTempFileName();
    private readonly List<string> _told = [];

    public FilmTests()
    {
        NGlobal.MAudio = null;
        NGlobal.SysConfig = new("chat_background_volume:0.25");
        _panel = Templates.Create("UI/Lobby/UIShowFilm", _stage.Interface)!.Get<UIShowFilm>()!;
        _stage.Interface.Add<AudioChannel>();
        // The music starts at 0.5, which is neither the 0.25 during a film nor the 1 after it, so
        // a volume of 0.5 shows that the panel hasn't touched it.
        _stage.Interface.Add(new NManagerSoundEffect { musicSource = new Node("music", _stage.Interface).Add(new AudioChannel { Volume = 0.5f }) });
        Films.Opener = _ => Task.FromResult<IFilm?>(new ShortFilm());
    }

    private static float Volume => NManagerSoundEffect.Instance!.musicSource!.Volume;

    [Fact]
    public void A_large_film_lowers_the_music_counts_down_and_waits_at_its_end()
    {
        Open(FilmType.TYPEA, "first");
        _stage.Run(1);
        Assert.Equal((0.25f, "1", false), (Volume, _panel.ATimeText.Text, _panel.ARepeat.ActiveSelf));

        _stage.Run(2);
        Assert.Equal((1, true, true), (Volume, _panel.ARepeat.ActiveSelf, _panel.Node.ActiveSelf));

        _panel.RepeatFilm();
        _stage.Run(1);
        Assert.Equal((0.25f, false), (Volume, _panel.ARepeat.ActiveSelf));

        Open(FilmType.TYPEA, "second");
        // Opening the second film reports the first, which was still waiting at its end.
        Assert.Equal(["first"], _told);
        _panel.CloseFilmPanel();
        // Closing the panel after the film has been closed must not report it a second time.
        _panel.CloseMyPanel();
        Assert.Equal(["first", "second"], _told);
        Assert.Equal((1, false), (Volume, _panel.Node.ActiveSelf));
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void A_small_film_closes_by_itself_also_when_it_cant_be_played(bool plays)
    {
        if (!plays)
            Films.Opener = null;
        Open(FilmType.TYPEB, "small");
        // Without an opener a tenth of a second is enough: the panel closes at once and still
        // calls back once.
        _stage.Run(plays ? 3 : 0.1);
        Assert.Equal(["small"], _told);
        Assert.False(_panel.Node.ActiveSelf);
    }

    [Fact]
    public void A_film_of_an_unknown_kind_shows_the_panel_and_plays_nothing()
    {
        Open((FilmType)7, "odd");
        _stage.Run(3);
        Assert.Equal((true, 0.5f), (_panel.Node.ActiveSelf, Volume));
    }

    [Fact]
    public void Films_that_teach_are_chosen_by_tag_and_weight()
    {
        var folder = Directory.CreateTempSubdirectory("films").FullName;
        File.WriteAllText(Path.Combine(folder, "metadata.json"), """
            {"videos": {
                "one": {"location": "a.mp4", "tags": ["1", "3"], "weight": "0"}, "two": {"location": "b.mp4", "tags": [null, 3]},
                "bad": {"location": "c.mp4", "tags": ["3"], "weight": "heavy"}, "none": {"tags": ["4"]}}}
            """);

        var films = new NVendrix(folder);
        // The metadata are read in the constructor, so the lookups work after the folder is gone.
        Directory.Delete(folder, recursive: true);
        // Tag 1 fits only "one", whose weight of 0 rules it out. For tag 3 "bad" drops out too, as
        // its weight isn't a number, and "two" is left: it has no weight, and its tag may be a
        // number beside a null. Tag 4 has no location.
        Assert.Equal(("", Path.Combine(folder, "b.mp4"), ""), (films.GetVideoPathByTag("1"), films.GetVideoPathByTag("3"), films.GetVideoPathByTag("4")));
        Assert.Equal("", new NVendrix(folder).GetVideoPathByTag("3"));
    }

    public void Dispose()
    {
        Films.Opener = null;
        File.Delete(_file);
    }

    private void Open(FilmType type, string name) => _panel.OpenMyPanel(NIntent.With(
        ("filmname", _file), ("filmtype", type), ("callback", (Callback)(() => _told.Add(name)))));

    /// <summary>Two seconds of nothing.</summary>
    private sealed class ShortFilm : IFilm
    {
        /// <summary>
        /// Twenty pictures at ten per second make the two seconds that Length gives.
        /// </summary>
        private int _left = 20;

        public int Width => 1;
        public int Height => 1;
        public float PicturesPerSecond => 10;
        public float Length => 2;
        public AudioClip? Sound => null;
        public bool HasEnded => _left == 0;

        /// <summary>
        /// At zero the first test ends the expression, so the count never falls below zero and
        /// HasEnded stays true until Rewind.
        /// </summary>
        public bool Take(byte[] pixels) => _left > 0 && _left-- > 0;

        public void Rewind() => _left = 20;

        public void Dispose() { }
    }
}
