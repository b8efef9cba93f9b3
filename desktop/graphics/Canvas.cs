/*
 * Draws frames through the library's low-level calls. After StartFrame, each camera has a Begin
 * and an End, and between them Quads gathers corners while Mesh draws at once. Whatever changes
 * the target, the clipping or the material flushes the gathered corners first, so that things
 * appear in the order they were given. Each draw passes through Use, which refuses while a texture
 * is on its way; _drew and the texture cards then tell whether the frame is complete enough to
 * show.
 */
using System.Numerics;
using Raylib_cs;

namespace Desktop;

/// <summary>Draws with the graphics card. Corners with the same material are gathered and drawn at once.</summary>
internal sealed class Canvas : ICanvas
{
    private readonly TextureCards _textures = new();
    private readonly VertexStream _stream = new();
    private readonly Vertex[] _gathered = new Vertex[VertexStream.Capacity];
    private int _count;
    private Material? _material;
    private Matrix4x4 _toClip;
    private PixelArea _area;
    private bool _drew;

    public Camera Camera { get; private set; } = null!;

    /// <summary>The part of the window that shows the game.</summary>
    public PixelArea Window { get; set; }

    /// <summary>The last frame wanted to draw something, and all of it was there.</summary>
    public bool IsSettled => _drew && double.IsPositiveInfinity(_textures.MissingSince);

    /// <summary>The last frame may be seen, rather than the one before it.</summary>
    public bool IsPresentable => _drew && !Screen.Awaits(_textures.MissingSince);

    public void StartFrame()
    {
        _textures.StartFrame();
        _drew = false;
        // Clearing respects the scissor, so one left from the last frame would leave the rest of
        // the window uncleared.
        Rlgl.DisableScissorTest();
        Clear(Color.Black);
    }

    public void Begin(Camera camera)
    {
        Camera = camera;
        // Vectors are rows here: the view applies first, then the projection. A mesh's place is
        // later multiplied in front of this.
        _toClip = camera.View * camera.Projection;
        TurnTo(camera.Surface);
        if (camera.Wipe == Wipe.Nothing)
            return;

        // The clear wipes color and depth together. Unless all is to be wiped, the color mask is
        // shut, so that only the depth goes and the picture stays. It must open again, or later
        // draws would leave no color.
        Rlgl.ColorMask(camera.Wipe == Wipe.All, camera.Wipe == Wipe.All, camera.Wipe == Wipe.All, camera.Wipe == Wipe.All);
        Clear(camera.Background);
        Rlgl.ColorMask(true, true, true, true);
    }

    public void End()
    {
        // The corners still waiting belong to this camera's target and matrix, so they go out
        // before either changes.
        Flush();
        Rlgl.DisableFramebuffer();
    }

    public void Clip(Rect? area)
    {
        // Corners gathered so far were meant for the old clipping.
        Flush();
        // The part is relative to the current target, and null lifts the clipping to all of it. In
        // an area 800 wide that starts at 100, a part with X = 0.25 starts at 100 + 200 = 300.
        var limit = area is { } part ? _area.Part(part) : _area;
        Rlgl.Scissor(limit.X, limit.Y, limit.Width, limit.Height);
    }

    public void Quads(Material material, ReadOnlySpan<Vertex> corners)
    {
        if (material != _material || _count + corners.Length > _gathered.Length)
            Flush();

        _material = material;
        // Only for more corners than the buffer holds; the test above has then already emptied it.
        // The cuts fall at multiples of the capacity, so quads stay whole only if that is a
        // multiple of four.
        while (corners.Length > _gathered.Length)
        {
            corners[.._gathered.Length].CopyTo(_gathered);
            corners = corners[_gathered.Length..];
            _count = _gathered.Length;
            Flush();
        }

        corners.CopyTo(_gathered.AsSpan(_count));
        _count += corners.Length;
    }

    public void Mesh(MeshData mesh, Material material, in Matrix4x4 place, ReadOnlySpan<Matrix4x4> bones)
    {
        // Quads given before the mesh must be drawn before it.
        Flush();
        var card = MeshCard.Of(mesh);
        // The outline goes first, so that the mesh itself is drawn after it. Each of the two is
        // skipped on its own if a texture isn't there yet.
        if (material.Shader.Outline is { } outline && Use(outline, material, place, _toClip, bones))
            card.Draw();
        if (Use(material.Shader, material, place, _toClip, bones))
            card.Draw();
    }

