using System.Numerics;

namespace Engine;

/// <summary>Characters that are shown as one picture or object.</summary>
public sealed class BMSymbol
{
    public string sequence = "";
    public string spriteName = "";

    /// <summary>0 for a symbol of a font, 1 for an emoticon, 2 for an inline item.</summary>
    public int type;

    private SpriteArt? mSprite;
    private bool mIsValid;
    private int mLength;

    public int length => mLength == 0 ? mLength = sequence.Length : mLength;
    public int offsetX { get; private set; }
    public int offsetY { get; private set; }
    public int width { get; private set; }
    public int height { get; private set; }
    public int advance { get; private set; }
    public Rect uvRect { get; private set; }

    public void MarkAsChanged() => mIsValid = false;

    /// <summary>Takes the sprite's measures; false when the atlas lacks it.</summary>
    public bool Validate(SpriteAtlas? atlas)
    {
        if (atlas is null)
            return false;
        if (mIsValid)
            return mSprite != null;
        if (spriteName.Length == 0)
            return false;

        mSprite = atlas.Find(spriteName);
        if (mSprite is null)
            return false;

        uvRect = mSprite.Uv;
        SetSize(mSprite.Size);
        return true;
    }

    public void SetPrefabItem(RichTextPrefabItem item, int fontSize, int oFontSize, bool fitFontSize)
    {
        type = 2;
        sequence = item.sequence;
        SetSize(new Vector2(item.width, item.height) * Scale(fontSize, fitFontSize ? item.height : oFontSize));
    }

    /// <summary>An emoticon without a sprite takes no room, but its characters still stand for it.</summary>
    public void SetEmotionItem(SpriteAtlas? emotionAtlas, RichTextEmotionItem item, int fontSize, int oFontSize, bool fitFontSize)
    {
        type = 1;
        sequence = item.sequence;
        spriteName = item.spriteName;
        if (emotionAtlas?.Find(spriteName) is { } sprite)
            SetSize(sprite.Size * Scale(fontSize, fitFontSize ? sprite.Size.Y : oFontSize));
    }

    private static float Scale(int fontSize, float reference) => reference > 0 ? fontSize / reference : 1;

    private void SetSize(Vector2 size)
    {
        mIsValid = true;
        (width, height, advance) = ((int)size.X, (int)size.Y, (int)size.X);
        if (type != 0)
            uvRect = new(0, 0, size.X, size.Y);
    }
}
