/*
 * A background thread reads whole pictures from the decoder into a ring of buffers, and Take
 * copies them out in the same order. Only the reader advances _read and only Take advances _taken,
 * while _free counts the buffers that may be filled, so the reader waits when all are full.
 */
using System.Diagnostics;

namespace Desktop;

/// <summary>The pictures that a decoder writes, a few of them read ahead.</summary>
internal sealed class FilmPictures : IDisposable
{
    private const int Ahead = 8;

    private readonly Process _decoder;
    private readonly byte[][] _pictures;
    private readonly SemaphoreSlim _free = new(Ahead);
    private volatile int _read;
    private volatile bool _complete;
    private int _taken;

    public FilmPictures(int size, Process decoder)
    {
        _decoder = decoder;
        _pictures = [.. Enumerable.Range(0, Ahead).Select(_ => new byte[size])];
        var output = decoder.StandardOutput.BaseStream;
        new Thread(() => Read(output)) { IsBackground = true, Name = "Film" }.Start();
    }

    /// <summary>
    /// The reader sets _complete after its last change to _read, so once it is true, _read is
    /// final.
    /// </summary>
    public bool HasEnded => _complete && _taken == _read;

    public bool Take(byte[] pixels)
    {
        if (_taken == _read)
            return false;

        // The buffer is released only after the copy, since the reader may then overwrite it. The
        // ninth picture goes to 8 % 8 = 0, the first buffer again.
        _pictures[_taken++ % Ahead].CopyTo(pixels, 0);
        _free.Release();
        return true;
    }

    public void Dispose()
    {
        _decoder.Kill();
        _decoder.Dispose();
        // The reader may wait for room.
        _free.Release();
    }

    private void Read(Stream output)
    {
        while (true)
        {
            _free.Wait();
            var picture = _pictures[_read % Ahead];
            if (output.ReadAtLeast(picture, picture.Length, throwOnEndOfStream: false) < picture.Length)
                break;

            // Counted only when the picture is whole, so Take can't see one half filled; a cut-off
            // last one is dropped.
            _read++;
        }

        _complete = true;
    }
}
