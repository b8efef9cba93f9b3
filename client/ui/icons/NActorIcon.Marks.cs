namespace Client.Ui;

/// <summary>The marks on a hero's icon: how rare it is, how inspired, and whether it is grey.</summary>
public partial class NActorIcon
{
    private const int HighestQualification = 4;

    /// <summary>Ends the name of a mark's grey form.</summary>
    private const string GrayForm = "_0";

    /// <summary>Names without that ending have at most so many letters.</summary>
    private const int MarkLetters = 8;

    [Authored(Optional = true)] public Sprite? statusSprite { get; set; }

    /// <summary>Shines around the rarest heroes.</summary>
    [Authored(Optional = true)] public Node? effectObj { get; set; }

    [Authored(Optional = true)] public Sprite? inspireQualitySprite { get; set; }

    public int actorIdvalue { get; private set; } = -1;

    public bool IsGray
    {
        get => shaderGray?.IsGray ?? false;
        set
        {
            if (shaderGray is null)
                return;

            shaderGray.IsGray = value;
            if (value)
                SetStatusGray();
        }
    }

    public void SetIconShader(bool isGray) => IsGray = isGray;

    public void SetActoSstatus(int DefaultQualification)
    {
        effectObj?.SetActive(DefaultQualification == HighestQualification);
        effectObj?.Get<ParticleDynamicScale>()?.psScaleFloat = ParticleDynamicScale.InPanel((float)effectObj.Scale.X);
        if (statusSprite is null)
            return;

        bool marked = DefaultQualification is >= 1 and <= HighestQualification;
        if (marked)
            statusSprite.SpriteName = NManagerGame.QualificationNameByInt(DefaultQualification);
        statusSprite.Node.SetActive(marked);
    }

    /// <summary>Heroes' portraits are named by their ids.</summary>
    public void SetActorStatusByIconName(string name)
    {
        actorIdvalue = name.AsInt() ?? 0;
        if (NGlobal.SysActorList[actorIdvalue] is { } hero)
            SetActoSstatus(hero.DefaultQualification);
        else
            statusSprite?.SpriteName = "";
    }

    /// <summary>The next time the icon is filled, the mark has its colours again.</summary>
    public void SetStatusGray()
    {
        if (statusSprite is { SpriteName.Length: > 0 and <= MarkLetters })
            statusSprite.SpriteName += GrayForm;
    }

    public void SetInspireQuality(int inspireQuality)
    {
        if (inspireQualitySprite is null)
            return;

        if (inspireQuality > 0)
            inspireQualitySprite.SpriteName = $"c2ic{48 - inspireQuality}";
        inspireQualitySprite.Node.SetActive(inspireQuality > 0);
    }
}
