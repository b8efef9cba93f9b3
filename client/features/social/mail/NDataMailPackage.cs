/*
 * Holds the letters of the last mailbox answer and keeps the mark for new mail in step with them.
 * SetData rebuilds the list through Own and Known, and RefreshAcceptMail removes letters or marks
 * them as read; both end in LookForNew, whose assignment broadcasts _mailPoint. The remaining
 * methods find letters by m_id or add up their gifts.
 */
namespace Client.Features;

/// <summary>The mailbox. Letters whose texts lie in the game data come after those that bring their own.</summary>
public sealed class NDataMailPackage : NDataPackage
{
    private readonly List<MailListData> _letters = [];

    /// <summary>There are letters that weren't opened yet.</summary>
    public bool sync_isNewMail
    {
        get;
        set
        {
            field = value;
            NForestRoot.Broadcast("_mailPoint", value);
        }
    }

    public override void SetData(object? pData)
    {
        base.SetData(pData);
        // Cleared before the type is checked, so null or any other data leaves an empty mailbox
        // and turns the mark off.
        _letters.Clear();
        if (pData is ShowMailResponse mails)
        {
            foreach (var letter in mails.MailContent.Select(Own).Concat(mails.StaticMailContent.Select(Known)))
            {
                // The first letter with a number wins. If both kinds hold a letter 7, the one with
                // its own texts stays, as those are read first.
                if (MailDataById(letter.m_id) is null)
                    _letters.Add(letter);
            }
        }

        LookForNew();
    }

    /// <summary>Letters were opened: an emptied one goes, one without gifts stays as read.</summary>
    public void RefreshAcceptMail(int[] ids)
    {
        foreach (int id in ids)
        {
            // Numbers that aren't in the mailbox are passed over.
            if (MailDataById(id) is not { } letter)
                continue;

            if (letter.HasGifts)
                _letters.Remove(letter);
            else
                letter.m_isRead = 1;
        }

        LookForNew();
    }

    public MailListData? MailDataById(int mailId) => _letters.Find(letter => letter.m_id == mailId);

    public List<int> MailIds() => [.. _letters.Select(letter => letter.m_id)];

    /// <summary>Letters with money in them.</summary>
    public List<int> GetRewardsMailIds() => [.. _letters.Where(letter => letter.m_mailAttachment.Currency.Length > 0).Select(letter => letter.m_id)];

    /// <summary>All gifts of some letters, equal ones added up.</summary>
    public List<NRewardItemData> GetCanRewards(List<int> mailIds)
    {
        // Gifts builds new objects at each call, so adding to a count here leaves the letters
        // untouched. Two letters with 100 and 50 of the same type and id give one entry of 150;
        // unknown numbers add nothing.
        var all = new List<NRewardItemData>();
        foreach (var gift in mailIds.Select(MailDataById).SelectMany(letter => letter?.Gifts() ?? []))
        {
            if (all.Find(known => (known.AwardType, known.AwardId) == (gift.AwardType, gift.AwardId)) is { } same)
                same.AwardCount += gift.AwardCount;
            else
                all.Add(gift);
        }

        return all;
    }

    private static MailListData Own(MailContent mail) => new()
    {
        m_id = mail.Id,
        m_title = mail.Title,
        m_senderName = mail.SenderName,
        m_content = mail.Content,
        m_createTimeSecond = mail.CreateTimeSecond,
        m_isRead = mail.IsRead,
        m_mailAttachment = mail.MailAttachment ?? new(),
    };

    private static MailListData Known(StaticMailContent mail)
    {
        var texts = NGlobal.SysStaticMail[mail.MailId];
        // The letter is kept even so, with empty text keys, and its attachment can still be
        // reached.
        if (texts is null)
            Log.Error($"Mail {mail.MailId} has no texts.");

        // Splitting an empty text would give one empty parameter instead of none.
        string[] parameters = mail.Parameters.Length > 0 ? mail.Parameters.Split(',') : [];
        return new()
        {
            m_id = mail.Id,
            m_mailId = mail.MailId,
            m_title = NManagerLanguage.TextByKeyAndValue(texts?.title ?? ""),
            m_senderName = NManagerLanguage.TextByKeyAndValue(texts?.sender_Name ?? ""),
            m_content = NManagerLanguage.TextByKeyAndValue((mail.Addition > 0 ? texts?.content_Replace : texts?.content) ?? "", [.. parameters]),
            m_addition = mail.Addition,
            m_createTimeSecond = mail.CreateTimeSecond,
            m_isRead = mail.IsRead,
            m_mailAttachment = mail.MailAttachment ?? new(),
        };
    }

    private void LookForNew() => sync_isNewMail = _letters.Exists(letter => letter.m_isRead == 0);
}
