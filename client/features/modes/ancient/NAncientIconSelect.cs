namespace Client.Features;

/// <summary>A hero who has been through a level of the ancient dungeon.</summary>
public sealed class NAncientIconSelect : HeldHeroIcon
{
    protected override Panel? InfoPanel { get => NGlobal.MGame.AncientPackage.actorInfoPanel; set => NGlobal.MGame.AncientPackage.actorInfoPanel = value; }
    protected override NPlayerInfoGroup? Info { get => NGlobal.MGame.AncientPackage.heroInfo; set => NGlobal.MGame.AncientPackage.heroInfo = value; }
}
