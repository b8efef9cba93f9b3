/*
 * Shows the sweep controls for levels of type BT_FIERCE only, and there switches between the sweep
 * buttons and a reason for their absence by pushing two opposite values.
 */
namespace Client.Features;

/// <summary>Offers sweeps of a level by its stars, or says why there are none.</summary>
public sealed class NEventSD : NTreeLeaf
{
    private const int AllStars = 3;
    private const int Ten = 10;

    /// <summary>All that belongs to sweeps.</summary>
    [Authored] public Node m_noSD { get; set; } = null!;
    [Authored] public NEventSDButtonSelect m_sdSelectBtns { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        int level = Value("_levelId").AsInt() ?? 0;
        var map = NGlobal.MapInfoList[level];
        m_noSD.SetActive(map is { BossType: (int)BossType.BT_FIERCE });
        if (map is not { BossType: (int)BossType.BT_FIERCE })
            return;

        var kind = LevelKinds.Chosen;
        bool limited = kind.NoSweep != null;
        // Kinds with a NoSweep text ask the level package about the stars, the others compare the
        // value: 3 allows sweeps, while 2 or no value does not.
        bool sweeps = limited ? NGlobal.MGame.LevelInfoPackage.IsLevel3Star(level) : data.AsInt() >= AllStars;
        Push("_sd_event_1", sweeps);
        Push("_sd_event_2", !sweeps);
        // NEventSDButtonSelect shows its first and second button for 3, its first and third for
        // 10.
        if (sweeps)
            m_sdSelectBtns.SetButtonsActivity(limited || kind.SellsPlays ? 3 : Ten);
        else
            Push("no_mopup", kind.NoSweep ?? "mopup_no_3star");
    }
}
