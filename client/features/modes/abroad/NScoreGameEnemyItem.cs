/*
 * Draws one rival for score and the state of the fight against him. ScoreGamePage fills it through
 * SetEnemyData, which ends in SetEnemyStatus; clicks travel up as events with the item itself as
 * data, and the page reads Enemy from it. The sweep button is left to the page, which knows the
 * player's strength.
 */
namespace Client.Features;

/// <summary>Somebody of another server, to be fought for score.</summary>
public sealed class NScoreGameEnemyItem : NTreeLeaf
{
    /// <summary>
    /// The values of ChallengeStatus in the server's reply; SetEnemyStatus relies on their being
    /// consecutive.
    /// </summary>
    private const int Open = 1, Beaten = 2, LostTo = 3;

    [Authored] public Label name { get; set; } = null!;
    [Authored] public Label zone { get; set; } = null!;
    [Authored] public Label power { get; set; } = null!;
    [Authored] public Label reward { get; set; } = null!;
    [Authored] public PlayerHeadIcon head { get; set; } = null!;

    /// <summary>Seen as long as the fight can be had, and what takes its place.</summary>
    [Authored] public Node rewardContainer { get; set; } = null!;
    [Authored] public Node button { get; set; } = null!;
    [Authored] public Node mask { get; set; } = null!;
    [Authored] public Label maskState { get; set; } = null!;
    [Authored] public Sprite maskBg { get; set; } = null!;

    /// <summary>Offers to beat somebody weak without a fight.</summary>
    [Authored] public Node sweep { get; set; } = null!;

    /// <summary>
    /// An empty rival until SetEnemyData has run.
    /// </summary>
    public Enemies Enemy { get; private set; } = new();

    public void SetEnemyData(Enemies enemy)
    {
        Enemy = enemy;
        name.Text = enemy.UserName;
        zone.Text = enemy.ZoneId.AsText();
        power.Text = enemy.FightingNum.AsText();
        reward.Text = enemy.WinScore.AsText();
        // A level of 0 or less is replaced by NoVip.
        head.SetPlayerHeadIcon(enemy.Icon, enemy.IconKuang, enemy.UserLevel, enemy.VipLevel > 0 ? enemy.VipLevel : PlayerHeadIcon.NoVip);
        SetEnemyStatus(enemy.ChallengeStatus);
    }

    public void SetEnemyStatus(int status)
    {
        // An unknown status, such as 0 or 4, leaves the row as it was.
        if (status is < Open or > LostTo)
            return;

        rewardContainer.SetActive(status == Open);
        button.SetActive(status == Open);
        mask.SetActive(status != Open);
        // The mask is hidden for an open fight, so its text and colours needn't be set.
        if (status == Open)
            return;

        bool beaten = status == Beaten;
        maskState.Text = NManagerLanguage.TextByKeyAndValue(beaten ? "abroad_beaten" : "abroad_lost");
        (maskState.Color, maskState.EffectColor) = beaten ? (new(0xFF, 0xE5, 0x6D), new(0xBC, 0x61, 0x19)) : (new Color(0x4D, 0x4D, 0x4D), new Color(0x1A, 0x1A, 0x1A));
        maskBg.SpriteName = beaten ? "bg4" : "bg5";
    }

    public void ResetEnemyStatus() => SetEnemyStatus(Open);

    /// <summary>
    /// The listener in ScoreGamePage casts the data to this type, so it has to be the item and not
    /// the Enemies.
    /// </summary>
    public void ClickChallenge() => Push("_challenge_enemy", this);

    public void ClickSweep() => Push("_sweep_enemy", this);
}
