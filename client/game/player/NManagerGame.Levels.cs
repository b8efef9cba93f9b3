/*
 * Answers questions about progress by finding the NDataLevelPackage that holds it: a level number
 * leads through MapInfoList to its type, and the type through LevelKinds to the package. Where a
 * map or package is missing, the answer is null, false, 0 or -1, depending on the method. Plays of
 * practice levels are counted in Trialpackage instead, by chapter. Some answers depend on the
 * choice of the moment, so SelectLevelID or SelectLevelType must be set before titles, chapter
 * keys or the current practice chapter are asked for.
 */
namespace Client.Game;

/// <summary>How far the player has come in the campaign and in the daily practice, and how levels are titled.</summary>
public sealed partial class NManagerGame
{
    /// <summary>
    /// Read by position: practice chapter 1 gives 301 and chapter 2 gives 300, so sorting the
    /// numbers would swap keys.
    /// </summary>
    public int[] trialKeyId { get; set; } = [0, 301, 300, 302, 303, 304, 305];

    /// <summary>The last text has a number of its own kind.</summary>
    public int[] becomeQualityKey { get; set; } = [0, 7201, 7202, 7203, 7204, 7205, 7206, 7207, 7028];

    public PracticeParameter sync_practiceParameter { get => Trialpackage.Counts; set => Trialpackage.Counts = value; }
    public List<ChapterStarAwardData>? ChapterStarData { get; set; }

    public NDataLevelPackage? LevelDataPackageByType(LevelType type) => LevelKinds.Of(type).Package?.Invoke();

    public LevelData? LevelDataByLevelId(int levelId) => PackageOf(levelId)?.GetLevelData(levelId);

    public bool LevelIsComplete(int levelId) => PackageOf(levelId)?.LevelIsComplete(levelId) ?? false;

    public int LevelCompleteCount(int levelType) => LevelDataPackageByType((LevelType)levelType)?.LevelCompleteCount() ?? 0;

    public int GetCurLevelId(int leveltype) => LevelDataPackageByType((LevelType)leveltype)?.GetCurLevelId() ?? -1;

    /// <summary>
    /// Taken from the list of maps, not from the player's progress; -1 when the list has no level
    /// of this type.
    /// </summary>
    public int GetLastOrdinaryId() => NGlobal.MapInfoList.GetLastByType((int)LevelType.ELTypeOrdinary)?.ID ?? -1;

    public int GetLastAddId(int leveltype) => LevelDataPackageByType((LevelType)leveltype)?.lastaddLevelId ?? -1;

    public void ResetLastAddId(int leveltype)
    {
        // Sets the same -1 that GetLastAddId answers for a kind without a package, so a caller
        // can't tell the two apart.
        if (LevelDataPackageByType((LevelType)leveltype) is { } package)
            package.lastaddLevelId = -1;
    }

    public void ReplaceLevelData(int leveltype, LevelData data)
    {
        if (LevelDataPackageByType((LevelType)leveltype) is { } package)
            package.ReplaceLevelData(data);
        else
            Log.Warning("dataPackage == null");
    }

    public bool GetShengshouOpen() => sync_practiceParameter.ShenshouOpen;

    public int GetPracticeMaxCount(int chapter) => Trialpackage.CountOf(chapter).Max;

    public int GetPracticeCurrentCount(int chapter) => Trialpackage.CountOf(chapter).Used;

    public int GetPracticeLeftCount(int chapter) => GetPracticeMaxCount(chapter) - GetPracticeCurrentCount(chapter);

    public int GetPracticeChapterByLevelID(int levelId) => NDataTrialPackage.KindOf(levelId);

    public int GetCurrentPracticeChaper() => GetPracticeChapterByLevelID(SelectLevelID);

    public bool IsGoldOrExpPractice(int levelId) => NDataTrialPackage.IsForGoldOrExperience(levelId);

    /// <summary>Counts plays of the chosen kind of practice.</summary>
    public void PracticeModifyCount(int num) => Trialpackage.Count(NGlobal.MapInfoList[SelectLevelID]?.chapter, num);

    public string GetChapterName(int chapter, int needindex) => LevelKind.Text(chapter + needindex);

    /// <summary>
    /// In practice, a chapter outside the array gives 0 instead of an exception; for other kinds of
    /// level the chapter comes back unchanged.
    /// </summary>
    public int GetKeyByChapter(int chapter) =>
        SelectLevelType == LevelType.ELTypePractice ? trialKeyId.ElementAtOrDefault(chapter) : chapter;

    public string GetQuiltyStrByQuality(int quality)
    {
        // With the nine keys set above, 0 to 8 pass: 1 reads key 7201, while 9 is logged and gives
        // an empty text.
        if (quality >= 0 && quality < becomeQualityKey.Length)
            return NManagerLanguage.TextByKeyAndValue(becomeQualityKey[quality]);

        Log.Error($"GetBecomeQuiltyByQuality Error! quality = {quality}");
        return "";
    }

    /// <summary>The chapter and the level, as loading screens and level panels head them.</summary>
    public string GetLevelTitle(int levelid) => SelectLevelType switch
    {
        LevelType.ELTYPEGUILDWARLEVEL => GuildPackage.GuildWarPackage.Title,
        LevelType.ELTypeRemains => NGlobal.NDataRemainsLevelList.GetRemainsLevelNameById(RemainsPackage.LevelId) ?? "",
        _ => NGlobal.MapInfoList[levelid] is { } map ? LevelKinds.Chosen.Title(map) : "",
    };

    private NDataLevelPackage? PackageOf(int levelId) =>
        NGlobal.MapInfoList[levelId] is { } map ? LevelDataPackageByType((LevelType)map.type) : null;
}
