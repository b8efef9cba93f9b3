/*
 * Names the goals that NManagerGameCenter reports; an NGameCenter turns each into its service's
 * own id.
 */
namespace Client.Platform;

public enum EAchievement
{
    NormalChapter,
    EliteChapter,
    TeamLevel,
    WhiteCard20,
    PurpleCard12,
    PataLevel,
    JoinGuild,
    Stars4Card12,
    Level50Card12,
    WhiteCard10,
    TeamLevel40,
    Stars4Card6,
    Level50Card6,
    PurpleCard6,
    NightmareChapter,
    None = 999,
}
