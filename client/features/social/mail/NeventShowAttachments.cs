/*
 * Fills the places for a letter's money and things whenever an intent with a MailAttachment
 * arrives. All places are hidden first, so null or an intent without an attachment leaves them
 * empty. Each layout is repositioned after its contents were switched on, and its event is pushed
 * after that.
 */
namespace Client.Features;

/// <summary>Draws what is in a letter: money, then things.</summary>
public sealed class NeventShowAttachments : NTreeLeafData
{
    [Authored] public AwardItem[] m_mailItems { get; set; } = [];
    [Authored(Optional = true)] public NUIMailItem2? mailItem2 { get; set; }
    [Authored] public Layout m_table { get; set; } = null!;
    [Authored] public Layout m_table2 { get; set; } = null!;

    public void reStart()
    {
        foreach (var item in m_mailItems)
            item.Node.SetActive(false);
        mailItem2?.Node.SetActive(false);
    }

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        reStart();
        if (data?.Value<MailAttachment>("mailAttachment") is not { } attachment)
            return;

        ShowMoney(attachment.Currency);
        if (attachment.MailAttachmentItem.Count > 0 && mailItem2 != null)
        {
            mailItem2.Node.SetActive(true);
            mailItem2.reStart();
            for (int i = 0; i < attachment.MailAttachmentItem.Count; i++)
            {
                var item = attachment.MailAttachmentItem[i];
                mailItem2.GetAttachmentStuff(i, item.ItemId, item.ItemCount, item.ItemType, data.Value<int>("addition"));
            }
        }

        m_table.Reposition();
        Push("_callEventBound3");
        m_table2.Reposition();
        Push("_callEventBound");
    }

    /// <summary>Each amount ends with a semicolon.</summary>
    private void ShowMoney(string currency)
    {
        // The split leaves an empty piece behind the last semicolon, which the range drops:
        // "1,100;2,5;" gives three pieces and two amounts, and an empty text gives none. Amounts
        // beyond the places in m_mailItems aren't shown.
        var amounts = currency.Split(';')[..^1];
        for (int i = 0; i < Math.Min(amounts.Length, m_mailItems.Length); i++)
        {
            var (type, count, _) = RewardText.Read(amounts[i]);
            m_mailItems[i].Node.SetActive(true);
            m_mailItems[i].SetAward(type, count, true);
        }
    }
}
