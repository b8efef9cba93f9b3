/*
 * Tells whether a reward can be taken, was taken or isn't earned yet.
 */
namespace Client.Features;

public enum EAwardStatus
{
    None,
    CanGet,
    IsGet,
    NoComplete,
}
