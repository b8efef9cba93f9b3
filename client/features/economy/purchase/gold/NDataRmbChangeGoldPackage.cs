namespace Client.Features;

/// <summary>The exchange of diamonds for gold: its price and limit today, and what it has brought.</summary>
public sealed class NDataRmbChangeGoldPackage : NDataPackage
{
    /// <summary>All exchanges since the login, and those of the last request.</summary>
    public List<NBuyGoldData> List_buyGoldData { get; private set; } = [];
    public List<NBuyGoldData> Add_buyGoldData { get; private set; } = [];

    public void Add(IEnumerable<NBuyGoldData> exchanges)
    {
        Add_buyGoldData = [.. exchanges];
        List_buyGoldData = [.. List_buyGoldData, .. Add_buyGoldData];
    }
}
