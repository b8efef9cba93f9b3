namespace Client.Game;

/// <summary>The moments at which the player is asked about notifications for the first time.</summary>
public enum EFirstPushState
{
    None,
    FirstSkillPoint,
    FirstGetHeart,
    FirstPlayPvp,
    FirstGuild,
    Count,
}
