/*
 * Keys for NManagerSoundEffect.ListUsuallySound, where the last entry of a type wins.
 */
namespace Client.Presentation;

/// <summary>The interface's frequent sounds.</summary>
public enum UsuallySound
{
    ClickNone,
    ClickButton,
    ClickTab,
    ReturnClose,
    SoldOut,
    OpenPanel,
    Encouraging,
}
