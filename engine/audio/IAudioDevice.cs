namespace Engine;

/// <summary>Makes voices heard.</summary>
public interface IAudioDevice
{
    void Start(Voice voice);

    /// <summary>Once a frame for each voice that goes on: volume, pitch and looping may have changed.</summary>
    void Follow(Voice voice);

    void Stop(Voice voice);
}
