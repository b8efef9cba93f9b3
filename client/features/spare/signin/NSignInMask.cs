namespace Client.Features;

/// <summary>Closes the card that tells of a gift, wherever the calendar is touched.</summary>
public sealed class NSignInMask : NTreeLeaf
{
    internal void OnClick() => Push("_itemTipClose");

    internal void OnPress(bool pressed) => Push("_itemTipClose");
}
