/*
 * Names the shapes of the aiming hints that NASkillInfo lists by state.
 */
namespace Client.Config;

public enum EHintType
{
    EHT_None,
    EHT_Sector,
    EHT_Circle,
    EHT_Rect,
    EHT_Scatter,
    EHT_Range,
}
