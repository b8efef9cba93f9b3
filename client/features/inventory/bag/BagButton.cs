namespace Client.Features;

/// <summary>A button that opens a panel about the chosen thing.</summary>
public abstract class BagButton : NTreeLeaf
{
    protected int Chosen => Value("_dataId").AsInt() ?? 0;

    protected void Open(string panel) =>
        Views.Over(panel, NIntent.With(
            ("_dataId", Chosen),
            ("_count", NGlobal.MGame.StuffInfoPackage.GetStuffInfo(Chosen)?.Count ?? 0)));
}
