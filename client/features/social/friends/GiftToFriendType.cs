/*
 * Tells giving from asking, with 0 left as neither.
 */
namespace Client.Features;

public enum GiftToFriendType
{
    Give = 1,
    AskFor = 2,
}
