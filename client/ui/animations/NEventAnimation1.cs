namespace Client.Ui;

/// <summary>A row of pictures that plays once its owner says so.</summary>
public sealed class NEventAnimation1 : FrameStrip
{
    public void Event() => Cut();
}
