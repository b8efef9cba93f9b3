namespace Client.Features;

public sealed class NDataHireHeroStageInfoList : NData<NDataHireHeroStageInfo>
{
    public bool isHireLevel(int levelID) => ElementList.Exists(row => row.StageID == levelID);

    /// <summary>The pool of a level; without one of its own, that of its chapter.</summary>
    public int GetPoolByLevel(int levelID) => ElementList.FindLast(row => row.StageID == levelID)?.HeroPoolID is { } pool and not 0
        ? pool
        : NGlobal.MapInfoList[levelID]?.chapter ?? 0;
}
