/*
 * Modes count from 0 in this order, so inserting one renumbers those after it.
 */
namespace Client.Game;

public enum EClientMode
{
    kDevelop,
    kBusiness,
    kPublish,
}
