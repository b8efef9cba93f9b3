/*
 * Holds the tutorial's manager, which is null until someone sets it, so readers must check.
 */
namespace Client.Core;

public sealed partial class NGlobal
{
    public static NManagerIntro? MIntro { get; set; }
}
