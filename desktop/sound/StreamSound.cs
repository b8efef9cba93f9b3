using Raylib_cs;

namespace Desktop;

/// <summary>A long clip, read from its file as it plays; it goes round without a gap.</summary>
internal sealed class StreamSound : ISound
{
    private Music _music;

    public StreamSound(string path)
    {
        _music = Raylib.LoadMusicStream(path);
        Raylib.PlayMusicStream(_music);
    }

    public void Follow(Voice voice)
    {
        _music.Looping = voice.Loops;
        Raylib.SetMusicVolume(_music, voice.Volume);
        Raylib.SetMusicPitch(_music, voice.Pitch);
        Raylib.UpdateMusicStream(_music);
    }

    public void Dispose()
    {
        Raylib.StopMusicStream(_music);
        Raylib.UnloadMusicStream(_music);
    }
}
