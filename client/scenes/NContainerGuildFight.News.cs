/*
 * Turns events of the guild war into texts and broadcasts them on two ways. The banner is a queue
 * whose head is the text in sight: adding to an empty queue shows the text at once, and
 * UpdateLEDBannerMsgList, run from the scene's Update, moves on to the next. The list keeps the
 * latest lines and is sent out whole after each addition. The time of the banner and its queue
 * belong together: the time is -1 while the queue is empty, and 0 or more while its head is shown.
 */
namespace Client.Scene;

/// <summary>What everybody in the war is told: on a banner, one text after the other, and in a list.</summary>
public sealed partial class NContainerGuildFight
{
    private const int SYSTEM_MESSAGE_COUNT = 10;
    private const float BannerTime = 9.5f;
    private const string TextKey = "guild_battle_chat_system_message_";

    private readonly List<string> m_pGuildBattleSystemMsgList = [];
    private readonly Queue<string> m_pGuildBattleOneEventMsgList = [];

    /// <summary>How long the present text has been there; -1 without one.</summary>
    private float m_fGuildBattleOneEventMsgListTime = -1;

    public void AddLEDBannerMsgList(string s)
    {
        m_pGuildBattleOneEventMsgList.Enqueue(s);
        // A count of 1 after adding means that nothing was showing. With a text already up the
        // count is 2 or more, and the new one waits for its turn.
        if (m_pGuildBattleOneEventMsgList.Count == 1)
            ShowBanner(s);
    }

    public void ShowGuildBattleSystemMsg(string msg)
    {
        // The oldest line goes before the new one comes, so an eleventh message leaves the second
        // to the eleventh.
        if (m_pGuildBattleSystemMsgList.Count == SYSTEM_MESSAGE_COUNT)
            m_pGuildBattleSystemMsgList.RemoveAt(0);
        m_pGuildBattleSystemMsgList.Add(msg);
        NForestRoot.Broadcast("_GuildBattleSystemMsg", string.Join('\n', m_pGuildBattleSystemMsgList));
    }

    public void OpenPersonScorePanel() => OverLayerView("UIGuildPersonScorePanel");

    public void SendKillNumMsg(GuildBattleEventFight fightParam)
    {
        // The winner may be null. ColorOf then gives the enemy's colour, and the name stays empty.
        var winner = fightParam.IsChallengerWin ? fightParam.ChallengerInfo : fightParam.DefenderInfo;
        string color = ColorOf(winner);
        Announce(NManagerLanguage.TextByKeyAndValue(TextKey + "attack_record", Colored(color, winner?.NickName), Colored(color, fightParam.WinerKillNum)));
    }

    public void UpdateLEDBannerMsgList()
    {
        if (m_fGuildBattleOneEventMsgListTime < 0)
            return;

        m_fGuildBattleOneEventMsgListTime += Time.Delta;
        if (m_fGuildBattleOneEventMsgListTime <= BannerTime)
            return;

        // The head stayed in the queue while it was shown, so this removes the old text and not
        // the next. Taking it out earlier would let AddLEDBannerMsgList find an empty queue and
        // cut the present text short.
        m_pGuildBattleOneEventMsgList.Dequeue();
        if (m_pGuildBattleOneEventMsgList.TryPeek(out string? next))
            ShowBanner(next);
        else
            m_fGuildBattleOneEventMsgListTime = -1;
    }

    private void ShowBanner(string text)
    {
        // Starting again from 0 gives each text its full time and also sets the clock going after
        // a rest at -1.
        m_fGuildBattleOneEventMsgListTime = 0;
        NForestRoot.Broadcast("_guildBattleUpdateLEDBanner", text);
    }

    /// <summary>A fort that matters has changed hands.</summary>
    private void TellChange(GuildBattleEventFight fight)
    {
        // A fort that isn't found fails the pattern just as one of another type does, so both are
        // passed over without a message.
        if (!fight.IsChangePointState || NGlobal.SysGuildFortList.GetInfoByFortID(fight.PointId) is not { type: Tower or Castle } fort)
            return;

        var taker = fight.ChallengerInfo;
        string color = ColorOf(taker);
        string player = Colored(color, taker?.NickName), point = Colored(color, fort.Name);
        string guild = Colored(color, IsOwn(taker) ? Match.SelfGuildName : Match.EnemyGuildName);
        string text = NManagerLanguage.TextByKeyAndValue(TextKey + "change_point", player, point, guild);
        AddLEDBannerMsgList(text);
        // A castle gets one banner but two lines in the list, this one above the common one. The
        // two texts take the same values in a different order.
        if (fort.type == Castle)
            ShowGuildBattleSystemMsg(NManagerLanguage.TextByKeyAndValue(TextKey + "attackPoint", guild, player, point));
        ShowGuildBattleSystemMsg(text);
    }

    private void Announce(string text)
    {
        AddLEDBannerMsgList(text);
        ShowGuildBattleSystemMsg(text);
    }

    private static bool IsOwn(UniqueUserInfo? player) => player is not null && Match.IsOwn(player.ZoneId, player.GuildId);

    private static string ColorOf(UniqueUserInfo? player) => IsOwn(player) ? NDataGuildFightPackage.OwnColor : NDataGuildFightPackage.EnemyColor;

    /// <summary>
    /// Null becomes an empty text, but the colour is still closed, so it can't run on into the
    /// words that follow.
    /// </summary>
    private static string Colored(string color, object? text) => $"{color}{text}{NDataGuildFightPackage.ColorEnd}";
}
