using System.Diagnostics;

namespace Desktop;

/// <summary>Brings textures to the graphics card when they are first drawn. Files are decoded aside and taken up a few at a time.</summary>
internal sealed class TextureCards
{
    private static readonly TimeSpan FrameBudget = TimeSpan.FromMilliseconds(4);

    private TimeSpan _spent;

    /// <summary>Something that was drawn in this frame didn't have its texture yet.</summary>
    public bool IsWaiting { get; private set; }

    public void StartFrame()
    {
        _spent = TimeSpan.Zero;
        IsWaiting = false;
    }

    /// <summary>The card's number for a texture, 0 until it is there.</summary>
    public uint Find(Texture texture)
    {
        texture.DrawnAt = Time.Frame;
        var card = CardOf(texture);
        if (card.Id != 0)
            return card.Id;

        if (card.IsDecoded && _spent < FrameBudget)
        {
            long start = Stopwatch.GetTimestamp();
            card.Finish(texture);
            _spent += Stopwatch.GetElapsedTime(start);
        }

        IsWaiting |= card.Id == 0;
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
