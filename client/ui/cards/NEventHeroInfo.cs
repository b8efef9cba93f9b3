namespace Client.Ui;

/// <summary>Tells of something that has a quality and a level.</summary>
public class NEventHeroInfo : InfoCard
{
    [Authored] public Sprite m_quality { get; set; } = null!;
    [Authored] public NEventLv m_eventLv { get; set; } = null!;

    public override void Data(NIntent data)
    {
        m_quality.SpriteName = NManagerGame.LittleQualityNameByInt(data.Value<int>("tipQuality"));
        m_eventLv.Event(data.Value<int>("tipLv"));
        base.Data(data);
    }
}
