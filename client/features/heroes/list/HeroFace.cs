namespace Client.Features;

/// <summary>A hero in the line of all heroes. A tap chooses him.</summary>
public sealed class HeroFace : NTableCell2
{
    private int _hero;

    [Authored] public Picture face { get; set; } = null!;
    [Authored] public Sprite frame { get; set; } = null!;
    [Authored] public Node chosen { get; set; } = null!;

    /// <summary>The red point of a hero who could grow.</summary>
    [Authored] public Node point { get; set; } = null!;

    private NTreeRoot Page => field ??= Node.GetAbove<NTreeRoot>()!;

    public override void DrawCell(int index, object? data)
    {
        var heroes = NGlobal.MGame.CardInfoPackage;
        if (data.AsInt() is not { } id || heroes.GetOwnedCardInfo(id) is not { } card)
            return;

        _hero = id;
        NManagerGame.LoadHeroIcon(NGlobal.HeroInfoList[heroes.GetThisActorSkinIdByCardInfo(card)]?.UIIcon ?? "", picture => Show(id, picture));
        frame.SpriteName = NManagerGame.QualityNameByInt(card.Quality);
        point.SetActive(heroes.CheckCardEquipItemPoint(card) || heroes.CardCanStarUp(id) || NGlobal.MGame.WeaponPackage.HasPoint(id));
        chosen.SetActive(id == Page.Value<int>("_selectId"));
    }

    protected override void OnClick() => Page.Push("_chooseHero", _hero);

    /// <summary>The cell may belong to another hero by the time a picture is there.</summary>
    private void Show(int hero, Texture? picture)
    {
        if (hero == _hero)
            face.Texture = picture;
    }
}
