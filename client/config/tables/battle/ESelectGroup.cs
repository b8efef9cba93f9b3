/*
 * Narrows a selection by group; zero is ESG_None.
 */
namespace Client.Config;

public enum ESelectGroup
{
    ESG_None,
    ESG_Same,
    ESG_Diff,
    ESG_Scene,
}
