namespace Client.Features;

/// <summary>The levels that a room can be opened for.</summary>
public sealed class UIOnLineBecomeLevel : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_roomLevels", 0);
    }
}
