/*
 * Represents one fort: it holds its table row and its neighbours, and counts the armies that stand
 * there. Markers report each arrival and departure through SetFortItemPlayCount, which redraws the
 * badges of both sides. Table and server data are passed on to the fort's script, while clicks and
 * drags go to the guild map above it. The node's name is the fort's identity, for its number as
 * well as for comparing forts.
 */
using System.Globalization;
using System.Numerics;

namespace Client.Features;

/// <summary>A fort on the guild war's map; its node's name is its number. Its script draws whose it is.</summary>
public sealed class NGuildFightFortItem : NLuaWidgetBase
{
    private const double Beside = 14;

    private int m_mySidePlayerCount;
    private int m_enemySidePlayerCount;

    /// <summary>How many armies of each side are there with their leaders.</summary>
    [Authored] public Node mySideObj { get; set; } = null!;
    [Authored] public Label mySideCount { get; set; } = null!;
    [Authored] public Node enemySideObj { get; set; } = null!;
    [Authored] public Label enemySideCount { get; set; } = null!;

    /// <summary>Shows while the player holds the fort with an army.</summary>
    [Authored(Optional = true)] public Node? myArrangeObj { get; set; }

    /// <summary>Two swords that cross when there is a fight.</summary>
    [Authored(Optional = true)] public ClipPlayer? clash { get; set; }

    public List<NGuildFightFortItem> neighbors { get; } = [];
    public NGuildFortInfo? fortInfo { get; private set; }

    /// <summary>
    /// Kept once it is a number other than 0, so a later change of the node's name goes unnoticed.
    /// A name that isn't a number gives 0 and is parsed again at the next read.
    /// </summary>
    public int FortId => field != 0 ? field : int.TryParse(Node.Name, CultureInfo.InvariantCulture, out int id) ? field = id : 0;

    private NUIGuildMap? guildMap => field ??= Node.GetAbove<NUIGuildMap>();

    public static bool IsSameFort(NGuildFightFortItem? a, NGuildFightFortItem? b) => a.Alive() && b.Alive() && a.Node.Name == b.Node.Name;

    public NGuildFortInfo? GetFortInfo() => fortInfo;

    /// <summary>
    /// Joins one way only, so the caller has to add the opposite way too. Forts already known by
    /// name are passed over, which lets the roads be linked again without doubling neighbours.
    /// </summary>
    public void AddNeighbor(NGuildFightFortItem item)
    {
        if (!neighbors.Exists(other => IsSameFort(other, item)))
            neighbors.Add(item);
    }

    /// <summary>
    /// Destroyed forts stay in the list until this runs; RelinkNeighbors calls it before it goes
    /// through the neighbours.
    /// </summary>
    public void ClearMissingNeighbors() => neighbors.RemoveAll(static fort => !fort.Alive());

    /// <summary>
    /// Takes a change, not a total. A marker takes back its earlier 1 with -1, on the side it was
    /// counted for, before it counts elsewhere; skipping either call would leave the badge wrong.
    /// </summary>
    public void SetFortItemPlayCount(bool isMySide, int addCount)
    {
        if (isMySide)
            m_mySidePlayerCount += addCount;
        else
            m_enemySidePlayerCount += addCount;
        SetPlayerCountLabel();
    }

    public void SetFortInfo(NGuildFortInfo fortinfo_)
    {
        // Kept here as well, because a marker reads the type to set the height of its arrow.
        fortInfo = fortinfo_;
        CallLua("SetFortClientInfo", fortinfo_);
    }

    public void SetFortInfoSever(GuildBattleOnePointInfo fortinfo_)
    {
        // Without garrison info the comparison yields null, which isn't true, so the sign is
        // turned off.
        myArrangeObj?.SetActive(fortinfo_.GarrisonInfo?.GarrisonInfo.Any(static one => one.UserInfo?.UserId == NGlobal.MGame.UserID) == true);
        CallLua("SetFortServerInfo", fortinfo_);
    }

    public void Clash() => clash?.Play();

    public void OnClick() => guildMap?.ShowButtons(this);

    /// <summary>A drag that starts here moves the map all the same.</summary>
    public void OnDragStart() => guildMap?.Mover?.OnDragStart();

    public void OnDrag(Vector2 v) => guildMap?.Mover?.OnDrag(v);

    protected override void Start()
    {
        base.Start();
        SetPlayerCountLabel();
    }

    private void SetPlayerCountLabel()
    {
        // True when both sides are there or neither is. With 2 own and 3 enemy armies the badges
        // sit at -14 and 14; with 2 and 0 the own one sits at 0. With none both are hidden, so
        // their place doesn't matter.
        bool both = m_mySidePlayerCount > 0 == m_enemySidePlayerCount > 0;
        Show(mySideObj, mySideCount, m_mySidePlayerCount, both ? -Beside : 0);
        Show(enemySideObj, enemySideCount, m_enemySidePlayerCount, both ? Beside : 0);
    }

    private static void Show(Node badge, Label label, int count, double x)
    {
        badge.SetActive(count > 0);
        badge.LocalPosition = new(x, 0, 0);
        label.Text = count.AsText();
    }
}
