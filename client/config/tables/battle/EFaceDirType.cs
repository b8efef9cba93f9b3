/*
 * Chooses where a facing direction comes from; zero is EFDT_Default.
 */
namespace Client.Config;

public enum EFaceDirType
{
    EFDT_Default,
    EFDT_FSkill,
    EFDT_Custom,
}
