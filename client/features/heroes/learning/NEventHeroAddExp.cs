namespace Client.Features;

/// <summary>A hero who can learn: its face, its level and how much of it is done.</summary>
public sealed class NEventHeroAddExp : Component
{
    [Authored] public NActorIcon m_actorIcon { get; set; } = null!;
    [Authored] public Label m_heroLv { get; set; } = null!;
    [Authored] public Label m_labelName { get; set; } = null!;

    /// <summary>Says that the hero can't learn more for now.</summary>
    [Authored] public Node m_maxLevel { get; set; } = null!;
    [Authored] public NEventSlider m_expAnimation { get; set; } = null!;

    public int ActorId { get; private set; }

    private static NDataCardPackage Heroes => NGlobal.MGame.CardInfoPackage;

    private OwnedCardInfo Card => Heroes.GetOwnedCardInfo(ActorId) ?? new();

    public void InitData(int actorId)
    {
        ActorId = actorId;
        Node.SetActive(true);
        m_actorIcon.SetActorInfo(actorId);
        ShowLevel(Card.Level);
        m_labelName.Text = NGlobal.HeroInfoList[actorId]?.Name ?? "";
        m_expAnimation.Value = CalExpValue();
        m_maxLevel.SetActive(Heroes.CardIsMaxExp(Card));
    }

    public void NoData() => Node.SetActive(false);

    /// <summary>The share of the level that is done.</summary>
    public float CalExpValue()
    {
        var card = Card;
        if (NGlobal.SysActorRankList[card.Level] is not { exp: var start } || NGlobal.SysActorRankList[card.Level + 1] is not { exp: var goal })
            return 1;

        return Math.Max(0, (float)(card.Exp - start) / (goal - start));
    }

    /// <summary>Fills the bar once for each new level and then up to where the hero is now.</summary>
    public void UpdateData(int levelUpNumber, Callback? overCallback)
    {
        var card = Card;
        int level = card.Level - levelUpNumber;
        m_expAnimation.Play(levelUpNumber, CalExpValue(), () => ShowLevel(++level), () =>
        {
            m_maxLevel.SetActive(Heroes.CardIsMaxExp(card));
            overCallback?.Invoke();
        });
    }

    private void ShowLevel(int level)
    {
        m_heroLv.Text = $"LV.{level}";
        m_actorIcon.Level = level.AsText();
    }
}
