namespace Client.Config;

public sealed class NBuffInfoList : NData<NBuffInfo>
{
    /// <summary>For a buff that arrives: the buffs that answer it when the target carries them.</summary>
    public Dictionary<int, List<int>> SpecialBuffDict { get; set; } = [];

    public override void Load(string text)
    {
        base.Load(text);
        SpecialBuffDict.Clear();

        foreach (var buff in ElementList)
        {
            foreach (var arriving in buff.AnsweredBuffs)
            {
                if (!SpecialBuffDict.TryGetValue(arriving, out var answers))
                    SpecialBuffDict[arriving] = answers = [];
                if (!answers.Contains(buff.ID))
                    answers.Add(buff.ID);
            }
        }
    }
}
