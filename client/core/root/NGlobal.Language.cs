/*
 * Holds the language manager, filled from the start, so readers find one before any is set.
 */
namespace Client.Core;

public sealed partial class NGlobal
{
    public static NManagerLanguage MLanguage { get; set; } = new();
}
