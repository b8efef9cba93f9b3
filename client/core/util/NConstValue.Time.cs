namespace Client.Core;

/// <summary>Times in seconds.</summary>
public static partial class NConstValue
{
    public const int OneHour = 3600;
    public const int OneDay = 24 * OneHour;

    /// <summary>The seconds in which a point of stamina or courage comes back.</summary>
    public const int HeartCDTime = 360;

    /// <summary>The seconds in which a skill point comes back.</summary>
    public const int HeartCDSkillTime = 300;
}
