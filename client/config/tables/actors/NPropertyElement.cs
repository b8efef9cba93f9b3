namespace Client.Config;

/// <summary>A row of a growth table, with the stats that it adds.</summary>
public abstract class NPropertyElement : NDataElement
{
    public NDataAllProperty Propertys { get; } = new();

    public override void LoadData(NCSVElement element) =>
        Propertys.LoadData(element);
}
