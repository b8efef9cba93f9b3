namespace Client.Ui;

/// <summary>A row of pictures that plays by itself.</summary>
public sealed class NEventAnimation5 : FrameStrip
{
    protected override void Start() => Cut();
}
