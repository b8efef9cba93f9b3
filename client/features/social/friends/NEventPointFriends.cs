namespace Client.Features;

/// <summary>A red point while a friend, or somebody who would like to be one, waits for the player.</summary>
public sealed class NEventPointFriends : Component
{
    [Authored] public Node m_point { get; set; } = null!;

    protected override void Update()
    {
        var friends = NGlobal.MGame.FriendsPackage;
        m_point.SetActive(friends.IsHaveFriendApplication || friends.IsCanReceiveHeart || friends.IsCanReceiveGift || friends.IsHaveAskForGift);
    }
}
