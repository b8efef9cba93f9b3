namespace Client.Features;

/// <summary>Tells of a hero, and how many times signing in has brought it.</summary>
public sealed class NEventHeroInfoSign : NEventHeroInfo
{
    [Authored(Optional = true)] public Label? m_getTimes { get; set; }

    public override void Data(NIntent data)
    {
        m_getTimes?.Text = NManagerLanguage.TextByKeyAndValue("signin_count", data.Value<int>("gettimes"));
        base.Data(data);
    }
}
