namespace Client.Features;

/// <summary>Chooses a map of the chapter, which opens it.</summary>
public sealed class SelectLevelIdEvent : MapChooser
{
    [Authored] public CreatMapRect cmr { get; set; } = null!;

    public void SetGrid(int zoonValue, int chapterValue) => Offer(NGlobal.DataRemainsTerrainList.GetChapterListByChapterValue(zoonValue, chapterValue));

    protected override void Choose(int number) => cmr.OpenMap(number);
}
