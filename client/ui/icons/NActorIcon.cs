namespace Client.Ui;

/// <summary>The portrait that stands for a hero: with frame, stars, crowns, level and marks, as far as its template has them.</summary>
public partial class NActorIcon : Component
{
    /// <summary>So many stars become a crown.</summary>
    public const int StarsPerCrown = 8;

    /// <summary>Heroes that the player doesn't have show the first quality.</summary>
    private const int FirstQuality = 10;

    private ActorIconDelegate? gradStart;
    private ActorIconDelegate? gradEnd;
    private bool isstart;

    [Authored] public Picture iconSprite { get; set; } = null!;
    [Authored(Optional = true)] public NEventShader? shaderGray { get; set; }
    [Authored] public Sprite iconQuality { get; set; } = null!;
    [Authored(Optional = true)] public Label? level { get; set; }
    [Authored(Optional = true)] public List<Node> stars { get; set; } = [];
    [Authored(Optional = true)] public Layout? starGrid { get; set; }

    /// <summary>The room for each star when there are 1, 2, 3 and so on.</summary>
    [Authored] public List<float> m_starCellWidth { get; set; } = [];

    /// <summary>Shows all stars in one picture, in place of the single ones.</summary>
    [Authored(Optional = true)] public Sprite? starSprite { get; set; }

    [Authored(Optional = true)] public Sprite? crownSprite { get; set; }

    public string iconname { get; private set; } = "";
    public int qualityvalue { get; private set; }
    public int starcountvalue { get; private set; }
    public int levelvalue { get; private set; }
    public int avatarvalue { get; private set; }
    public int crownvalue { get; private set; }

    public string Level
    {
        get => level?.Text ?? "";
        set => level?.Text = value;
    }

    /// <summary>Whether it can be touched.</summary>
    public bool BoxEnable
    {
        get => Get<Hitbox>()?.Enabled ?? false;
        set => Get<Hitbox>()?.Enabled = value;
    }

    protected ActorIconDelegate? click { get; private set; }

    /// <param name="icon">The name of the portrait.</param>
    /// <param name="lv">0 shows no level.</param>
    public virtual void SetActorInfo(string icon, int quality, int starcount, int lv, int avatar)
    {
        (iconname, levelvalue, avatarvalue, qualityvalue) = (icon, lv, avatar, quality);
        (crownvalue, starcountvalue) = Math.DivRem(starcount, StarsPerCrown);

        ShowPortrait(icon);
        iconQuality.SpriteName = NManagerGame.QualityNameByInt(quality);
        if (statusSprite != null)
            SetActorStatusByIconName(icon);
        level?.Text = lv < 1 ? "" : lv.AsText();
        level?.Alpha = lv < 1 ? 0 : 1;
        crownSprite?.SpriteName = $"crown{crownvalue}";
        ShowStars();
    }

    public void SetQuality(string name) => iconQuality.SpriteName = name;

    public string SetHeroName(int actorId) => NGlobal.HeroInfoList[actorId]?.Name ?? "";

    public string SetHeroSkinName(int skinId) => NManagerLanguage.TextByKeyAndValue($"skinname_{skinId}");

    /// <summary>Called when a finger comes down on the icon and when it leaves.</summary>
    public void SetGradDelegate(ActorIconDelegate? start, ActorIconDelegate? end) => (gradStart, gradEnd) = (start, end);

    public void SetClickDelegate(ActorIconDelegate? onclick) => click = onclick;

    /// <param name="luaTable">The function's only argument, if there is one.</param>
    public void SetClickLuaFunction(ScriptFunction luafunction, object? luaTable) =>
        click = luaTable is null ? () => luafunction() : () => luafunction(luaTable);

    /// <summary>Each call stands for the other half of a touch.</summary>
    public void OnPress()
    {
        isstart = !isstart;
        (isstart ? gradStart : gradEnd)?.Invoke();
    }

    public virtual void OnClick() => click?.Invoke();

    private void ShowPortrait(string icon)
    {
        if (icon.Length > 0)
            NManagerGame.LoadHeroIcon(icon, picture => iconSprite.Texture = picture);
        else
            iconSprite.Texture = null;
    }

    private void ShowStars()
    {
        if (starSprite != null)
        {
            starSprite.Node.LocalPosition = new(0, -45, 0);
            starSprite.SpriteName = $"star{starcountvalue}";
            return;
        }

        if (starGrid is null)
            return;

        for (int i = 0; i < stars.Count; i++)
            stars[i].SetActive(i < starcountvalue);
        if (starcountvalue >= 1 && starcountvalue <= m_starCellWidth.Count)
            starGrid.CellWidth = m_starCellWidth[starcountvalue - 1];
        starGrid.RepositionNow();
    }
}
