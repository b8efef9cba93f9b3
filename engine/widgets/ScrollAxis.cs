/*
 * Selects which components of a movement ScrollView keeps; the other one becomes zero.
 */
namespace Engine;

public enum ScrollAxis
{
    X,
    Y,
    Both,
}
