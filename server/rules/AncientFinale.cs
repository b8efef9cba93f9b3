namespace Server;

/// <summary>What happens when the first of two battles in the ancient dungeon is won.</summary>
internal enum AncientFinale
{
    None,

    /// <summary>The winners lose their minds.</summary>
    Fog,

    /// <summary>The boss gets up again.</summary>
    Revival,
}
