namespace Client.Features;

/// <summary>Leads from a hero's page to his extra properties, once the player is far enough.</summary>
public sealed class HabitButton : NTreeLeaf
{
    private int _hero;

    [Authored] public Node shown { get; set; } = null!;

    public void OpenHabits() => Views.Over("UIHeroHabits", NIntent.With(("_cardId", _hero)));

    protected override void TreeData(string? eventKey, object? data)
    {
        _hero = data.AsInt() ?? 0;
        shown.SetActive(NGlobal.MGame.playerInfo.Level >= NGlobal.SysConfig.GetIntConfigValue("extraPropertyLevel") && NGlobal.SysActorList[_hero]?.ExtraPropertyIds.Length > 0);
    }
}
