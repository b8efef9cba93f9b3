using System.Globalization;

namespace Client.Ui;

/// <summary>Shows by how much each property of a hero has grown, whose id the value is, or one of its skills.</summary>
public sealed class NEventAddPropValue : NEventAddValue
{
    /// <summary>The text of the first property's name; the others follow.</summary>
    private const int FirstName = 106;

    /// <summary>Works out what the skill does.</summary>
    private readonly NActorHero m_actorHero = new();

    /// <summary>Brings the kind of a skill; the hero is the one under "_cardId".</summary>
    [Authored] public string m_calActorKey { get; set; } = "";

    protected override void OnStart()
    {
        base.OnStart();
        if (m_calActorKey.Length > 0)
            TreeRoot?.AddListener(m_calActorKey, ShowSkill);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        if (Change(data) is not var (before, now))
            return;

        foreach (var (i, attribute) in HeroAttributes.All.Index())
        {
            double rise = Math.Round((double)attribute.Of(now) - attribute.Of(before), 2);
            if (rise > 0)
                Add(string.Create(CultureInfo.InvariantCulture, $"{NManagerLanguage.TextByKeyAndValue(FirstName + i)} +{rise:0.0}"));
        }

        Play();
    }

    /// <summary>The hero's record before the last change, and the present one.</summary>
    private static (OwnedCardInfo Before, OwnedCardInfo Now)? Change(object? hero)
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        return hero.AsInt() is { } id && heroes.GetOldOwnCardInfo(id) is { } before && heroes.GetOwnedCardInfo(id) is { } now ? (before, now) : null;
    }

    private void ShowSkill(string eventKey, object? data)
    {
        var skill = (ESkillType)(data.AsInt() ?? -1);
        if (Change(Value("_cardId")) is not var (before, now)
            || NDataCardPackage.SkillLevelByType(now, skill) <= NDataCardPackage.SkillLevelByType(before, skill))
        {
            return;
        }

        foreach (var gain in NGlobal.MGame.SkillGains(m_actorHero, now, skill))
            Add(gain);
        Play();
    }
}
