namespace Client.Features;

/// <summary>Who somebody is in a room for two opponents.</summary>
public enum MPVPTitle
{
    None,
    Owner,
    Guester,
}
