namespace Client.Features;

/// <summary>Shows what it costs to make as many things as were chosen.</summary>
public sealed class NEventComposePrice : NTreeLeaf
{
    [Authored] public Label label { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        var fragment = NGlobal.SysItemInfoList[NGlobal.MGame.StuffInfoPackage.GetStuffInfo(Value("_dataId").AsInt() ?? 0)?.ItemId ?? 0];
        int price = (data.AsInt() ?? 0) * (fragment?.ComposeGold ?? 0);
        Push("_composePrice", price);
        label.Text = price.AsText();
    }
}
