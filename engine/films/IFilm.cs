namespace Engine;

/// <summary>An opened film. Its pictures come one after the other, decoded ahead of time.</summary>
public interface IFilm : IDisposable
{
    int Width { get; }
    int Height { get; }
    float PicturesPerSecond { get; }

    /// <summary>Seconds.</summary>
    float Length { get; }

    AudioClip? Sound { get; }

    /// <summary>Every picture was taken.</summary>
    bool HasEnded { get; }

    /// <summary>Copies the next picture, rows from the lowest, four bytes a pixel; false while it isn't decoded yet.</summary>
    bool Take(byte[] pixels);

    void Rewind();
}
