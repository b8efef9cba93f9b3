namespace Client.Features;

/// <summary>Chooses the zone in which a map lies.</summary>
public sealed class SelectZoonEvent : MapChooser
{
    [Authored] public SelectChapterEvent sce { get; set; } = null!;

    public void SetGrid()
    {
        Offer(NGlobal.DataRemainsTerrainList.GetAllZoonValue());
        BtnClick(0);
    }

    protected override void Choose(int number) => sce.SetGrid(number);
}
