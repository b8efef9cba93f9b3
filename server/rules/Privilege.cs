namespace Server;

/// <summary>What VIPs may do more often than others.</summary>
internal enum Privilege
{
    Hearts = 1,
    Gold = 2,
    ArenaFights = 5,
    MostSkillPoints = 6,
    VipWheel = 7,
    ElitePlays = 15,
    SurprisePlays = 18,
    CloisterResets = 21,
    CloisterRecalls = 22,

    /// <summary>In the guild war: the seconds of a march's moment, the hundredths that armies are stronger, and the seconds until a beaten one is back.</summary>
    WarPace = 29,
    WarStrength = 30,
    WarRecovery = 31,
}
