/*
 * Shows the result of a star-up that has already happened: the owned beast is read with its new
 * star, and the state before is rebuilt from it. OpenPanel pushes the values to the view, and
 * Gains writes the comparison line by line. Only the old fighting strength comes from the opener,
 * through "_fightNumber" in the intent.
 */
using System.Globalization;

namespace Client.Features;

/// <summary>What another star has made of a guardian beast.</summary>
public sealed class UIShenShouStarUp : NViewBase
{
    private const int Health = 1;

    [Authored] public Node m_firstObj { get; set; } = null!;
    [Authored] public NShenShouIcon m_shenshouIcon { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        m_firstObj.SetActive(true);
        int id = data?.Value<int>("_shenshouId") ?? 0;
        // A beast the player doesn't own ends the opening here: nothing more is pushed and no
        // sound plays.
        if (NGlobal.MGame.ShenShouPackage.GetOwnedShenShouInfoById(id) is not { } beast)
            return;

        m_shenshouIcon.Show(id);
        Push("_shenshouId", id);
        Push("_objectInit");
        Push("_starUpAnimation");
        Push("_fightNumber", NIntent.With(("_param1", (data?.Value<int>("_fightNumber") ?? 0).AsText()), ("_param2", beast.FightNum.AsText())));
        Push("_starupdetail", Gains(beast));
        NManagerSoundEffect.Instance?.PlaySound("starup");
    }

    public void OpenSecondPanelClick() => Views.Back();

    /// <summary>A line for each strength: what it was with the star before, and what has come to it.</summary>
    private static string Gains(OwnedShenShouInfo beast)
    {
        // The state just before the star-up is one star less with all its steps done. A beast now
        // at star 3 is compared with star 2 at StepsPerStar.
        var lower = beast.With(b => (b.Star, b.BrokenStar) = (b.Star - 1, NSysShenShouStarConfigList.StepsPerStar));
        var before = NDataShenShouPackage.Gains(lower).Gains.ToDictionary(gain => gain.Type, gain => gain.Value);
        return string.Join('\n', NDataShenShouPackage.Gains(beast).Gains.Select(gain =>
        {
            var name = NManagerLanguage.TextByKeyAndValue("hero_attribute_" + gain.Type.AsText());
            // A strength that the lower star did not have starts from its type's default value.
            float old = before.GetValueOrDefault(gain.Type).AsFloat(), now = gain.Value.AsFloat();
            // Health is cut to whole numbers before subtracting, so that the line adds up: 100.6
            // and 150.2 give "100 + 50", where cutting the difference would give 49. Other
            // strengths keep one decimal.
            return gain.Type == Health
                ? $"{name}: {(int)old} + {(int)now - (int)old}"
                : string.Create(CultureInfo.InvariantCulture, $"{name}: {old:0.0} + {now - old:0.0}");
        }));
    }
}
