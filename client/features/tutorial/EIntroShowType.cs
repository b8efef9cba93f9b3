namespace Client.Features;

/// <summary>How a step is shown. The forced ones leave nothing else to touch.</summary>
public enum EIntroShowType
{
    None,
    ForceHand,
    ForceHandText,
    ForceHandTextIcon,
    ForceTextIcon,
    WeakHand,
    ForceVirtual,
    ForceVirtualHand,
    FunctionOpen,
    GameWeakHand,
    ForcePicture,
    OnlyText,
    PictureAndText,
    WeakText,
    Invisible,
    WeakHandNotDisapper,
}
