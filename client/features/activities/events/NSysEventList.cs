/*
 * Describes rows of the event table and looks them up by id. Names and descriptions are stored as
 * language keys and resolved on each read, and the start and end are likewise converted from their
 * text each time. NDataActivityPackage sorts the player's events by Sort_Line from here.
 */
namespace Client.Features;

/// <summary>An event of the activity panel.</summary>
[Keys("ID", "")]
public sealed partial class NSysEventList : NDataElement
{
    [Column("EVENT_NAME")] public string EventNameKey { get; init; } = "";
    [Column("EVENT_MODEL")] public int Event_Model { get; init; }
    [Column("RANK_LIMIT")] public int Rank_Limit { get; init; }

    /// <summary>The tab it belongs to.</summary>
    [Column("TYPE")] public int type { get; init; }
    [Column("SUB_TYPE")] public int Sub_Type { get; init; }
    [Column("TARGET")] public int Target { get; init; }
    [Column("REWARD")] public string Reward { get; init; } = "";
    /// <summary>
    /// Reads the same cell as Reward, once as text and once as parsed rewards.
    /// </summary>
    [Column("REWARD")] public List<NRewardItemData> AwardList { get; init; } = [];
    [Column("IS_DELETED")] public int IsDeleted { get; init; }
    [Column("TEMPLATE_ID")] public int Template_Id { get; init; }
    [Column("EVENT_INDEX")] public int Event_Index { get; init; }
    [Column("RESOURCE_NAME")] public string Resource_Name { get; init; } = "";
    [Column("FUNCTION_ID")] public int FunctionId { get; init; }
    [Column("SUB_FUNCTION_ID")] public int SubFunctionId { get; init; }
    [Column("SORT_LINE")] public int Sort_Line { get; init; }

    /// <summary>What it is about, in a line or two.</summary>
    public string Words => NManagerLanguage.TextByKeyAndValue(EventNameKey + "_words");

    /// <summary>The rewards as written. Places left empty count as well, but aren't among them.</summary>
    public int RewardCount => Reward.Split(';').Length;
    /// <summary>
    /// For "a;;b" this gives two entries while RewardCount is 3; for an empty cell it gives none
    /// while RewardCount is 1.
    /// </summary>
    public List<string> RewardItems => [.. Reward.Split(';', StringSplitOptions.RemoveEmptyEntries)];

    public string Event_Name => NManagerLanguage.TextByKeyAndValue(EventNameKey);
    public int Start_Time => NUtils.DateToLocalTime(StartText);
    public int End_Time => NUtils.DateToLocalTime(EndText);

    [Column("START_TIME")] private string StartText { get; init; } = "";
    [Column("END_TIME")] private string EndText { get; init; } = "";
}

public sealed class NSysEvent : NData<NSysEventList>
{
    public NSysEventList? GetItemById(int id) => this[id];

    /// <summary>
    /// Null means there is no such event; an event without rewards gives an empty list instead.
    /// </summary>
    public List<NRewardItemData>? GetAwardListById(int id) => this[id]?.AwardList;
}
