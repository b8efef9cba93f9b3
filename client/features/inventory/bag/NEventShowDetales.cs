namespace Client.Features;

public sealed class NEventShowDetales : BagButton
{
    public void ShowDetailsPanel() => Open("UIDetailsinformation");
}
