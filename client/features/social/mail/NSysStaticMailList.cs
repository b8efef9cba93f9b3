namespace Client.Features;

/// <summary>A mail whose text lies in the game data.</summary>
[Keys("ID", "")]
public sealed partial class NSysStaticMailList : NDataElement
{
    /// <summary>Text keys.</summary>
    [Column("SENDER_NAME")] public string sender_Name { get; set; } = "";
    [Column("TITLE")] public string title { get; set; } = "";
    [Column("IS_DELETED")] public int is_Deleted { get; set; }
    [Column("CURRENCY")] public List<NRewardItemData> Rewards { get; set; } = [];

    /// <summary>The key of the text, and of another one for a mail with an addition.</summary>
    public string content { get => ContentText.Replace("[n]", "\n"); set => ContentText = value; }
    public string content_Replace { get => ReplaceText.Replace("[n]", "\n"); set => ReplaceText = value; }

    public int create_Time => NUtils.DateToLocalTime(CreateText);
    public int last_Uptade_Time => NUtils.DateToLocalTime(UpdateText);

    /// <summary>The five places for attachments; -1 stands for none.</summary>
    public NRewardItemData[] Attachments { get; private set; } = [];

    [Column("CONTENT")] private string ContentText { get; set; } = "";
    [Column("REPLACE_CONTENT")] private string ReplaceText { get; set; } = "";
    [Column("CREATE_TIME")] private string CreateText { get; set; } = "";
    [Column("LAST_UPDATE_TIME")] private string UpdateText { get; set; } = "";

    public override void LoadData(NCSVElement element) =>
        Attachments = ReadAwards(element, none: -1);
}

public sealed class NSysStaticMail : NData<NSysStaticMailList>
{
    public List<NRewardItemData> SetCompetitionAwards(int id) => [.. this[id]?.Rewards ?? []];

    public List<NRewardItemData> SetCrossPvpAwards(int id) => this[id] is { } mail
        ? [.. mail.Attachments.Where(award => award.AwardType != -1 && award.AwardId != -1 && award.AwardCount != -1), .. mail.Rewards]
        : [];
}
