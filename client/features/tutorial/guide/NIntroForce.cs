using static Client.Features.EIntroShowType;

namespace Client.Features;

/// <summary>Covers the screen, tells something, and leaves only what the hand points at to be touched.</summary>
public sealed class NIntroForce : NIntroBase
{
    /// <summary>The least distance between the middles of the words and of what they are about.</summary>
    private const double Room = 130;

    private double _wordsPlace;

    [Authored] public NActorIconName m_leftActor { get; set; } = null!;
    [Authored] public NActorIconName m_rightActor { get; set; } = null!;
    [Authored] public Picture m_contentPic { get; set; } = null!;
    [Authored] public Label m_contentLeftText { get; set; } = null!;
    [Authored] public Label m_contentRightText { get; set; } = null!;
    [Authored] public Label m_contentText2 { get; set; } = null!;
    [Authored] public Node m_contentObject { get; set; } = null!;
    [Authored] public NEventAutoHeight m_autoHeight2 { get; set; } = null!;
    [Authored] public NIntroHand m_introHand { get; set; } = null!;

    /// <summary>Shown while there is no hand: a touch anywhere goes on.</summary>
    [Authored] public Node m_mark { get; set; } = null!;
    [Authored] public Node m_leftarrow { get; set; } = null!;
    [Authored] public Node m_rightarrow { get; set; } = null!;
    [Authored] public Node m_leftcloseTip { get; set; } = null!;
    [Authored] public Node m_rightcloseTip { get; set; } = null!;

    public override void Open(int introId, Node? eventObject)
    {
        base.Open(introId, eventObject);
        var step = Step(introId);
        // A hand on what feels no touch would let nobody go on.
        bool hand = eventObject?.Get<Hitbox>() != null && step.IntroShowType is ForceHand or ForceHandText or ForceHandTextIcon;
        if (hand)
            m_introHand.Open(introId, eventObject!, openHandTips: true, CompleteStep);
        else
            m_introHand.DisableObject();

        bool told = step.IntroShowType is not (ForceHand or ForcePicture);
        foreach (var sign in new[] { m_mark, m_leftarrow, m_rightarrow })
            sign.SetActive(!hand);
        foreach (var sign in new[] { m_leftcloseTip, m_rightcloseTip })
            sign.SetActive(!hand && told);
        m_contentObject.SetActive(told);
        PlaceWords(hand ? eventObject : null);
        ShowText(step.TextResource);
        ShowSpeaker(told ? step : null);
        ShowPicture(step.IntroShowType == ForcePicture ? step.PictureName : "");

        if (step.ResourceAudio.Length > 0)
            NManagerSoundEffect.Instance?.PlayGuideSound(step.ResourceAudio);
    }

    protected override void Awake() => _wordsPlace = m_contentObject.LocalPosition.Y;

    /// <summary>They stand below the middle, or lower where they would hide the button that they are about: what that is for stands above it.</summary>
    private void PlaceWords(Node? about)
    {
        double at = about.Alive() ? Node.ToLocal(about.Position).Y : double.MaxValue;
        m_contentObject.LocalPosition = m_contentObject.LocalPosition with { Y = Math.Abs(at - _wordsPlace) < Room ? at - Room : _wordsPlace };
    }

    private async void ShowText(string text)
    {
        m_contentLeftText.Text = m_contentRightText.Text = m_contentText2.Text = text;
        await Wait.Frame(Node);
        m_autoHeight2.Event();
    }

    private void ShowSpeaker(NIntroInfo? step)
    {
        bool speaks = step is { ActorId: not 0, IntroShowType: ForceHandTextIcon or ForceTextIcon };
        m_leftActor.Node.SetActive(speaks && step!.IconLeft);
        m_rightActor.Node.SetActive(speaks && !step!.IconLeft);
        if (!speaks)
            return;

        // The words come with a face.
        Screen.ShowWhole();
        (step!.IconLeft ? m_leftActor : m_rightActor).Event(step.ActorId);
    }

    private void ShowPicture(string address)
    {
        m_contentPic.Node.SetActive(address.Length > 0);
        if (address.Length > 0)
            NManagerAssets.LoadAsset<Texture>(address, picture => m_contentPic.Get<NTexture>()?.Event(picture));
    }
}
