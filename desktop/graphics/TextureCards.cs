using System.Diagnostics;

namespace Desktop;

/// <summary>
/// Brings textures to the graphics card when they are first drawn. Files are decoded aside and taken up a few at a time,
/// but at once where the picture waits for them.
/// </summary>
internal sealed class TextureCards
{
    private static readonly TimeSpan FrameBudget = TimeSpan.FromMilliseconds(4);

    private TimeSpan _spent;

    /// <summary>Since when the longest missing of this frame's textures was to be drawn; infinite if all are there.</summary>
    public double MissingSince { get; private set; }

    public void StartFrame()
    {
        _spent = TimeSpan.Zero;
        MissingSince = double.PositiveInfinity;
    }

    /// <summary>The card's number for a texture, 0 until it is there.</summary>
    public uint Find(Texture texture)
    {
        texture.DrawnAt = Time.Frame;
        var card = CardOf(texture);
        if (card.Id != 0)
            return card.Id;

        if (card.IsDecoded && (_spent < FrameBudget || Screen.Awaits(card.Wanted)))
        {
            long start = Stopwatch.GetTimestamp();
            card.Finish(texture);
            _spent += Stopwatch.GetElapsedTime(start);
        }

        if (card.Id == 0)
            MissingSince = Math.Min(MissingSince, card.Wanted);
        return card.Id;
    }

    public uint Framebuffer(Texture target) => CardOf(target).Framebuffer;

    private static TextureCard CardOf(Texture texture)
    {
        if (texture.Uploaded is TextureCard card && card.Version == texture.Version)
            return card;

        if (texture.Uploaded is not TextureCard old || !old.Update(texture))
        {
            texture.Unload();
            texture.Uploaded = TextureCard.Make(texture);
        }

        texture.Settled();
        return (TextureCard)texture.Uploaded!;
    }
}
