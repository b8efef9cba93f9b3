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
    /// <param name="way">The panels that the player came through, from the one on top down.</param>
    public void Mark(IEnumerable<string> way)
    {
        growth.CloseTreasureTalentPanel();
        var places = Node.GetAllBelow<MenuPlace>();
        if (way.Select(panel => PlaceOf(panel, places)).FirstOrDefault(place => place != null) is { } here)
            places.ForEach(place => place.IsChosen = place == here);
    }

    private MenuPlace? PlaceOf(string panel, List<MenuPlace> places) =>
        panel == NViewContainerBase.HomeView ? home : places.Find(place => place.Node.GetAllBelow<NEventLobbyTap>().Exists(tap => tap.openViewName == panel));
}
