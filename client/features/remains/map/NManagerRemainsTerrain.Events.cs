/*
 * Decides what follows when the hero touches a thing on the map. TriggerEvent and
 * TriggerStartEvent look up the element, TriggerTypeHandle opens a panel of choices or begins the
 * first event, and TriggerEventHandle checks what that event requires. Some events are settled at
 * once; the others are sent to the server, and Happen applies them when the reply comes. Requests,
 * fights and searches read m_targetIndex, so it must be set before an event begins.
 */
namespace Client.Features;

/// <summary>What happens when the hero touches something. All of it is about the cell that was tapped last.</summary>
public partial class NManagerRemainsTerrain
{
    private const string InteractionPanel = "UILuaRemainsInteractionPanel";

    /// <summary>Its picture is the foe, its events are what can be done.</summary>
    private const int AsksPlayer = 2;
    private const int BeginsEvent = 1;

    /// <summary>Touches what stands on a cell; false if there is nothing to touch.</summary>
    public bool TriggerEvent(int index)
    {
        // The start point is left to TriggerStartEvent. True means only that a shown element was
        // found: nothing may come of it, as with another TriggerType, an empty list of events or a
        // requirement that isn't met.
        if (GetRemainsTerrainDataByIndex(index) is not { ElementId: > 0 } tile || tile.ElementType == (int)InteractionType.StartPoint
            || NGlobal.DataRemainsElementInfoList.GetRemainsElementInfoById(tile.ElementId) is not { IsShow: true } element)
            return false;

        TriggerTypeHandle(element, isTriggerStart: false);
        return true;
    }

    /// <summary>The hero has come to the point where the map begins.</summary>
    /// <param name="isTriggerStart">After a defeat, when there is something to say.</param>
    public void TriggerStartEvent(bool isTriggerStart)
    {
        if (GetRemainsTerrainDataByIndex(State.Beginindex) is { ElementType: (int)InteractionType.StartPoint } tile
            && NGlobal.DataRemainsElementInfoList.GetRemainsElementInfoById(tile.ElementId) is { } element)
            TriggerTypeHandle(element, isTriggerStart);
    }

    public void TriggerTypeHandle(NDataRemainsElementInfo element, bool isTriggerStart)
    {
        if (element.TriggerType == AsksPlayer)
        {
            State.Fight_EnemyActorId = element.Icon.AsInt() ?? State.Fight_EnemyActorId;
            var panel = NIntent.With(
                ("eventId", element.EventIds), ("panelInfo", element.PanelInfo), ("name", element.Name), ("elementType", element.ElementType));
            if (element.Icon.Length > 0)
                panel.Push("icon", element.Icon);
            Views.Over(InteractionPanel, panel);
        }
        else if (element is { TriggerType: BeginsEvent, EventIds: [var first, ..] })
        {
            TriggerEventHandle(first, isTriggerStart);
        }
    }

    /// <summary>Lets an event happen if the player has what it asks for.</summary>
    public void TriggerEventHandle(int eventId, bool isTriggerStart)
    {
        if (eventId < 1 || NGlobal.NDataRemainsEventInfoList.GetRemainsEventInfoById(eventId) is not { } info)
            return;

        // A missing item ends it here, before CurrentEventInfo is changed, the panel closed or the
        // server asked.
        if (EventRequireHandle(info) is { } missing)
        {
            Views.Say(missing);
            return;
        }

        State.CurrentEventInfo = info;
        var type = (EventExecutionType)info.ExecutionType;
        // Talks leave the interaction panel open. For other events it is closed only when it is on
        // top, since Views.Back would otherwise leave another view.
        bool talks = type is EventExecutionType.TalkWithButton or EventExecutionType.TalkWithOutButton;
        if (!talks && NViewContainerBase.Instance?.TopViewName() == InteractionPanel)
            Views.Back();

        switch (type)
        {
            case EventExecutionType.ClosePanel:
                ShowTip(GetRewardTips(info.ExecutionType, info.TalkStr, info.Rewards, null));
                EventResultHandle(info);
                break;
            case EventExecutionType.StartPoint:
                EventResultHandle(info);
                if (isTriggerStart)
                    Views.Tip(info.TalkStr);
                break;
            case EventExecutionType.Transaction:
                Trade(info);
                break;
            // The condition holds for both kinds of talk. One that gives, takes and results in
            // nothing goes on without the server; with a single reward it falls to the default
            // case and is requested first.
            case EventExecutionType.TalkWithButton or EventExecutionType.TalkWithOutButton when info is { Rewards: [], Lose: [], Result: 0 }:
                Talk(info, "");
                break;
            default:
                if (Enum.IsDefined(type))
                    AlternatelyRequest(eventId, reply => Happen(info, type, reply));
                break;
        }
    }

    public void AlternatelyRequest(int eventId, Callback<AlternatelyResponse> callback) =>
        NRequest.RequestAlternately(m_targetIndex, eventId, State.LevelId, reply =>
        {
            // The reply comes later; if this manager is gone by then, it is dropped and the
            // callback isn't called.
            if (this.Alive())
                callback(reply);
        });

    /// <summary>Tells what is missing for an event; nothing if all is there.</summary>
    public string? EventRequireHandle(NDataRemainsEventInfo info) => GetNotMeetingRequirements(info) is { Count: > 0 } missing
        ? string.Concat(missing.Select(item => " " + NManagerLanguage.TextByKeyAndValue("Remains_NeedItem", item.AwardCount, RewardName(item))))
        : null;

