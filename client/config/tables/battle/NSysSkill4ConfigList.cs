/*
 * Indexes the numbers of fourth skills by skill, then level, from the rows that the base load puts
 * in the element list.
 */
namespace Client.Config;

public sealed class NSysSkill4ConfigList : NData<NSysSkill4Config>
{
    /// <summary>The numbers by skill and level.</summary>
    public MultiKeyDictionary<int, int, FP[]> Skill4ConfigDict { get; set; } = [];

    public override void Load(string text)
    {
        base.Load(text);
        Skill4ConfigDict.Clear();

        foreach (var row in ElementList)
        {
            // A repeated skill and level pair stops the load; the first row isn't overwritten.
            if (!Skill4ConfigDict[row.SkillID].TryAdd(row.Rank, row.Value))
                throw new FormatException($"skill {row.SkillID} has level {row.Rank} twice");
        }
    }
}
