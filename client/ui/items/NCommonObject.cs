/*
 * Shows one reward through one of three child widgets, chosen by the award type. CommonObject and
 * ShowReward pick the kind, call the matching method to display it and return the name that the
 * widget gives. Each of those methods makes its widget by Make on first use, hides the others by
 * ShowOnly and then fills it. The widgets are kept in fields, so a slot can change its kind again
 * and again without new copies.
 */
using System.Numerics;

namespace Client.Ui;

/// <summary>A slot for any reward: currency, item or hero. What shows each of them is made when it is first needed.</summary>
public sealed class NCommonObject : Component
{
    /// <summary>Skins have no quality of their own.</summary>
    private const int SkinFrame = 40;

    /// <summary>
    /// Null until a reward of that kind is first shown; afterwards the same copy is used again.
    /// </summary>
    private NUIWidgetStuff? m_widgetStuff;
    private NActorIcon? m_actorIcon;
    private NUICurrencyItem? m_currencyItem;

    /// <summary>What is copied for each kind.</summary>
    [Authored] public Node m_objectWidget { get; set; } = null!;
    [Authored] public Node m_objectActorIcon { get; set; } = null!;
    [Authored] public Node m_objectCurrency { get; set; } = null!;

    /// <summary>
    /// Applied once, when the copy is made; a later change doesn't reach a widget that exists.
    /// </summary>
    [Authored] public Vector3 m_widgetScale { get; set; } = Vector3.One;
    [Authored] public Vector3 m_actorIconScale { get; set; } = Vector3.One;
    [Authored] public Vector3 m_currencyScale { get; set; } = Vector3.One;

    /// <summary>Shows a reward and tells its name.</summary>
    public string CommonObject(int awardType, int awardId, int awardCount)
    {
        switch ((CommonAwardType)awardType)
        {
            case CommonAwardType.RMB or CommonAwardType.GOLD or CommonAwardType.POWER:
                // Has to run before the name is asked for, since it creates the widget that the
                // next line takes as not null.
                CurrencyObject(awardType, awardCount);
                return m_currencyItem!.SetCurrencyName(awardType);
            case CommonAwardType.ITEM:
                StuffObject(awardId, awardCount);
                return m_widgetStuff!.SetItemName(awardId);
            case CommonAwardType.ACTOR:
                ActorObject(awardId);
                return m_actorIcon!.SetHeroName(awardId);
            // Logs, returns an empty name and leaves whatever the slot showed before.
            default:
                Log.Error($"CommonObject Type {awardType} no exit!");
                return "";
        }
    }

    /// <summary>Shows any reward and tells its name. Whatever is neither a thing nor a hero looks like a currency, as in the scripts' panels.</summary>
    public string ShowReward(int awardType, int awardId, int awardCount)
    {
        switch ((CommonAwardType)awardType)
        {
            case CommonAwardType.ITEM or CommonAwardType.ACTOR:
                return CommonObject(awardType, awardId, awardCount);
            case CommonAwardType.SKIN:
                SkinObject(awardId);
                return m_actorIcon!.SetHeroSkinName(awardId);
            // Takes every type not listed above, unlike CommonObject, which accepts three
            // currencies and logs the rest.
            default:
                CurrencyObject(awardType, awardCount);
                return m_currencyItem!.SetCurrencyName(awardType);
        }
    }

    /// <summary>Shows as many rewards as there are slots; the rest of the slots is hidden.</summary>
    public static void Show(IReadOnlyList<NCommonObject> slots, IReadOnlyList<NRewardItemData> rewards)
    {
        for (int i = 0; i < slots.Count; i++)
        {
            // With 5 slots and 3 rewards, slots 0 to 2 are filled and 3 and 4 hidden. Rewards
            // beyond the last slot aren't shown.
            slots[i].Node.SetActive(i < rewards.Count);
            if (i < rewards.Count)
                slots[i].ShowReward(rewards[i].AwardType, rewards[i].AwardId, rewards[i].AwardCount);
        }
    }

    public void StuffObject(int itemId, int itemCount)
    {
        m_widgetStuff ??= Make<NUIWidgetStuff>(m_objectWidget, m_widgetScale);
        ShowOnly(m_widgetStuff);
        m_widgetStuff.SetItemId(itemId, itemCount);
    }

    public void ActorObject(int actorId)
    {
        m_actorIcon ??= Make<NActorIcon>(m_objectActorIcon, m_actorIconScale);
        ShowOnly(m_actorIcon);
        m_actorIcon.SetHeroListActorInfo(actorId);
    }

    public void SkinObject(int skinId)
    {
        // Heroes and skins share one icon, so whichever comes first creates it for both.
        m_actorIcon ??= Make<NActorIcon>(m_objectActorIcon, m_actorIconScale);
        ShowOnly(m_actorIcon);
        m_actorIcon.SetActorSkinInfo(skinId, SkinFrame);
    }

    public void CurrencyObject(int awardType, int count)
    {
        m_currencyItem ??= Make<NUICurrencyItem>(m_objectCurrency, m_currencyScale);
        ShowOnly(m_currencyItem);
        m_currencyItem.SetCurrencyIcon(awardType, count);
    }

    /// <summary>
    /// Greys only a widget that already exists, so the reward has to be shown first. The type must
    /// be that of the shown reward, or a hidden widget is changed instead.
    /// </summary>
    public void SetIconShader(int awardType, bool isGray)
    {
        switch ((CommonAwardType)awardType)
        {
            case CommonAwardType.RMB or CommonAwardType.GOLD or CommonAwardType.POWER: m_currencyItem?.SetIconShader(isGray); break;
            case CommonAwardType.ITEM: m_widgetStuff?.SetIconShader(isGray); break;
            case CommonAwardType.ACTOR or CommonAwardType.SKIN: m_actorIcon?.SetIconShader(isGray); break;
        }
    }

    private T Make<T>(Node template, Vector3 scale) where T : Component
    {
        // The copy becomes a child of this slot, at its origin, and the template itself stays
        // unchanged.
        var copy = template.Clone(Node);
        copy.LocalPosition = default;
        copy.LocalScale = scale;
        // A template without the expected component fails here, with its path in the message, and
        // the field stays null.
        return copy.Get<T>() ?? throw new InvalidOperationException($"{template.FullPath} has no {typeof(T).Name}.");
    }

    private void ShowOnly(Component shown)
    {
        // Widgets not made yet are null and skipped; of the others only the one passed in stays
        // active.
        foreach (var child in (Component?[])[m_widgetStuff, m_actorIcon, m_currencyItem])
            child?.Node.SetActive(child == shown);
    }
}
