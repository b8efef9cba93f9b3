/*
 * Names the talent trees; records hold them as numbers, so the order matters.
 */
namespace Client.Features;

public enum ETalentSubType
{
    TALENT_NONE,
    TALENT_ATTACK,
    TALENT_DEFEND,
}
