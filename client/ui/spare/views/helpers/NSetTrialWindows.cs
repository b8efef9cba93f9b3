namespace Client.Ui;

/// <summary>Shows whether a trial is open in all parts of its window.</summary>
public sealed class NSetTrialWindows : Component
{
    [Authored] public Sprite[] HalfWindows { get; set; } = [];
    [Authored] public string windowNameGray { get; set; } = "c2bg58h";
    [Authored] public string windowNameNom { get; set; } = "c2bg58";

    public void SetWindows(bool isOpen)
    {
        foreach (var half in HalfWindows)
            half.SpriteName = isOpen ? windowNameNom : windowNameGray;
    }
}
