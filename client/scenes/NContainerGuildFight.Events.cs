using static Protocol.GuildBattleEventType;

namespace Client.Scene;

/// <summary>Takes in what happens in the war.</summary>
public sealed partial class NContainerGuildFight
{
    private const float GET_EVENT_PERIODTIME = 6;
    private const float LongestExtraPause = 9.9f;

    /// <summary>The kinds of forts whose change of hands everybody hears of; the second is called the main one.</summary>
    private const int Tower = 3, Castle = 9;

    /// <summary>Every so many victories of a player are worth a word.</summary>
    private const int TellEvery = 5;

    private int m_eventId;
    private float m_getEventtime;
    private bool m_isFinish;

    /// <summary>Since the war's end or the last question; -1 once there is a report.</summary>
    private float m_getReporttime;
    private float m_battleReportPeriodTime = 15;

    /// <summary>The war is over for this client; only its report is still to come.</summary>
    public void FinishFight() => m_isFinish = true;

    /// <summary>Whether an event is the next one. After a gap the missing ones are fetched, and this one again with them.</summary>
    public bool CheckAndSetEventId(int eventId)
    {
        if (eventId <= m_eventId)
            return false;
        if (eventId == m_eventId + 1)
        {
            m_eventId = eventId;
            return true;
        }

        Log.Error($"eventId > m_eventId, m_eventId:{m_eventId} ReGetEvent form svr!!!");
        GetGuildBattleCurrentEvent();
        return false;
    }

    public void GetGuildBattleCurrentEvent()
    {
        if (m_eventId > 0)
            NManagerNet.Instance.LookAgain(AskForEvents);
    }

    /// <returns>Whether it was taken in now.</returns>
    public bool ResponseGuildBattleOneEventMsg(GuildBattleOneEventMsg pData)
    {
        int id = pData.EventId;
        switch (pData.Type)
        {
            case GuildBattleEventType_Move:
                return ResponseGuildBattleMoveArmyEvent(id, pData.MoveParam ?? new());
            case GuildBattleEventType_UseSpeedUpItem:
                return ResponeGuildBattleUseSpeedUpItem(id, -1, pData.UseSpeedUpItemParam ?? new());
            case GuildBattleEventType_Fight:
                return ResponseGuildBattleFightEvent(id, pData.FightParam ?? new());
            case GuildBattleEventType_Arrange:
                return ResponseGuildBattleArrangeEvent(id, pData.ArrangeParam ?? new());
            case GuildBattleEventType_Recall:
                return ResponseGuildBattleRecallEvent(id, pData.RecallParam ?? new());
            case GuildBattleEventType_NewPlayerEnter:
                return CheckAndSetEventId(id);
            case GuildBattleEventType_Finish:
                return Accept(id, () => ResponseGuildBattleFinishEvent(pData.FinishParam ?? new()));
            case GuildBattleEventType_PlayerEnter:
                return Accept(id, () => Players.OnPlayerEnter(pData.OtherPlayerEnterParam ?? new()));
            default:
                if (CheckAndSetEventId(id))
                    Log.Error($"must excute the eGuildBattleOneEventMsg! type = {pData.Type}");
                return false;
        }
    }

    public bool ResponseGuildBattleMoveArmyEvent(int eventId, GuildBattleEventMove moveParam) => Accept(eventId, () => Players.OnPlayerMove(moveParam));

    /// <param name="itemId">What the player has used; -1 for others.</param>
    public bool ResponeGuildBattleUseSpeedUpItem(int eventId, int itemId, GuildBattleEventUseSpeedUpItem itemParam) =>
        Accept(eventId, () => Players.OnPlayerUserSpeedUpItem(itemId, itemParam));

    public bool ResponseGuildBattleArrangeEvent(int eventId, GuildBattleEventArrange response) => Accept(eventId, () =>
    {
        Forts.OnArrange(response);
        Players.OnArrange(response);
    });

    public bool ResponseGuildBattleRecallEvent(int eventId, GuildBattleEventRecallArmy recallParam) => Accept(eventId, () =>
    {
        Players.OnRecall(recallParam);
        Forts.OnRecall(recallParam);
    });

    public bool ResponseGuildBattleFightEvent(int eventId, GuildBattleEventFight fightParam) => Accept(eventId, () =>
    {
        Forts.OnFight(fightParam);
        Players.OnFight(fightParam);
        NForestRoot.Broadcast("_guildBattleFight", fightParam);
        if (fightParam.WinerKillNum % TellEvery == 0)
            SendKillNumMsg(fightParam);
        TellChange(fightParam);
    });

    public static void ResponseGuildBattleFinishEvent(GuildBattleEventFinish finishParam) => NForestRoot.Broadcast("_guildBattleFinish", finishParam);

    private bool Accept(int eventId, Action apply)
    {
        if (!CheckAndSetEventId(eventId))
            return false;

        apply();
        return true;
    }

    /// <summary>After each one the scores are asked for, since events don't have them.</summary>
    public void OnGuildBattleNewEventPushResponse(string sName, NRpcParams? results)
    {
        ResponseGuildBattleOneEventMsg(Wire.Decode<GuildBattleNewEventPushResponse>(results!.FirstOrDefault()).OneEventMsg ?? new());
        m_getEventtime = GET_EVENT_PERIODTIME;
    }

    private void Poll()
    {
        m_getEventtime += Time.Delta;
        if (m_getEventtime <= GET_EVENT_PERIODTIME || m_isFinish || !NManagerNet.Instance.IsConnect(ENetType.Game))
            return;

        GetGuildBattleCurrentEvent();
        m_getEventtime = 0;
    }

    private void AskForEvents() => NRequest.GetGuildBattleCurrentEventReq(m_eventId, (_, reply) =>
    {
        if (!this.Alive())
            return;

        int before = m_eventId;
        foreach (var message in reply.AllEventMsg)
        {
            if (ResponseGuildBattleOneEventMsg(message) || message.EventId <= m_eventId + 1)
                continue;

            // What the server doesn't have would be asked for without end.
            if (m_eventId > before)
                NManagerNet.Instance.Look(AskForEvents);
            break;
        }

        if (reply.CurrentScoreInfo is not { } score)
            return;

        Players.OnScoreChange(score);
        Match.OnGuildScoreChange(score);
    });

    private void PollReport()
    {
        if (m_getReporttime < 0 || !m_isFinish)
            return;

        m_getReporttime += Time.Delta;
        if (m_getReporttime <= m_battleReportPeriodTime)
            return;

        m_getReporttime = 0;
        InitBattleReportPeriodTime();
        NManagerNet.Instance.LookAgain(AskForReport);
    }

    private void AskForReport() => NRequest.GetGuildBattleReportReq(reply =>
    {
        if (reply.MyGuildReport is null)
            return;

        War.TakeFinalReport(reply);
        NForestRoot.Broadcast("_guildBattleFinishReport", reply);
        m_getReporttime = -1;
        AskForEnd();
    });

    /// <summary>The end itself may have been lost with a connection, and so may this question.</summary>
    private void AskForEnd() => Match.RequestGuildBattleEnd(() => Forget(AskForEndLater()));

    private async Task AskForEndLater()
    {
        await Wait.Real(m_battleReportPeriodTime, Node);
        NManagerNet.Instance.Look(AskForEnd);
    }

    /// <summary>Not everybody in a war asks at the same moment.</summary>
    public void InitBattleReportPeriodTime() =>
        m_battleReportPeriodTime = (float)NGlobal.ParameterInfo.BattleReportPeriodTime + LongestExtraPause * Random.Shared.NextSingle();
}
