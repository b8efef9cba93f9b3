/*
 * Kinds of phase; NSysPhaseInfo insists on a health bar for both boss kinds.
 */
namespace Client.Config;

public enum EPhaseType
{
    EPT_None,
    EPT_Normal,
    EPT_Hard,
    EPT_BossWarmUp,
    EPT_BossFinal,
}
