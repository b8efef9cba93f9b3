/*
 * Tells two kinds apart, with ETT_Trans as the default value 0.
 */
namespace Client.Config;

public enum ETransType
{
    ETT_Trans,
    ETT_Effect,
}
