namespace Client.Features;

/// <summary>A mail whose text lies in the game data.</summary>
[Keys("ID", "")]
public sealed partial class NSysStaticMailList : NDataElement
{
    /// <summary>Text keys.</summary>
    [Column("SENDER_NAME")] public string sender_Name { get; init; } = "";
    [Column("TITLE")] public string title { get; init; } = "";
    [Column("IS_DELETED")] public int is_Deleted { get; init; }

    /// <summary>Rewards as "kind,id,count;", each with the ";" behind it.</summary>
    [Column("CURRENCY")] public string currency { get; set; } = "";

    /// <summary>The key of the text, and of another one for a mail with an addition.</summary>
    public string content => ContentText.Replace("[n]", "\n");
    public string content_Replace => ReplaceText.Replace("[n]", "\n");

    public int create_Time => NUtils.DateToLocalTime(CreateText);
    public int last_Uptade_Time => NUtils.DateToLocalTime(UpdateText);

    public List<NRewardItemData> Rewards { get; private set; } = [];

    /// <summary>The five places for attachments; -1 stands for none.</summary>
    public NRewardItemData[] Attachments { get; private set; } = [];

    [Column("CONTENT")] private string ContentText { get; init; } = "";
    [Column("REPLACE_CONTENT")] private string ReplaceText { get; init; } = "";
    [Column("CREATE_TIME")] private string CreateText { get; init; } = "";
    [Column("LAST_UPDATE_TIME")] private string UpdateText { get; init; } = "";

    public override void LoadData(NCSVElement element) =>
        (Attachments, Rewards) = (ReadAwards(element, none: -1), ParseAward(currency));
}

public sealed class NSysStaticMail : NData<NSysStaticMailList>
{
    public List<NRewardItemData> SetCompetitionAwards(int id) => [.. this[id]?.Rewards ?? []];

    public List<NRewardItemData> SetCrossPvpAwards(int id) => this[id] is { } mail
        ? [.. mail.Attachments.Where(award => award.AwardType != -1 && award.AwardId != -1 && award.AwardCount != -1), .. mail.Rewards]
        : [];
}
