/*
 * Turns an item id into a view of its recipe and sends the request to make it. RefView splits the
 * recipe into _parts and draws them, and ComposeItemClick judges by those same _parts. Once
 * something is made, or on "_stuffUpdate", the trail kept in the panel is followed again through
 * ComposeTrail.Follow.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>Shows what an item is made of, and makes it. What has no recipe is looked for instead.</summary>
public sealed class NEventCompose : NTreeLeaf
{
    private const int CannotBeMade = 2105;
    private const float Between = 120;
    private const float HintAbove = 80;

    private int m_nCurItemId;
    private List<ComposePart> _parts = [];

    [Authored] public NUIWidgetStuff[] m_widStuff { get; set; } = [];
    [Authored] public Label[] m_numberLabel { get; set; } = [];

    /// <summary>What leads to one part, to two, and so on.</summary>
    [Authored] public Node[] m_lines { get; set; } = [];

    /// <summary>Points at the first part that is missing.</summary>
    [Authored] public NEventActivityTime m_showTip { get; set; } = null!;
    [Authored] public Node m_consumeItemBtn { get; set; } = null!;
    [Authored] public Node m_quickBuyBtn { get; set; } = null!;

    protected override void OnStart() => TreeRoot?.AddListener("_stuffUpdate", (_, _) => ShowAgain());

    protected override void TreeData(string? eventKey, object? data) => RefView(data.AsInt() ?? 0);

    /// <summary>
    /// The order of the checks matters: an item that cannot be made gives a tip, a missing part
    /// gets the pointer, and only then is a request sent. If the first part is a fragment, the
    /// request names the fragment's stack; otherwise it names the target item.
    /// </summary>
    public void ComposeItemClick()
    {
        int target = Value("_fillMainStuffData").AsInt() ?? 0;
        if (!NGlobal.MGame.StuffInfoPackage.CanMake(target))
            Views.Tip(CannotBeMade);
        else if (_parts.FindIndex(static part => !part.Enough) is >= 0 and var missing)
            PointAt(missing);
        else if (_parts is [{ IsFragment: true } fragment, ..])
            NRequest.RequestComposeChipItem(NGlobal.MGame.StuffInfoPackage.GetStuffInfoByItemId(fragment.Item.ID)!.Id, 1, made => { if (made) showComposedResult(target); });
        else
            NRequest.ComposeItem(target, () => showComposedResult(target));
    }

    /// <summary>Offers to buy what is missing.</summary>
    public void QuickItemClick()
    {
        LuaScriptMgr.Instance?.LoadLuaClass("Game.CSharp.NEquipment");
        LuaScriptMgr.Instance?.CallLuaFunction("Panel_QuickItemClick", m_nCurItemId);
    }

    /// <summary>A part that was made leads back to what it is for.</summary>
    public void showComposedResult(int itemId)
    {
        // The answer to a request comes later, when this node may be gone.
        if (!this.Alive() || TreeRoot is not { } panel)
            return;

        var trail = panel.Trail();
        // Drops the last step: a trail of 5, 7, 9 becomes 5, 7 and shows 7. With one step or none,
        // the item that was made is shown itself.
        panel.Follow(trail.Count > 1 ? trail[..^1] : [itemId]);
    }

    private void ShowAgain()
    {
        if (TreeRoot is { } panel && panel.Trail() is { Count: > 0 } trail)
            panel.Follow(trail);
    }

    private void RefView(int itemId)
    {
        m_nCurItemId = itemId;
        var recipe = NGlobal.SysItemConfigList[itemId];
        // Part 2 opens with a recipe and part 3 without one; for id 0 both stay closed.
        Push("_part_2_Open", recipe != null);
        Push("_part_3_Open", recipe is null && itemId != 0);
        if (recipe is null)
        {
            Push("_itemId", itemId);
            return;
        }

        _parts = ComposePart.Of(recipe);
        ShowParts();
        // When the first part is a fragment, the price is that fragment's own ComposeGold, not the
        // recipe's.
        int price = _parts is [{ IsFragment: true } fragment, ..] ? fragment.Item.ComposeGold : recipe.ComposeGold;
        // Nobody shall pay diamonds for parts without seeing that gold is lacking, too.
        Push("_composePrice", NGlobal.MGame.playerInfo.Gold < price ? $"[FF0000]{price}" : price.AsText());
        Push("_saveComposeConfigItemIdList", _parts.ConvertAll(static part => part.Item.ID));
        // The two buttons exclude each other: buying replaces the consume button as soon as
        // CanQuickBuyItem returns an entry.
        bool canBuy = NGlobal.MGame.CardInfoPackage.CanQuickBuyItem(itemId).Count > 0;
        m_consumeItemBtn.SetActive(!canBuy);
        m_quickBuyBtn.SetActive(canBuy);
    }

    private void ShowParts()
    {
        // The node at index n serves n + 1 parts, so three parts switch on index 2 alone. With no
        // parts the index is -1 and none is on.
        for (int i = 0; i < m_lines.Length; i++)
            m_lines[i].SetActive(i == _parts.Count - 1);
        for (int i = 0; i < m_widStuff.Length; i++)
        {
            bool shown = i < _parts.Count;
            m_widStuff[i].SetActive(shown);
            m_numberLabel[i].Node.SetActive(shown);
            if (!shown)
                continue;

            // Centres the parts around x = 0: two stand at -60 and 60, three at -120, 0 and 120.
            // Dividing by 2f keeps the half step that an even number needs.
            float x = Between * (i - (_parts.Count - 1) / 2f);
            MoveTo(m_widStuff[i].Node, x);
            MoveTo(m_numberLabel[i].Node, x);
            m_widStuff[i].SetItemId(_parts[i].Item.ID, isLittle: false);
            m_numberLabel[i].Text = _parts[i].ToString();
        }
    }

    private void PointAt(int part)
    {
        // Copies a local position, so the pointer and the slots must share the same parent space.
        m_showTip.Node.LocalPosition = m_widStuff[part].Node.LocalPosition + new Vector3(0, HintAbove, 0);
        m_showTip.ShowObj(true);
    }

    private static void MoveTo(Node node, float x) => node.LocalPosition = node.LocalPosition with { X = x };
}