    public List<NRewardItemData> GetNotMeetingRequirements(NDataRemainsEventInfo info) =>
        info.Require.FindAll(static item => LuaScriptMgr.Instance?.CallLuaFunction<int>("GetRewardItemCurrentCount", item) < item.AwardCount);

    /// <summary>Whether a talk ends with this event.</summary>
    public bool IsClosePanelNextEvent(int eventId) => NGlobal.NDataRemainsEventInfoList.GetNextEventIds(eventId)
        .TrueForAll(static next => NGlobal.NDataRemainsEventInfoList[next]?.ExecutionType == (int)EventExecutionType.ClosePanel);

    /// <summary>What the server has agreed to.</summary>
    private void Happen(NDataRemainsEventInfo info, EventExecutionType type, AlternatelyResponse reply)
    {
        // Talks, fights and searches return, because a panel or the slider carries them on. The
        // other types break out to the shared end, where the result is applied.
        switch (type)
        {
            case EventExecutionType.TalkWithButton or EventExecutionType.TalkWithOutButton:
                Talk(info, info.Rewards.Count > 0 ? GetRewardTips(info.ExecutionType, "Remains_GeneralTips_1", info.Rewards, null) ?? "" : "");
                return;
            case EventExecutionType.Fight:
                Fight(reply);
                return;
            case EventExecutionType.Explore:
                Explore(info);
                return;
            case EventExecutionType.EndPoint:
                // True when no event is recorded for the cell, since null differs from any ID, or
                // when the recorded one is another.
                bool isFirst = State.AlreadyEventIndexs.GetValueOrDefault(m_targetIndex)?.ThingId != info.ID;
                if (isFirst)
                    NGlobal.MBehavior.RemainsCrossed();
                Views.Over("UILuaRemainsAccountsPanel", NIntent.With(("isFirst", isFirst)));
                break;
            case EventExecutionType.GetWeapon:
                // Fight_MyFightNum is read before and after the weapon changes, and the blood
                // moves by the difference: if it goes from 100 to 130, blood of 80 becomes 110. A
                // weaker weapon lowers it.
                int before = State.Fight_MyFightNum;
                (State.Add_Fight, State.WeaponId) = (info.EquipmentAdd, info.ID);
                State.Fight_MyBlood += State.Fight_MyFightNum - before;
                NForestRoot.Broadcast("showWeapon");
                break;
            case EventExecutionType.GetShoes:
                (State.Reduce_Energy, State.ShoesId) = (info.EquipmentAdd, info.ID);
                NForestRoot.Broadcast("showShoes");
                break;
        }

        if (type != EventExecutionType.EndPoint)
        {
            // The reply holds the new total, so the gain is taken before SetEnergy is called: with
            // 30 in State and 45 in the reply, the tip gets 15.
            string? gain = type == EventExecutionType.AddEnergy ? (reply.MapEnergy - State.Energy).AsText() : null;
            ShowTip(GetRewardTips(info.ExecutionType, info.TalkStr, info.Rewards, gain));
        }

        if (type == EventExecutionType.AddEnergy)
            SetEnergy(reply.MapEnergy);
        EventResultHandle(info);
    }

    /// <summary>Goes on in the panel of the talk, which applies the result itself when it closes.</summary>
    private void Talk(NDataRemainsEventInfo info, string tip)
    {
        var data = NIntent.With(("eventId", info.ID));
        // Only one branch may deal with the result, or it would be applied twice. If the talk ends
        // next, the panel gets eventInfo and the tip; otherwise the result is applied here, before
        // the broadcast. A talk with no following events counts as ending, as TrueForAll is true
        // for an empty list.
        if (IsClosePanelNextEvent(info.ID))
        {
            data.Push("eventInfo", info);
            if (tip.Length > 0)
                data.Push("tipStr", tip);
        }
        else
        {
            EventResultHandle(info);
            ShowTip(tip);
        }

        NForestRoot.Broadcast("_newTalkEvent", data);
    }

    /// <summary>The server has fought already; the panel shows how.</summary>
    private void Fight(AlternatelyResponse reply)
    {
        var state = State;
        state.Fight_IsMyWin = reply.IsWin;
        // In the pairs that follow, the right side is read first, so Fight_MyLastBlood keeps the
        // blood from before the fight and Fight_MyBlood takes the server's: 80 and 50 if 30 was
        // lost.
        state.Fight_EnemyFightNum = reply.MonsterFight;
        (state.Fight_EnemyLastBlood, state.Fight_EnemyBlood) = (reply.PreMonsterHp, reply.BreMonsterHp);
        (state.Fight_MyLastBlood, state.Fight_MyBlood) = (state.Fight_MyBlood, reply.PlayerLastHp);
        if (!reply.IsWin)
            GoTo(reply.BegainIndex);

        NForestRoot.Broadcast("refreshBlood");
        Views.Over("UILuaRemainsFightPanel", NIntent.With(("_enemyIndex", m_targetIndex)));
    }

    private void Explore(NDataRemainsEventInfo info)
    {
        // Neither tip nor result is dealt with here; eventInfo and any tip travel with the
        // broadcast to whoever shows the slider.
        var search = NIntent.With(("index", m_targetIndex), ("eventInfo", info));
        if (GetRewardTips(info.ExecutionType, info.TalkStr, info.Rewards, null) is { Length: > 0 } tip)
            search.Push("tipStr", tip);
        NForestRoot.Broadcast("showExploreSlider", search);
    }
}
