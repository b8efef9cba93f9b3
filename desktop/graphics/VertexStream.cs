using Raylib_cs;

namespace Desktop;

/// <summary>
/// Draws corners that were computed in this frame. Each call writes to a fresh part of a buffer, and buffers take turns,
/// so that the graphics card never has to wait.
/// </summary>
internal sealed unsafe class VertexStream
{
    /// <summary>More than most frames need, and no more than short indices reach.</summary>
    public const int Capacity = 16384;

    private const int Turns = 3;

    private readonly uint[] _arrays = new uint[Turns];
    private readonly uint[] _buffers = new uint[Turns];
    private int _turn;
    private int _used;

    public VertexStream()
    {
        var indices = new ushort[Capacity / 4 * 6];
        ReadOnlySpan<int> corners = [0, 1, 2, 0, 2, 3];
        for (int i = 0; i < indices.Length; i++)
            indices[i] = (ushort)(i / 6 * 4 + corners[i % 6]);

        for (int i = 0; i < Turns; i++)
        {
            _arrays[i] = Rlgl.LoadVertexArray();
            Rlgl.EnableVertexArray(_arrays[i]);
            _buffers[i] = Rlgl.LoadVertexBuffer(null, Capacity * sizeof(Vertex), true);
            Add(Attribute.Position, 3, Rlgl.FLOAT, 0);
            Add(Attribute.Uv, 2, Rlgl.FLOAT, 12);
            Add(Attribute.Color, 4, Rlgl.UNSIGNED_BYTE, 20);
            fixed (ushort* data = indices)
                Rlgl.LoadVertexBufferElement(data, indices.Length * sizeof(ushort), false);
        }

        Rlgl.DisableVertexArray();

        static void Add(Attribute attribute, int parts, int type, int offset)
        {
            Rlgl.SetVertexAttribute((uint)attribute, parts, type, attribute == Attribute.Color, sizeof(Vertex), offset);
            Rlgl.EnableVertexAttribute((uint)attribute);
        }
    }

    /// <param name="corners">Four for each piece, clockwise from the lower left.</param>
    public void Draw(ReadOnlySpan<Vertex> corners)
    {
        if (_used + corners.Length > Capacity)
            (_turn, _used) = ((_turn + 1) % Turns, 0);

        fixed (Vertex* data = corners)
            Rlgl.UpdateVertexBuffer(_buffers[_turn], data, corners.Length * sizeof(Vertex), _used * sizeof(Vertex));
        Rlgl.EnableVertexArray(_arrays[_turn]);
        Rlgl.DrawVertexArrayElements(_used / 4 * 6, corners.Length / 4 * 6, null);
        Rlgl.DisableVertexArray();
        _used += corners.Length;
    }
}
