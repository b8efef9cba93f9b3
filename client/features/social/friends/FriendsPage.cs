/*
 * Numbers the friends pages from 0 in the order written.
 */
namespace Client.Features;

public enum FriendsPage
{
    Friends,
    Requests,
    Find,
    Gifts,
    Blocked,
}
