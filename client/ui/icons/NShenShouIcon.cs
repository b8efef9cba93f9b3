/*
 * Draws a beast's portrait, frame, stars, level and attribute picture, and passes presses and
 * clicks on to stored callbacks. Each way of showing a beast ends in the long SetShenShouInfo,
 * which switches the optional parts on or off and fills them through the small setters. Only Show
 * also sets the greyness; the other ways leave it as it was. Optional parts that aren't authored
 * are skipped.
 */
namespace Client.Ui;

/// <summary>A guardian beast's portrait. Whoever shows it fills it.</summary>
public sealed class NShenShouIcon : Component
{
    /// <summary>
    /// True between the two OnPress calls of one touch.
    /// </summary>
    private bool isStart;
    private Callback? onPressStar;
    private Callback? onPressEnd;
    private Callback? onClick;

    [Authored(Optional = true)] public Picture? icon { get; set; }
    [Authored(Optional = true)] public Sprite? iconQuality { get; set; }
    [Authored(Optional = true)] public Sprite? starSprite { get; set; }
    [Authored(Optional = true)] public Label? lvLabel { get; set; }
    [Authored(Optional = true)] public Picture? propertyTexture { get; set; }
    [Authored(Optional = true)] public NEventShader? shaderGray { get; set; }

    public bool IsGray
    {
        get => shaderGray?.IsGray ?? false;
        // Without a shader the value is dropped, and the getter goes on returning false.
        set => shaderGray?.IsGray = value;
    }

    /// <summary>Shows a player's beast.</summary>
    public void SetShenShouInfo(OwnedShenShouInfo beast)
    {
        // A beast without a table row counts as attribute 0, which hides the attribute picture.
        int attribute = NGlobal.ShenShouInfoList[beast.ShenshouId]?.Attribute ?? 0;
        SetShenShouInfo(beast.ShenshouId.AsText(), NManagerGame.ShenShouQualityNameByInt(beast.Quality), null, beast.Star, beast.Level,
            isLevelHide: false, isStarHide: false, isPropertyHide: attribute == 0);
        // Must come after the call above, which sets the attribute picture to null; in the other
        // order it could wipe the new one.
        if (attribute > 0)
            NManagerGame.ShenShouAttributeNameByInt(attribute, SetShenShouProterty);
    }

    /// <summary>Shows what is known of another player's beast.</summary>
    public void SetShenShouInfo(CompetitorShenShou beast) =>
        SetShenShouInfo(new OwnedShenShouInfo { ShenshouId = beast.ShenshouId, Quality = beast.Quality, Star = beast.Star, Level = beast.Level });

    /// <summary>Shows a beast as this player has it, or greyed if it could still be called.</summary>
    public void Show(int beast)
    {
        var owned = NGlobal.MGame.ShenShouPackage.GetOwnedShenShouInfoById(beast);
        // The greyness is set in both cases, so an icon used again for an owned beast loses its
        // grey.
        IsGray = owned is null;
        if (owned != null)
            SetShenShouInfo(owned);
        else
            SetShenShouInfo(beast.AsText(), NManagerGame.ShenShouQualityNameByInt(10), null, 0, 0, isLevelHide: true, isStarHide: true, isPropertyHide: true);
    }

    /// <summary>
    /// Values are written even to parts that are hidden, so star 0 and level 0 for a beast not
    /// owned are set but not seen.
    /// </summary>
    public void SetShenShouInfo(
        string iconName, string quality, Texture? property, int star, int lv, bool isLevelHide, bool isStarHide, bool isPropertyHide)
    {
        SetShenShouIcon(iconName);
        SetShenShouQuality(quality);
        starSprite?.Node.SetActive(!isStarHide);
        SetShenShouStar(star);
        lvLabel?.Node.SetActive(!isLevelHide);
        SetShenShouLevel(lv);
        propertyTexture?.Node.SetActive(!isPropertyHide);
        SetShenShouProterty(property);
    }

    /// <param name="iconName">The beast's number.</param>
    public void SetShenShouIcon(string iconName)
    {
        // An empty name is only logged, and the earlier portrait stays.
        if (string.IsNullOrEmpty(iconName))
            Log.Error("ShenShou iconName must be not null or empty");
        else
            NManagerGame.LoadShenShouIcon(iconName, picture => icon?.Texture = picture);
    }

    public void SetShenShouQuality(string quality) => iconQuality?.SpriteName = quality;

    /// <summary>
    /// The number is put straight into the sprite's name: 3 stars give "star03".
    /// </summary>
    public void SetShenShouStar(int star) => starSprite?.SpriteName = $"star0{star}";

    public void SetShenShouLevel(int level) => lvLabel?.Text = level.AsText();

    public void SetShenShouProterty(Texture? tex) => propertyTexture?.Texture = tex;

    /// <summary>
    /// Replaces both callbacks at once; the script variant below goes through here too, so the last
    /// call of either wins.
    /// </summary>
    public void SetOnPressDelegate(Callback star, Callback end) => (onPressStar, onPressEnd) = (star, end);

    public void SetOnPressLuaFunction(ScriptFunction starLua, ScriptFunction endLua) => SetOnPressDelegate(() => starLua(), () => endLua());

    /// <summary>
    /// Shares its one callback with SetClickLuaFunction: setting either replaces the other.
    /// </summary>
    public void SetClickDelegate(Callback click) => onClick = click;

    public void SetClickLuaFunction(ScriptFunction luaFunction) => onClick = () => luaFunction();

    /// <summary>Called when a finger goes down on it, and again when it lifts.</summary>
    public void OnPress()
    {
        // Flips first, then chooses: the first call runs onPressStar, the second onPressEnd. Calls
        // have to come in pairs to keep this in step.
        isStart = !isStart;
        (isStart ? onPressStar : onPressEnd)?.Invoke();
    }

    public void OnClick() => onClick?.Invoke();
}
