using System.Numerics;

namespace Client.Features;

/// <summary>Base of the cards that show a hero. The portrait can be filled before it is loaded.</summary>
public class NUIWidgetCard : NUIWidgetItem
{
    [Authored] public Node m_pActorParent { get; set; } = null!;
    [Authored] public string m_sActorAsset { get; set; } = "ActorIcon";

    /// <summary>The sign of the hero's class.</summary>
    [Authored(Optional = true)] public Sprite? m_cardType { get; set; }
    [Authored(Optional = true)] public Label? m_pNickName { get; set; }

    /// <summary>The list that the card lies in; it can be dragged by the card.</summary>
    [Authored(Optional = true)] public ScrollView? m_pUIDragScrollView { get; set; }

    protected NHeroInfo? m_pHeroInfo { get; set; }

    private Task<NActorIcon?> Icon => field ??= MakeIcon();

    /// <param name="sIconName">The name of the portrait.</param>
    public async void SetActorIcon(string sIconName, int iQuality, int iStarCount, int iLV, bool isGray)
    {
        var hero = m_pHeroInfo;
        if (await Icon is not { } icon || hero != m_pHeroInfo)
            return;

        icon.SetActorInfo(sIconName, iQuality, iStarCount, iLV, 0);
        icon.IsGray = isGray;
        m_pNickName?.Text = NManagerGame.QualityNameText(iQuality, hero?.ID ?? 0);
    }

    /// <summary>Shows how rare a hero is.</summary>
    public async void SetActoSstatus(int id)
    {
        if (await Icon is { } icon && NGlobal.SysActorList[id] is { } hero)
            icon.SetActoSstatus(hero.DefaultQualification);
    }

    public void SetCardType(int actorid) => m_cardType?.SpriteName = NManagerGame.GetActorMoveType(actorid);

    protected override void OnPress(bool pressed) => m_pUIDragScrollView?.OnPress(pressed);

    protected override void OnDrag(Vector2 delta) => m_pUIDragScrollView?.OnDrag(delta);

    protected override void OnScroll(float delta) => m_pUIDragScrollView?.OnScroll(delta);

    private async Task<NActorIcon?> MakeIcon()
    {
        if ((await NManagerAssets.CreatObject(NConstValue.GUIWidgetDir + m_sActorAsset)).KeptIf(this.Alive()) is not { } made)
            return null;

        made.SetParent(m_pActorParent, keepWorld: false);
        (made.LocalPosition, made.LocalScale) = (default, Vector3.One);
        var icon = made.Get<NActorIcon>();
        icon?.BoxEnable = false;
        made.SetActive(true);
        return icon;
    }
}
