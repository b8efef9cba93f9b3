/*
 * Shows a currency or a skin with its count and, where there is one, a coloured frame.
 * SetCurrencyIcon and SetSkinIcon both write the count, load the picture and end in ShowFrame;
 * they differ in where the picture comes from and in the frame's quality.
 */
namespace Client.Ui;

/// <summary>An amount of a currency in a frame, or a skin.</summary>
public sealed class NUICurrencyItem : Component
{
    /// <summary>Only a frame with this name is coloured.</summary>
    private const string FrameName = "iconQuality";
    private const int CurrencyQuality = 40;

    [Authored] public Picture iconSprite { get; set; } = null!;
    [Authored] public Label m_countLabel { get; set; } = null!;
    [Authored(Optional = true)] public NEventShader? m_shader { get; set; }
    [Authored(Optional = true)] public Sprite? m_quality { get; set; }

    public void SetCurrencyIcon(int awardType, int count)
    {
        ShowCount(count);
        iconSprite.Load(NManagerGame.LoadCurrencyIcon(awardType), overseas: false);
        ShowFrame(CurrencyQuality);
    }

    public void SetSkinIcon(int nSkinID, int Q, int count)
    {
        ShowCount(count);
        NManagerGame.LoadHeroIcon(nSkinID.AsText(), picture => iconSprite.Texture = picture);
        ShowFrame(Q);
    }

    public void SetQuality(string name) => m_quality?.SpriteName = name;

    /// <summary>
    /// Takes parts from 0 to 1 and drops fractions: 0.5 becomes 127.
    /// </summary>
    public void SetCountColor(float r, float g, float b, float a) =>
        m_countLabel.Color = new((byte)(r * 255), (byte)(g * 255), (byte)(b * 255), (byte)(a * 255));

    public string SetCurrencyName(int awardType) => NManagerGame.GetCurrencyName(awardType);

    public void SetIconShader(bool isGray) => m_shader?.IsGray = isGray;

    private void ShowCount(int count)
    {
        // Counts below 1 are hidden, though the text is still written.
        m_countLabel.Node.SetActive(count >= 1);
        m_countLabel.Text = $"x{NManagerGame.ChangeNumberByValue(count)}";
    }

    private void ShowFrame(int quality)
    {
        // Without an authored frame, the first sprite found below this node is kept as m_quality,
        // whatever its name. The check that follows keeps other sprites from being recoloured.
        m_quality ??= Node.GetBelow<Sprite>(alsoInactive: true);
        if (m_quality?.Node.Name == FrameName)
            m_quality.SpriteName = NManagerGame.QualityNameByInt(quality);
    }
}
