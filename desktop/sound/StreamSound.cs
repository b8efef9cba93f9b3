using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>A long clip, read from its file as it plays; it goes round without a gap.</summary>
internal sealed unsafe class StreamSound : ISound
{
    private Music _music;
    private GCHandle _file;

    public StreamSound(AudioClip clip)
    {
        // The stream reads the bytes where they are.
        _file = GCHandle.Alloc(clip.File, GCHandleType.Pinned);
        fixed (byte* ending = ".wav\0"u8)
            _music = Raylib.LoadMusicStreamFromMemory((sbyte*)ending, (byte*)_file.AddrOfPinnedObject(), clip.File.Length);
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
        _file.Free();
    }
}
