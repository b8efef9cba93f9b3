/*
 * Picks the button's text by language key; None and NoComplete share the same one.
 */
namespace Client.Features;

/// <summary>What the button beside a reward says.</summary>
internal static class AwardWords
{
    private const int Take = 327, Taken = 251, NotYet = 252;

    public static string Word(this EAwardStatus state) => NManagerLanguage.TextByKeyAndValue(state switch
    {
        EAwardStatus.CanGet => Take,
        EAwardStatus.IsGet => Taken,
        _ => NotYet,
    });
}
