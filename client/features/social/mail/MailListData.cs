namespace Client.Features;

/// <summary>A letter as the player sees it.</summary>
public sealed class MailListData
{
    /// <summary>The row of its texts; 0 for a letter that brings its own.</summary>
    public int m_mailId { get; set; }

    /// <summary>Its own number in the mailbox.</summary>
    public int m_id { get; set; }
    public string m_title { get; set; } = "";
    public string m_senderName { get; set; } = "";
    public string m_content { get; set; } = "";
    public MailAttachment m_mailAttachment { get; set; } = new();
    public int m_createTimeSecond { get; set; }

    /// <summary>0 until it is opened.</summary>
    public int m_isRead { get; set; }
    public int m_addition { get; set; }

    /// <summary>Tells how a war between guilds has ended.</summary>
    public bool IsOfGuildWar => m_mailId is >= 300 and <= 303 or >= 306 and <= 309;

    /// <summary>Something can be taken from it.</summary>
    public bool HasGifts => m_mailAttachment.Currency.Length > 0 || m_mailAttachment.MailAttachmentItem.Count > 0;

    /// <summary>Money first, written as "type,count;", then things.</summary>
    public List<NRewardItemData> Gifts() =>
    [
        .. m_mailAttachment.Currency.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(RewardText.Read)
            .Select(pair => new NRewardItemData { AwardType = pair.Type, AwardCount = pair.Id }),
        .. m_mailAttachment.MailAttachmentItem.Select(item => new NRewardItemData
        {
            AwardType = item.ItemType,
            AwardId = item.ItemId,
            AwardCount = item.ItemCount,
        }),
    ];
}
