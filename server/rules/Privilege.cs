namespace Server;

/// <summary>What VIPs may do more often than others.</summary>
internal enum Privilege
{
    Hearts = 1,
    Gold = 2,
    MostSkillPoints = 6,
    ElitePlays = 15,
}
