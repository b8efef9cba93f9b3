namespace Client.Config;

public sealed class NFunctionInfoList : NData<NFunctionInfo>
{
    private Dictionary<int, NFunctionInfo> _functions = [];

    public override void Load(string text)
    {
        base.Load(text);
        _functions = ElementList.ToDictionary(row => row.FunctionId);
    }

    public NFunctionInfo? FunctionInfoById(int functionId) => _functions.GetValueOrDefault(functionId);

    /// <summary>The player level that opens a feature; without a row it is open from the start.</summary>
    public int FunctionLevelById(int functionId) => FunctionInfoById(functionId)?.RankLimit ?? 0;

    public int GetOpenLevelByFunctionType(int functionType) => FunctionLevelById(functionType);
}
