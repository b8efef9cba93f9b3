/*
 * Splits the loaded talents into an attack and a defence list, which hold the rows in the order of
 * the table.
 */
namespace Client.Features;

/// <summary>All talents, and each tree in the order of its places.</summary>
public sealed class NSysTalentInfoList : NData<NSysTalentInfo>
{
    public List<NSysTalentInfo> AttackSysTalentInfoList { get; private set; } = [];
    public List<NSysTalentInfo> DefenceSysTalentInfoList { get; private set; } = [];

    public override void Load(string text)
    {
        // The base must load first, since both lists are picked out of ElementList.
        base.Load(text);
        AttackSysTalentInfoList = ElementList.FindAll(static row => row.Type == ETalentSubType.TALENT_ATTACK);
        DefenceSysTalentInfoList = ElementList.FindAll(static row => row.Type == ETalentSubType.TALENT_DEFEND);
    }

    /// <summary>
    /// A type other than these two gives an empty list, so check the count before indexing.
    /// </summary>
    public List<NSysTalentInfo> Tree(ETalentSubType type) => type switch
    {
        ETalentSubType.TALENT_ATTACK => AttackSysTalentInfoList,
        ETalentSubType.TALENT_DEFEND => DefenceSysTalentInfoList,
        _ => [],
    };
}
