/*
 * Feeds text keys by number: EMT_Bounce is 2, so its name is 2602.
 */
namespace Client.Config;

public enum EMoveType
{
    EMT_None,
    EMT_Intersect,
    EMT_Bounce,
    EMT_Stick,
    EMT_Static,
}
