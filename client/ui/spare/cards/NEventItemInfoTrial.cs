namespace Client.Ui;

/// <summary>Tells of a hero, whose id its bag holds as "tipObjectId".</summary>
public sealed class NEventItemInfoTrial : NEventHeroInfoTrial
{
    public override void Data(NIntent data)
    {
        int id = data.Value<int>("tipObjectId");
        if (NGlobal.HeroInfoList[id] is not { } hero)
            return;

        data.Push("tipIcon", NManagerGame.LoadHeroIcon(hero.UIIcon));
        data.Push("tipName", hero.Name);
        data.Push("tipDesc", NManagerLanguage.TextByKeyAndValue($"2{id}"));
        base.Data(data);
    }
}
