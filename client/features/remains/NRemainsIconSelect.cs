namespace Client.Features;

/// <summary>A hero who can go into the remains.</summary>
public sealed class NRemainsIconSelect : HeldHeroIcon
{
    protected override Panel? InfoPanel { get => NGlobal.MGame.actorInfoPanel; set => NGlobal.MGame.actorInfoPanel = value; }
    protected override NPlayerInfoGroup? Info { get => NGlobal.MGame.heroInfo; set => NGlobal.MGame.heroInfo = value; }
}
