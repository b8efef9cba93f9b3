namespace Client.Features;

/// <summary>The slots of a hero at its quality. Each list has an entry for every slot.</summary>
public sealed class NEquipDataInfo
{
    private const int Slots = 6;
    private const string CanWear = "c2bg31";
    private const string LevelTooLow = "c2bg32";

    public List<EquipType> equipType { get; } = [];

    /// <summary>The pictures of the items.</summary>
    public List<string> spriteIcon { get; } = [];
    public List<int> qualityIcon { get; } = [];
    public List<NSysItemInfo> itemInfo { get; } = [];

    /// <summary>The hero's level that each item needs.</summary>
    public List<int> rankLimit { get; } = [];
    public List<string> tipText { get; } = [];

    /// <summary>The sprite that says what can be done; empty for nothing.</summary>
    public List<string> signText { get; } = [];
    public List<Color> textColor { get; } = [];

    /// <summary>Of tips that promise something, and of those that don't.</summary>
    public Color[] defaultcolors { get; } = [new(135, 232, 127), new(255, 230, 94)];

    /// <summary>Looks into the slots of a hero. False if nothing is made for it at its quality.</summary>
    public bool CheckData(OwnedCardInfo cardinfo)
    {
        if (NGlobal.ActorItemConfigList.ActorEquipConfig(cardinfo.ActorId, cardinfo.Quality)?.ItemIDs is not { Length: Slots } items)
        {
            Log.Error($"NEquipDataInfo CheckData Error! config == null! m_pOwnedCardInfo.ActorId = {cardinfo.ActorId}  m_pOwnedCardInfo.Quality = {cardinfo.Quality}");
            return false;
        }

        foreach (var list in (System.Collections.IList[])[equipType, spriteIcon, qualityIcon, itemInfo, rankLimit, tipText, signText, textColor])
            list.Clear();
        for (int i = 0; i < Slots; i++)
        {
            if (NGlobal.SysItemInfoList[items[i]] is { } item)
                Add(item, Look(item, cardinfo.EquipedItemSeq?.Seq.Contains(i + 1) ?? false, cardinfo.Level >= item.RankLimit));
        }

        return true;
    }

    /// <summary>All slots are filled.</summary>
    public bool IsCanQualityUp() => equipType.TrueForAll(static type => type == EquipType.EquipType_5);

    private static EquipType Look(NSysItemInfo item, bool worn, bool grown) =>
        worn ? EquipType.EquipType_5
        : NGlobal.MGame.StuffInfoPackage.IsExistItem(item.ID) ? grown ? EquipType.EquipType_4 : EquipType.EquipType_1
        : !NGlobal.MGame.StuffInfoPackage.CanMake(item.ID) ? EquipType.EquipType_0
        : grown ? EquipType.EquipType_3 : EquipType.EquipType_2;

    private void Add(NSysItemInfo item, EquipType type)
    {
        var (tip, sign, color) = type switch
        {
            EquipType.EquipType_1 => (78, LevelTooLow, defaultcolors[1]),
            EquipType.EquipType_2 => (69, LevelTooLow, defaultcolors[0]),
            EquipType.EquipType_3 => (69, CanWear, defaultcolors[0]),
            EquipType.EquipType_4 => (70, CanWear, defaultcolors[0]),
            EquipType.EquipType_5 => (0, "", Color.White),
            _ => (79, "", defaultcolors[1]),
        };
        equipType.Add(type);
        spriteIcon.Add(item.ResourceName);
        qualityIcon.Add(item.Quality);
        itemInfo.Add(item);
        rankLimit.Add(item.RankLimit);
        tipText.Add(tip == 0 ? "" : NManagerLanguage.TextByKeyAndValue(tip));
        signText.Add(sign);
        textColor.Add(color);
    }
}
