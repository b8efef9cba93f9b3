/*
 * Shows the extra properties of one hero. OpenPanel takes the hero from the intent, and
 * RefreshPanel reads his record and stones anew and hands each Habit its share. A Habit calls
 * RefreshPanel again once its raise has gone through.
 */
namespace Client.Features;

/// <summary>A hero's extra properties, and what raises them.</summary>
public sealed class UIHeroHabits : NViewBase
{
    private int _hero;

    [Authored] public Habit[] habits { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _hero = data?.Value<int>("_cardId") ?? 0;
        RefreshPanel();
    }

    public override void RefreshPanel()
    {
        // A reply can come when the panel is already gone, so this is checked before anything is
        // touched.
        if (!this.Alive() || NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(_hero) is not { } card)
            return;

        Push("_habitTitle", NManagerLanguage.TextByKeyAndValue("habit_title", NManagerGame.HeroName(_hero)));
        int own = NGlobal.MGame.GetStoneByActorID(_hero), any = NGlobal.MGame.GetUniversalStoneCount();
        Push("_habitStones", any > 0 ? $"{own} + {any}" : own.AsText());
        // Paired with the ids by position: ids[1] goes with ExtraProperty2Level. A fourth habit
        // would need a fourth level here.
        int[] levels = [card.ExtraProperty1Level, card.ExtraProperty2Level, card.ExtraProperty3Level];
        var ids = NGlobal.SysActorList[_hero]?.ExtraPropertyIds ?? [];
        for (int i = 0; i < habits.Length; i++)
        {
            habits[i].Node.SetActive(i < ids.Length);
            if (i < ids.Length)
                habits[i].Show(card, ids[i], levels[i], own, any);
        }
    }
}
