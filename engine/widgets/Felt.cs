namespace Engine;

/// <summary>The cloth that a part of the interface lies on: below its node "card_night" is drawn for "card", where there is such a sprite.</summary>
public sealed class Felt : Component
{
    /// <summary>Empty where it is that of whatever lies beneath.</summary>
    [Authored] public string Colour { get; set; } = "";

    public string Beneath { get; set; } = "";

    public string Shown => Colour.Length > 0 ? Colour : Beneath;
}
