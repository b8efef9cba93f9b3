namespace Client.Features;

/// <summary>A button that opens a panel about the chosen thing.</summary>
public abstract class BagButton : NTreeLeaf
{
    protected int Chosen => Value("_dataId").AsInt() ?? 0;

    protected void Open(string panel)
    {
        var data = NIntent.Create();
        data.Push("_dataId", Chosen);
        data.Push("_count", NGlobal.MGame.StuffInfoPackage.GetStuffInfo(Chosen)?.Count ?? 0);
        NContainerLobby.Instance?.OverLayerView(panel, data);
    }
}
