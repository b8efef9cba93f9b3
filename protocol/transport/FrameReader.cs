using System.Diagnostics.CodeAnalysis;

namespace Protocol;

/// <summary>Cuts a stream into messages, however its bytes arrive.</summary>
/// <param name="longestMessage">Sizes of all parts together.</param>
public sealed class FrameReader(int longestMessage = Frames.LongestMessage)
{
    private byte[] _bytes = new byte[16 * 1024];
    private int _start;
    private int _end;
    private List<byte[]> _parts = [];
    private int _messageSize;

    public void Append(ReadOnlySpan<byte> bytes)
    {
        if (_bytes.Length - _end < bytes.Length)
            MakeRoom(bytes.Length);

        bytes.CopyTo(_bytes.AsSpan(_end));
        _end += bytes.Length;
    }

    /// <summary>Takes out the next whole message; false until the rest of it has been appended.</summary>
    /// <exception cref="MalformedMessageException">The stream can't be followed from here on, so it must be closed.</exception>
    public bool TryRead([NotNullWhen(true)] out List<byte[]>? message)
    {
        while (Frames.TryReadPrefix(_bytes.AsSpan(_start, _end - _start), out var value, out var prefix))
        {
            if (value == 0)
            {
                _start += prefix;
                message = _parts;
                _parts = [];
                _messageSize = 0;
                return true;
            }

            var length = value - 1;
            if (length > longestMessage - _messageSize || _parts.Count == Frames.MostParts)
                throw new MalformedMessageException("Frame", "the message is too long");
            if (_end - _start - prefix < length)
                break;

            _parts.Add(_bytes.AsSpan(_start + prefix, length).ToArray());
            _start += prefix + length;
            _messageSize += length;
        }

        message = null;
        return false;
    }

    private void MakeRoom(int size)
    {
        var unread = _bytes.AsSpan(_start, _end - _start);
        var target = unread.Length + size <= _bytes.Length ? _bytes : new byte[Math.Max(_bytes.Length * 2, unread.Length + size)];
        unread.CopyTo(target);
        _bytes = target;
        _end = unread.Length;
        _start = 0;
    }
}
