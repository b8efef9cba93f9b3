/*
 * Draws one row of the tower from the floor that StoreyTable hands it. Its id is compared with
 * SLayer of the tower package, and the signed distance picks what is shown: below zero the storey
 * is passed, at zero it is the present one, above zero it is still ahead.
 */
namespace Client.Features;

/// <summary>A storey of the tower: who waits there, how much of him is left, and what he guards.</summary>
public sealed class StoreyCell : NTableCell
{
    private const string OpenFrame = "node_boss_frame";

    /// <summary>What the lowest storey stands on.</summary>
    [Authored] public Node ground { get; set; } = null!;

    /// <summary>Light and pointer of the present storey.</summary>
    [Authored] public Node shine { get; set; } = null!;
    [Authored] public Node here { get; set; } = null!;
    [Authored] public NEventShader face { get; set; } = null!;
    [Authored] public Sprite frame { get; set; } = null!;
    [Authored] public Node passed { get; set; } = null!;
    [Authored] public Label number { get; set; } = null!;
    [Authored] public Bar blood { get; set; } = null!;
    [Authored] public NCommonObject reward { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        var storey = (NSysDemonTower)data!;
        var tower = NGlobal.MGame.PataPackage;
        // With SLayer at 5, storey 7 gives 2, storey 5 gives 0 and storey 4 gives -1.
        int ahead = storey.ID - tower.SLayer;
        ground.SetActive(storey.ID == 1);
        shine.SetActive(ahead == 0);
        here.SetActive(ahead == 0);
        passed.SetActive(ahead < 0);
        face.IsGray = ahead != 0;
        frame.SpriteName = ahead <= 0 ? OpenFrame : OpenFrame + "_off";
        number.Text = NManagerLanguage.TextByKeyAndValue("tower_storey", storey.ID);
        blood.Node.SetActive(ahead == 0);
        blood.Value = tower.GetBossBlood();
        // A floor of type 1 never reads its awards, so its list stays empty and the reward is
        // hidden here.
        reward.Node.SetActive(ahead >= 0 && storey.AwardList.Count > 0);
        if (storey.AwardList is [var first, ..])
            reward.ShowReward(first.AwardType, first.AwardId, first.AwardCount);
        // A level without a map or a LevelRes leaves the face with the picture it had.
        if (NGlobal.MapInfoList[storey.LevelId]?.LevelRes is { Length: > 0 } name)
            NManagerGame.LoadLevelIcon(name, picture => face.m_texture.Texture = picture);
    }
}
