using System.Numerics;

namespace Client.Features;

/// <summary>A page of the campaign's map: one chapter with its levels and boxes.</summary>
public sealed class NChapterItem : Component
{
    /// <summary>The marker of levels above this stands below them: the chapter's title would hide it.</summary>
    private const int HighestWithRoomAbove = 200;

    private NDataLevelPackage? levelpackage;

    /// <summary>Points at the present level.</summary>
    [Authored] public Node arrows { get; set; } = null!;

    [Authored] public NChapterLevelItem[] levelItems { get; set; } = [];
    [Authored(Optional = true)] public NChapterItemBox[] boxItems { get; set; } = [];

    /// <summary>From 0.</summary>
    public int chapterIndex { get; set; } = -1;

    /// <param name="levelid">The player's present level of the ladder.</param>
    public void EventCreate(int levelid, bool istrace, int traceid, LevelType leveltype)
    {
        if (NGlobal.MGame.LevelDataPackageByType(leveltype) is not { } package)
            return;

        levelpackage = package;
        foreach (var item in levelItems)
        {
            if (item.Node.ActiveSelf && int.TryParse(item.levelId, out int id))
                item.SetLevelData(package.GetLevelData(id), levelid, this, istrace, package);
        }

        ResetBoxAnimation();
        if (istrace && Array.Find(levelItems, item => item.levelId == traceid.AsText()) is { } traced)
            SetArrows(traced.Node.LocalPosition, NGlobal.MapInfoList[traceid]?.BossType ?? 0);
    }

    public void SetArrows(Double3 pos, int type)
    {
        arrows.SetActive(true);
        arrows.LocalPosition = pos with { Z = 0 };
        arrows.LocalEuler = new(0, 0, pos.Y > HighestWithRoomAbove ? 180 : 0);
        var pulse = arrows.GetOrAdd<ScaleTween>();
        (float from, float to) = type == (int)BossType.BT_SIMPLE ? (0.7f, 0.75f) : (1, 1.1f);
        (pulse.From, pulse.To, pulse.Duration) = (new(from), new(to), 0.5f);
    }

    public void ResetBoxAnimation()
    {
        if (levelpackage is null)
            return;

        foreach (var box in boxItems)
            box.CheckBoxState(levelpackage);
    }

    public void ResetLevelChapter()
    {
        foreach (var item in levelItems)
            item.SetHaveCount();
    }
}
