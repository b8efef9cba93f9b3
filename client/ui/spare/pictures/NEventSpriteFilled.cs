/*
 * Supplies TimedLeaf with the two ends of a fill through Way, and writes the value that Show is
 * given to the sprite.
 */
namespace Client.Ui;

/// <summary>Fills a sprite bit by bit.</summary>
public sealed class NEventSpriteFilled : TimedLeaf
{
    [Authored] public Sprite m_eventObject { get; set; } = null!;
    [Authored] public float m_fromFillAmountValue { get; set; }
    [Authored] public float m_toFillAmountValue { get; set; } = 1;

    protected override (float From, float To) Way => (m_fromFillAmountValue, m_toFillAmountValue);

    protected override void TreeData(string? eventKey, object? data)
    {
        // A sprite of another type ends here with a warning, and the base class doesn't get the
        // value.
        if (m_eventObject.Type == SpriteType.Filled)
            base.TreeData(eventKey, data);
        else
            Log.Warning("the sprite type is not Filled,you can not use this script !!!");
    }

    protected override void Show(float value) => m_eventObject.FillAmount = value;
}
