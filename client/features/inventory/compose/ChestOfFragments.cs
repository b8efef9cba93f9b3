/*
 * Looks for a chest in the bag that can supply a missing fragment. TreeData takes a list of item
 * ids, picks the first fragment in it and, if too few are owned, has ChestWith find the chest.
 * ChestWith also sets _choice, which OpenOne later sends along with the chest's id.
 */
namespace Client.Features;

/// <summary>Offers to open a chest that holds the fragments which a recipe lacks.</summary>
public sealed class ChestOfFragments : NTreeLeaf
{
    private const float Height = 68;

    private StuffInfo? _chest;
    private int _choice;
    private bool _isWaiting;

    [Authored] public Node chest { get; set; } = null!;

    /// <summary>What stands below it, and moves away while it shows.</summary>
    [Authored] public Node Btnpos { get; set; } = null!;
    [Authored] public Label m_label_BoxNum { get; set; } = null!;

    public void OpenOne()
    {
        if (_chest is null || _isWaiting)
            return;

        // Holds back further taps until one of the two callbacks runs. Both must clear it, or the
        // button would stay dead.
        _isWaiting = true;
        NRequest.RequestOpenChestPool(_chest.Id, 1, _choice, _ =>
        {
            _isWaiting = false;
            NManagerSoundEffect.Instance?.PlaySound("useexp");
        }, () => _isWaiting = false);
    }

    protected override void TreeData(string? eventKey, object? data)
    {
        var fragment = (data as List<int> ?? []).Select(static id => NGlobal.SysItemInfoList[id]).FirstOrDefault(static item => item?.Type == (int)EItemType.EST_Chip);
        if (fragment != null)
            Push("_BoxItemStuffData", fragment.QUICK_USE_ITEM_ID);

        // If ChipReq were 20, owning 19 would look for a chest and owning 20 would hide the offer.
        _chest = fragment != null && NGlobal.MGame.StuffInfoPackage.ItemCount(fragment.ID) < fragment.ChipReq ? ChestWith(fragment) : null;
        chest.SetActive(_chest != null);
        Btnpos.LocalPosition = new(0, _chest is null ? 0 : -Height, 0);
        m_label_BoxNum.Text = $"x{_chest?.Count}";
    }

    private StuffInfo? ChestWith(NSysItemInfo fragment)
    {
        if (NGlobal.MGame.StuffInfoPackage.GetStuffInfoByItemId(fragment.QUICK_USE_ITEM_ID) is not { Count: > 0 } owned
            || NGlobal.SysItemInfoList[owned.ItemId] is not { } item)
        {
            return null;
        }

        // Takes the id of the first pool row whose rewards include the fragment, or 0 if there is
        // none.
        _choice = NGlobal.SysChestPoolList.GetChestPoolItemsByType(item.ConsumeValue)?.Find(row => row.RewardsList.Exists(reward => reward.AwardId == fragment.ID))?.ID ?? 0;
        return owned;
    }
}
