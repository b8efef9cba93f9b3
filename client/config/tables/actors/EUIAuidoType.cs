/*
 * Tells interface sounds apart; a row that gives none stays EUIAT_None.
 */
namespace Client.Config;

public enum EUIAuidoType
{
    EUIAT_None,
    EUIAT_Click,
    EUIAT_Return,
}
