namespace Client.Features;

/// <summary>A material with how many of it there are: less than <see cref="NUIWidgetStuff"/>, for scripts that show many.</summary>
public sealed class NUIMaterialIcon : Component
{
    [Authored] public Picture iconSprite { get; set; } = null!;
    [Authored] public Sprite qualitySprite { get; set; } = null!;
    [Authored] public Label Count { get; set; } = null!;

    public void SetItemId(int itemId)
    {
        if (NGlobal.SysItemInfoList[itemId] is not { } item)
            return;

        NManagerGame.LoadStuffIcon(item.ResourceName, picture => iconSprite.Texture = picture);
        qualitySprite.SpriteName = NManagerGame.QualityNameByInt(item.Quality);
    }

    /// <summary>A single one needs no number.</summary>
    public void SetMaterialCount(int count) => Count.Text = count < 2 ? "" : count.AsText();
}
