namespace Client.Features;

/// <summary>Which of the boxes for a chapter's stars were opened.</summary>
public sealed class NDataStarAwardPackage : NDataPackage
{
    public void InitData(IEnumerable<ChapterStarAwardData> datas) => SetData(datas.ToList());
}