    public void Prepare(Texture picture) => _textures.Find(picture);

    public void Copy(Texture source, Texture? target, Material material)
    {
        // This must come before MainTexture changes: waiting corners may use the same material and
        // would get the wrong picture.
        Flush();
        TurnTo(target);
        material.MainTexture = source;
        // With both matrices the identity, corners from -1 to 1 cover the whole target whatever
        // its size. Use also sends the values of Camera, so a Begin must have come before the
        // first Copy.
        if (Use(material.Shader, material, Matrix4x4.Identity, Matrix4x4.Identity, []))
        {
            _stream.Draw(
                [
                    new(new(-1, -1, 0), new(0, 0), Color.White), new(new(-1, 1, 0), new(0, 1), Color.White),
                    new(new(1, 1, 0), new(1, 1), Color.White), new(new(1, -1, 0), new(1, 0), Color.White),
                ]);
        }

        Rlgl.DisableFramebuffer();
    }

    private static void Clear(Color color)
    {
        // Depth is cleared only while it may be written, and the last shader may have turned that
        // off.
        Rlgl.EnableDepthMask();
        Rlgl.ClearColor(color.R, color.G, color.B, color.A);
        Rlgl.ClearScreenBuffers();
    }

    private static void SetState(Shader shader)
    {
        if (shader.TestsDepth)
            Rlgl.EnableDepthTest();
        else
            Rlgl.DisableDepthTest();

        if (shader.WritesDepth)
            Rlgl.EnableDepthMask();
        else
            Rlgl.DisableDepthMask();

        if (shader.Cull == Cull.None)
        {
            Rlgl.DisableBackfaceCulling();
        }
        else
        {
            Rlgl.EnableBackfaceCulling();
            // The library takes 0 for front faces and 1 for back faces.
            Rlgl.SetCullFace(shader.Cull == Cull.Front ? 0 : 1);
        }

        if (shader.Blend == Blend.None)
        {
            Rlgl.DisableColorBlend();
            return;
        }

        // A see-through thing never makes an opaque picture see-through.
        int behind = shader.Blend == Blend.Add ? Rlgl.ONE : Rlgl.ONE_MINUS_SRC_ALPHA;
        Rlgl.EnableColorBlend();
        // Alpha has factors of its own. Drawing alpha 0.5 over an opaque 1 gives 0.5 + 1 * 0.5 =
        // 1, and with Add 0 + 1 * 1 = 1. The factors take effect with the SetBlendMode that
        // follows.
        Rlgl.SetBlendFactorsSeparate(Rlgl.SRC_ALPHA, behind, shader.Blend == Blend.Add ? Rlgl.ZERO : Rlgl.ONE, behind, Rlgl.FUNC_ADD, Rlgl.FUNC_ADD);
        Rlgl.SetBlendMode(BlendMode.CustomSeparate);
    }

    /// <summary>
    /// Sets _area, from which Clip measures, and opens the scissor to all of it, so that no
    /// clipping carries over from the target before.
    /// </summary>
    private void TurnTo(Texture? target)
    {
        if (target is null)
        {
            Rlgl.DisableFramebuffer();
            _area = Window;
        }
        else
        {
            Rlgl.EnableFramebuffer(_textures.Framebuffer(target));
            _area = new(0, 0, target.Width, target.Height);
        }

        Rlgl.Viewport(_area.X, _area.Y, _area.Width, _area.Height);
        Rlgl.EnableScissorTest();
        Rlgl.Scissor(_area.X, _area.Y, _area.Width, _area.Height);
    }

    private void Flush()
    {
        // Gathered corners already stand where they belong in the scene, so their place is the
        // identity. If Use refuses, they are dropped, not kept for later.
        if (_count > 0 && Use(_material!.Shader, _material, Matrix4x4.Identity, _toClip, []))
            _stream.Draw(_gathered.AsSpan(0, _count));
        _count = 0;
    }

    private bool Use(Shader shader, Material material, in Matrix4x4 place, in Matrix4x4 toClip, ReadOnlySpan<Matrix4x4> bones)
    {
        SetState(shader);
        var program = ShaderProgram.Of(shader);
        if (!program.Use(material, _textures))
            return false;

        _drew = true;
        program.SetView(Camera);
        program.SetPlace(place, toClip, bones);
        return true;
    }
}
