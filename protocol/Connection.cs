/*
 * Tells which connection carries a request or a push.
 */
namespace Protocol;

public enum Connection
{
    Lobby,
    Game,
    Chat,
}
