namespace Client.Features;

/// <summary>A button that does a step.</summary>
public sealed class NEventButtonIntro : Component
{
    [Authored] public int IntroId { get; set; }

    public void OnPress(bool pressed)
    {
        if (pressed)
            NGlobal.MIntro?.CompleteIntro(IntroId);
    }
}
