using System.Globalization;
using System.Numerics;

namespace Client.BattleView;

/// <summary>Who has done how much to the guild's boss, and what the others do to it just now.</summary>
public sealed class NUIGuilderDamageShow : NViewBase
{
    /// <summary>Lies at the boss; what is in it rises when others hit.</summary>
    [Authored] public Node m_groupObj { get; set; } = null!;
    [Authored] public Node[] m_rankObjs { get; set; } = [];
    [Authored] public Label[] m_rankLabels { get; set; } = [];

    public void InitGroupPos(Double3 pos) => m_groupObj.Position = pos;

    public void ShowDamage(List<string> names, List<double> damages) => Push("_GuildDamageShow", NIntent.With(("names", names), ("damages", damages)));

    public void ShowRank(IReadOnlyList<GuildPvePlayerDamage> ranklist)
    {
        for (int i = 0; i < m_rankObjs.Length; i++)
        {
            m_rankObjs[i].SetActive(i < ranklist.Count);
            m_rankLabels[i].Text = i < ranklist.Count
                ? string.Create(CultureInfo.InvariantCulture, $"{ranklist[i].Playername} [ffe65e]{Math.Ceiling(ranklist[i].Playerdamage)}[-]") : "";
        }
    }
}
