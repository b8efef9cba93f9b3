/*
 * Writes an amount, as "x5" or plain "5" depending on isHave_x, beside the sprite that belongs to
 * the award type.
 */
namespace Client.Ui;

/// <summary>A kind of reward and its amount.</summary>
public sealed class AwardItem : Component
{
    [Authored] public Sprite m_spriteType { get; set; } = null!;
    [Authored] public Label m_labelNum { get; set; } = null!;

    public void SetAward(int awardType, int count, bool isHave_x)
    {
        m_labelNum.Text = isHave_x ? $"x{count}" : count.AsText();
        m_spriteType.SpriteName = NManagerGame.SetAwardIcon(awardType);
    }
}
