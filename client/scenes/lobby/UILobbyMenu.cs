namespace Client.Scene;

/// <summary>The lobby's lower bar.</summary>
public sealed class UILobbyMenu : NViewBase
{
    [Authored] public MenuPlace home { get; set; } = null!;
    [Authored] public NEventLobbyTap growth { get; set; } = null!;

    /// <summary>Home is the island in the middle.</summary>
    public void OnClickHomePage()
    {
        NContainerLobby.Instance?.ReturnHomePage();
        (NContainerLobby.Instance?.ViewByNameSyn("UILobbyMap") as UILobbyMap)?.map.SetAutoMoveByType(NLobbyMapControl.EMapState.Center);
    }

    /// <summary>Marks where the player is, and puts the growth menu away. Panels that no button leads to belong to the place that they were opened from.</summary>
    public void Mark(string view)
    {
        growth.CloseTreasureTalentPanel();
        var places = Node.GetAllBelow<MenuPlace>();
        var place = view is "PHomePage" ? home : places.Find(place => place.Node.GetAllBelow<NEventLobbyTap>().Exists(tap => tap.openViewName == view));
        if (place != null)
            places.ForEach(other => other.IsChosen = other == place);
    }
}
