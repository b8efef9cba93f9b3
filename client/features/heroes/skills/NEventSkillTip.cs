namespace Client.Features;

/// <summary>Explains a skill of the hero under "_cardId"; the value is its kind. What a hero can do already comes with numbers.</summary>
public sealed class NEventSkillTip : NTreeLeaf
{
    private readonly NActorHero m_actorHero = new();
    private readonly List<int> _buffs = [];
    private readonly List<FP> _values = [];

    [Authored] public Label m_skillDesc { get; set; } = null!;

    /// <summary>Fits the tip to the text.</summary>
    [Authored] public NEventBounds m_autoBounds { get; set; } = null!;
    [Authored] public Node m_openObject { get; set; } = null!;

    private static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;

    /// <summary>The skill counts as seen now.</summary>
    public void Close()
    {
        m_openObject.SetActive(false);
        Push("_skillSeen");
    }

    /// <summary>Another hero can be chosen beside the tip.</summary>
    protected override void OnStart() => TreeRoot?.AddListener("_selectId", (_, _) => m_openObject.SetActive(false));

    protected override void TreeData(string? eventKey, object? data)
    {
        int id = Value<int>("_cardId");
        if (data.AsInt() is not { } kind || Heroes.GetOwnedCardInfo(NManagerGame.BaseActorId(id)) is not { } card)
            return;

        var type = (ESkillType)kind;
        int look = HaveEventKey("_avatarId") ? Value<int>("_avatarId") : -1;
        int hero = id == card.ActorId ? Heroes.GetThisActorSkinIdByCardInfo(card) : id;
        int skillId = NGlobal.HeroInfoList[hero]?.SkillIdByType(kind, look) ?? 0;
        if (NGlobal.SkillInfoList[skillId] is not { } skill)
        {
            Log.Error($"skillInfo == null, skillId : {skillId}, index : {type}");
            return;
        }

        m_skillDesc.Text = NManagerLanguage.TextByKeyAndValue(skill.IntroduceID);
        if (Heroes.SkillUnlockByQuality(card.Quality, type) && card.Level >= NDataCardPackage.SkillLevelByType(card, type))
        {
            m_skillDesc.Text += $"\n\n{Numbers(skill, card, look < 0 ? card.Avatar : look, type)}";
            Heroes.SetSkillTag(card.ActorId, type);
        }

        m_openObject.SetActive(true);
        m_autoBounds.Event();
    }

    private static string Number(FP value, NBuffInfo? buff, int look) => buff?.Type.IsStrike() == true
        ? $"{Math.Round(buff.Param3For(look).AsDouble() * 100)}%+{value.AsInt()}"
        : value.AsInt().AsText();

    /// <summary>Damage is a share of the hero's own strength and something on top.</summary>
    private string Numbers(NSkillInfo skill, OwnedCardInfo card, int look, ESkillType type)
    {
        NGlobal.MGame.SkillOutputArray(m_actorHero, card, look, (int)type, _buffs, _values);
        int weapon = NGlobal.MGame.WeaponPackage.GetSpecialWeaponAvatarByActorId(card.ActorId);
        object[] numbers = [.. _values.Select((value, i) => Number(value, i < _buffs.Count ? NGlobal.BuffInfoList[_buffs[i]] : null, weapon))];
        return NManagerLanguage.TextByKeyAndValue(skill.SkillPropertyTextId, numbers);
    }
}
