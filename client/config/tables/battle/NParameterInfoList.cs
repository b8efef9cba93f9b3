namespace Client.Config;

/// <summary>Sets of battle numbers; the battle uses the one named "ParameterElement".</summary>
public sealed class NParameterInfoList : NData<NParameterInfo>
{
    private const string ParameterElement = "ParameterElement";

    public NParameterInfoList() => SaveID = false;

    public NParameterInfo Current { get; set; } = new();

    public override void Load(string text)
    {
        base.Load(text);
        Current = this[ParameterElement] ?? throw new FormatException($"no row is named \"{ParameterElement}\"");
    }
}
