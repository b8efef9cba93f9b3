/*
 * Says whether a selection takes in oneself; unlike ESelectMode, zero isn't none but ESM_OnlySelf.
 */
namespace Client.Config;

public enum ESelectMask
{
    ESM_OnlySelf,
    ESM_ExcludeSelf,
    ESM_All,
}
