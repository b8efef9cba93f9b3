/*
 * Links the zone's row of buttons to the row of maps: SetGrid keeps the zone before BtnClick(0)
 * picks the first chapter, because Choose passes both on.
 */
namespace Client.Features;

/// <summary>Chooses a chapter of the zone.</summary>
public sealed class SelectChapterEvent : MapChooser
{
    private int m_zoonValue;

    [Authored] public SelectLevelIdEvent m_slie { get; set; } = null!;

    public void SetGrid(int zoonValue)
    {
        m_zoonValue = zoonValue;
        Offer(NGlobal.DataRemainsTerrainList.GetAllChapterValue(zoonValue));
        BtnClick(0);
    }

    protected override void Choose(int number) => m_slie.SetGrid(m_zoonValue, number);
}
