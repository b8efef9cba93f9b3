namespace Client.Features;

/// <summary>The rows of all kinds of talents, one for each quality.</summary>
public sealed class NSysTalentAttrInfoList : NData<NSysTalentAttrInfo>
{
    private Dictionary<string, List<NSysTalentAttrInfo>> _byType = [];

    public override void Load(string text)
    {
        base.Load(text);
        _byType = ElementList.GroupBy(static row => row.TalentAttrType.ToString()).ToDictionary(static kind => kind.Key, static kind => kind.ToList());
    }

    public List<NSysTalentAttrInfo> GetSysTalentAttrInfoByType(string sType) => _byType.GetValueOrDefault(sType) ?? [];
}
