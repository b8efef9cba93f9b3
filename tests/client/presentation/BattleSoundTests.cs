/*
 * Plays named sounds on an audio manager with only two game channels and checks which channel
 * holds which sound. The constructor loads a small sound table, makes the test itself the source
 * of files, and then builds the manager and bakes four sounds. Play starts its sounds together and
 * moves time on by one step, after which Heard shows the channels.
 */
namespace Client.Tests;

public sealed class BattleSoundTests : IFiles, IDisposable
{
    private readonly Loop _loop = new();
    private NManagerAudio _sounds;

    public BattleSoundTests()
    {
        GameData.Load();
        Files.Source = this;
        NGlobal.MGame = new();
        // A higher Priority is more important: "step" with 100 can't displace "bell" with 200 or
        // "hit" with 128, but "horn" with 128 may replace "hit", its equal.
        NGlobal.AudioInfoList = GameData.Table<NAudioInfoList>("""
            ID@ElementName@Volume@Priority@AudioType
            1@hit@0.7@128@EAT_AudioClip
            2@step@0.5@100@EAT_AudioClip
            3@horn@0.9@128@EAT_AudioClip
            4@bell@0.9@200@EAT_AudioClip
            5@boss_warning@0.9@128@EAT_AudioClip
            """);
        _sounds = Begin();
        _sounds.BakeAudio(["hit", "step", "horn", "bell"]);
    }

    private string[] Heard => [.. _sounds.m_pGames.Select(static channel => channel.IsPlaying ? channel.Clip!.Name : "")];

    [Fact]
    public void A_sound_takes_the_channel_that_can_best_do_without_its_own()
    {
        Play("bell", "hit");
        Assert.Equal(["bell", "hit"], Heard);

        // Too unimportant, then as important as the one that it cuts off.
        Play("step");
        Assert.Equal(["bell", "hit"], Heard);
        Play("horn");
        Assert.Equal(["bell", "horn"], Heard);

        // The same sound finds its old place, however many are free before it.
        for (int i = 0; i < 30; i++)
            _loop.Step(0.05);
        Play("horn");
        Assert.Equal(["", "horn"], Heard);

        // The channel is checked 0.7 seconds after the stop, not at once.
        _sounds.StopAudio("horn");
        for (int i = 0; i < 14; i++)
            _loop.Step(0.05);
        Assert.Equal(["", ""], Heard);
    }

    [Fact]
    public void Sounds_that_are_alike_and_begin_together_are_one()
    {
        Play("hit", "hit");
        Assert.Equal(["hit", ""], Heard);
        // A step has passed since the first "hit", so this one is a new sound and takes the second
        // channel.
        Play("hit");
        Assert.Equal(["hit", "hit"], Heard);
    }

    [Fact]
    public void Whoever_plays_without_music_still_hears_the_warning_of_a_boss()
    {
        NGlobal.MGame.PushSetValue(PlayerSetting.Music, false);
        _sounds = Begin();
        // The new manager bakes no sound by name, only this background music, and the warning must
        // be playable all the same.
        _sounds.BakeBGM(new() { NormalBGM = "road" });
        Play("boss_warning");
        Assert.Equal(["boss_warning", ""], Heard);
    }

    public Stream? Open(string address) => new MemoryStream(Silence.File());

    public void Dispose() => NGlobal.MAudio = null;

    private static NManagerAudio Begin()
    {
        var node = new Node("sounds");
        return node.Add(new NManagerAudio
        {
            m_pBGM = node.Add<AudioChannel>(),
            m_pGames = [.. Enumerable.Range(0, 2).Select(i => new Node($"{i}", node)).Select(static n => n.Add(new NAudioSource { m_pAudioSource = n.Add<AudioChannel>() }))],
        });
    }

    private void Play(params string[] names)
    {
        foreach (string name in names)
            _sounds.PlayAudio(name);
        _loop.Step(0.05);
    }
}
