/*
 * Shows the bosses of the current phase over one shared health bar, with a row of skill icons for
 * each of up to two of them. Show drives it: a list of bosses that differs from the remembered one
 * rebuilds bar, element and icons through Open, and then the bar moves to the present health.
 * RefreshFSkill compares new turn counts with the remembered ones to find the skills just used, so
 * it does nothing until Show has taken in the boss.
 */
using System.Numerics;

namespace Client.BattleView;

/// <summary>The bosses of a phase: their health, what they are, and how many turns are left until each of their skills.</summary>
public sealed class NUIPanelBoss : Component
{
    private const float Step = 60;
    /// <summary>
    /// Counts up to and including this one get SoonColor: 3 does, 4 still has LaterColor.
    /// </summary>
    private const int Soon = 3;

    private static readonly Color SoonColor = new(0xFF, 0xE5, 0x14);
    private static readonly Color LaterColor = new(0xA9, 0xFF, 0x00);

    /// <summary>
    /// A copy of the list last opened, in its order; a boss's place here also picks its entry in
    /// the two arrays below.
    /// </summary>
    private readonly List<NActorBoss> m_pFrom = [];
    private readonly List<NSkillItem>[] skillItemList = [[], []];
    /// <summary>
    /// The turns last shown, in step with skillItemList: the same boss and the same k mean the same
    /// skill.
    /// </summary>
    private readonly List<int>[] m_pcds = [[], []];

    [Authored] public NSkillItem skillItemObj { get; set; } = null!;

    /// <summary>What holds the skills of the first and of the second boss.</summary>
    [Authored] public Node[] skillItemGroup { get; set; } = [];
    [Authored] public Node BossAttritubeObj { get; set; } = null!;
    [Authored] public Picture BossAttritube { get; set; } = null!;
    [Authored] public Node NoAttritubeObj { get; set; } = null!;

    /// <summary>Tells which element beats which.</summary>
    [Authored] public Node AttributeAgainstObj { get; set; } = null!;
    [Authored] public NSliderTrackEx trackslider { get; set; } = null!;

    /// <summary>Shows the health of all bosses; new ones bring their skills along.</summary>
    public void Show(IReadOnlyList<NActorBoss> bosses, int layers)
    {
        if (bosses.Count == 0)
            return;

        // Compares order as well, so the same bosses in another order are built anew.
        if (!bosses.SequenceEqual(m_pFrom))
            Open(bosses, layers);
        // Each boss is floored at 0 before adding, so that damage beyond one's death doesn't eat
        // the other's health: 500 and -200 give 500, not 300.
        trackslider.TargetBloodValue = bosses.Sum(static boss => Math.Max(0, (long)boss.HP.AsFloat()));
        if (trackslider.TargetBloodValue == 0)
            ShowBossAnimation(false);
    }

    public void ShowBossAnimation(bool active) => Get<ClipPlayer>()?.Play(active ? "StateBossAnimo01" : "StateBossAnimo02");

    /// <summary>Tells the turns until each skill. One whose count begins anew has just been used.</summary>
    public void RefreshFSkill(NActorBoss boss)
    {
        int of = m_pFrom.IndexOf(boss);
        // Skips bosses that aren't shown, those past the second, and any whose number of skills no
        // longer matches the icons made.
        if (of < 0 || of >= m_pcds.Length || boss.SkillsCD.Count != m_pcds[of].Count)
            return;

        for (int k = 0; k < boss.SkillsCD.Count; k++)
        {
            int left = boss.SkillsCD[k];
            Count(skillItemList[of][k], left);
            // A count going from 1 to 4 marks the skill; from 2 to 1 or from 1 to 0 it doesn't.
            // Count must run before, since it shows the number that UseSkill hides.
            if (m_pcds[of][k] == 1 && left > 0)
                UseSkill(k, of);
            m_pcds[of][k] = left;
        }
    }

    /// <summary>Marks a skill until it is over.</summary>
    public void UseSkill(int index, int bossIndex)
    {
        var item = skillItemList[bossIndex][index];
        item.skillCd.Node.SetActive(false);
        item.Get<ClipPlayer>()?.Play("StateBossAnimoSk");
    }

    public void StopSkill()
    {
        foreach (var item in skillItemList.SelectMany(static items => items))
        {
            item.skillCd.Node.SetActive(true);
            item.Get<ClipPlayer>()?.Stop();
            item.Node.LocalScale = Vector3.One;
        }
    }

    private static void Count(NSkillItem item, int left)
    {
        item.skillCd.Node.SetActive(true);
        item.skillCd.Text = $"{left}";
        item.skillCd.Color = left <= Soon ? SoonColor : LaterColor;
    }

    private void Open(IReadOnlyList<NActorBoss> bosses, int layers)
    {
        m_pFrom.Clear();
        m_pFrom.AddRange(bosses);
        // Init adds to the bar's totals, so without this the former bosses' health would stay in
        // them.
        trackslider.ClearData();
        foreach (var boss in bosses)
            trackslider.Init(Math.Max(1, layers), boss.HP.AsFloat(), boss.OrigHP.AsFloat());

        ShowElement((int)bosses[0].AttributeType);
        // Goes through groups, not bosses, so that a lone boss empties the second row.
        // skillItemGroup needs exactly two entries: ShowElement reaches for the second, and the
        // lists have no third.
        for (int of = 0; of < skillItemGroup.Length; of++)
            ShowSkills(of, of < bosses.Count ? bosses[of] : null);
        Node.SetActive(true);
        ShowBossAnimation(true);
    }

    /// <summary>Without the wheel of elements there is more room for the second boss's skills.</summary>
    private void ShowElement(int attribute)
    {
        bool known = attribute is >= 1 and <= 3;
        BossAttritubeObj.SetActive(known);
        AttributeAgainstObj.SetActive(known);
        NoAttritubeObj.SetActive(!known);
        if (known)
            BossAttritube.Texture = Texture.Load($"UITexture/ShenShouAttribute/s1bga{attribute}");
        skillItemGroup[1].LocalPosition = skillItemGroup[1].LocalPosition with { X = known ? -218 : -294 };
    }

    private void ShowSkills(int of, NActorBoss? boss)
    {
        foreach (var old in skillItemList[of])
            old.Node.Destroy();
        skillItemList[of].Clear();
        m_pcds[of].Clear();
        // Without a boss, or with info of another type, there are no icons; the loop then never
        // runs, and boss isn't touched in it.
        var icons = (boss?.ActorInfo as NMonsterInfo)?.FSkillIcons ?? [];
        for (int k = 0; k < Math.Min(icons.Length, boss?.SkillsCD.Count ?? 0); k++)
        {
            var item = skillItemObj.Node.Clone(skillItemGroup[of]).Get<NSkillItem>()!;
            // The first boss's row grows to the left (0, -60, -120), the second's to the right (0,
            // 60, 120).
            item.Node.LocalPosition = new Vector3(of == 0 ? -Step * k : Step * k, 0, 0);
            item.Node.SetActive(true);
            item.skillItem.Texture = Texture.Load($"UITexture/SkillIcon/{icons[k]}");
            Count(item, boss!.SkillsCD[k]);
            skillItemList[of].Add(item);
            m_pcds[of].Add(boss.SkillsCD[k]);
        }
    }
}
