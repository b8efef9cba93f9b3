/*
 * Copies the bright parts of the picture to a small texture, blurs them sideways and then upright,
 * and draws the source to the target with that glow. The two small textures take turns as source
 * and target of the blur; they are kept between frames and unloaded when the size changes or the
 * effect is disabled.
 */
using System.Numerics;

namespace Client.Presentation;

/// <summary>Lets what is very bright glow beyond its edges.</summary>
public sealed class MobileBloom : ImageEffect
{
    /// <summary>The glow is computed on a picture this many times smaller.</summary>
    private const int Smaller = 4;

    private readonly Material _bright = new("Image/Bright"), _spread = new("Image/Spread"), _glow = new("Image/Glow");
    private Texture? _one, _other;

    /// <summary>How bright something must be, from 0 to 1.</summary>
    [Authored] public float threshold { get; set; } = 0.75f;
    [Authored] public float intensity { get; set; } = 0.7f;
    [Authored] public float blurWidth { get; set; } = 1;

    public override void Apply(ICanvas canvas, Texture source, Texture? target)
    {
        // A picture of 1920 by 1080 gives 480 by 270; the lower limit keeps one narrower than 4
        // pixels from giving a size of 0.
        int width = Math.Max(1, source.Width / Smaller), height = Math.Max(1, source.Height / Smaller);
        if (_one is null || _other is null || (_one.Width, _one.Height) != (width, height))
        {
            Unload();
            _one = Texture.Target("glow", width, height);
            _other = Texture.Target("glow", width, height);
        }

        _bright.Set("_Threshold", threshold);
        _bright.Set("_Intensity", intensity);
        canvas.Copy(source, _one, _bright);
        // Steps are fractions of the picture: a blurWidth of 1 at a width of 480 is 1/480, one
        // pixel of the small texture.
        _spread.Set("_Step", new Vector4(blurWidth / width, 0, 0, 0));
        canvas.Copy(_one, _other, _spread);
        _spread.Set("_Step", new Vector4(0, blurWidth / height, 0, 0));
        // The second pass ends in _one again, which is why the glow is read from there.
        canvas.Copy(_other, _one, _spread);
        _glow.Set("_Glow", _one);
        canvas.Copy(source, target, _glow);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Unload();
    }

    /// <summary>
    /// Clearing both fields makes the next Apply create new textures.
    /// </summary>
    private void Unload()
    {
        _one?.Unload();
        _other?.Unload();
        (_one, _other) = (null, null);
    }
}
