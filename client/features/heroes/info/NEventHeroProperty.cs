/*
 * Shows a hero's traits from the hero table, so it works also for heroes whom the player doesn't
 * have. An unknown hero is logged, and label and bars stay as they were.
 */
namespace Client.Features;

/// <summary>Shows a hero's way to move and its four strengths.</summary>
public sealed class NEventHeroProperty : Component
{
    [Authored] public Label m_labelClassType { get; set; } = null!;
    [Authored] public Bar m_damage { get; set; } = null!;
    [Authored] public Bar m_hp { get; set; } = null!;
    [Authored] public Bar m_defence { get; set; } = null!;
    [Authored] public Bar m_speed { get; set; } = null!;

    public void Event(int actorId)
    {
        if (NGlobal.HeroInfoList[actorId] is not { } hero)
        {
            Log.Error($"HeroProperty heroInfo : {actorId} == null");
            return;
        }

        m_labelClassType.Text = NGlobal.MGame.CardInfoPackage.ActorMoveTypeName(actorId);
        // The bars take the table's values unscaled, so those have to suit the bars' range.
        m_damage.Value = hero.AttrDamage.AsFloat();
        m_hp.Value = hero.AttrHP.AsFloat();
        m_defence.Value = hero.AttrDefence.AsFloat();
        m_speed.Value = hero.AttrSpeed.AsFloat();
    }
}
