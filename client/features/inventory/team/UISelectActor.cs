namespace Client.Features;

/// <summary>Lets the player choose a team before a battle.</summary>
public sealed class UISelectActor : NViewBase
{
    /// <summary>Tells of the hero whose icon is held; made when it is first needed.</summary>
    public Panel? actorInfoPanel { get; set; }
    public NPlayerInfoGroup? heroInfo { get; set; }
}
