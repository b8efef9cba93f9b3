namespace Client.Features;

/// <summary>The search among the guilds: while something is typed, buttons to find and to give up take the place of the one for others.</summary>
public sealed class NGuildFindInput : Component
{
    [Authored] public Input textInput { get; set; } = null!;
    [Authored] public Node refrushBtn { get; set; } = null!;
    [Authored] public Node findBtn { get; set; } = null!;
    [Authored] public Node cancelBtn { get; set; } = null!;

    public void TextChange()
    {
        bool typed = textInput.Value.Length > 0;
        findBtn.SetActive(typed);
        cancelBtn.SetActive(typed);
        refrushBtn.SetActive(!typed);
    }

    /// <summary>Enter does what the button does.</summary>
    protected override void Awake() => textInput.Submitted.Add(() =>
    {
        if (findBtn.ActiveSelf)
            findBtn.Send("OnClick");
    });
}
