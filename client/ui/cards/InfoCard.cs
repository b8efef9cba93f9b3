using System.Numerics;

namespace Client.Ui;

/// <summary>Tells what something is: a picture, a name and a text, on ground as large as they need.</summary>
public abstract class InfoCard : Component
{
    [Authored] public Picture m_icon { get; set; } = null!;
    [Authored] public Label m_labelName { get; set; } = null!;
    [Authored] public Label m_labelDesc { get; set; } = null!;
    [Authored] public NEventBounds m_descBounds { get; set; } = null!;
    [Authored] public NEventBounds m_bgBounds { get; set; } = null!;
    [Authored] public NEventTipPositon m_tipPositon { get; set; } = null!;

    public virtual void Data(NIntent data)
    {
        m_icon.Load(data.Value<string>("tipIcon") ?? "", overseas: false);
        m_labelName.Text = data.Value<string>("tipName") ?? "";
        m_labelDesc.Text = data.Value<string>("tipDesc") ?? "";
        m_descBounds.Event();
        m_bgBounds.Event();
        m_tipPositon.Place(data.Value("_tipPosition"));
    }
}
