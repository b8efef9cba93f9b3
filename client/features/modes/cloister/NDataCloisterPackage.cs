namespace Client.Features;

/// <summary>The player's cloister: its levels in their order, who rests, and how many can still be called back.</summary>
public sealed class NDataCloisterPackage : NDataPackage
{
    /// <summary>In place of a count, which then stays as it is.</summary>
    public const int Unchanged = -999;

    private readonly List<int> freezeIds = [];

    /// <summary>A level is open, and somebody could fight there.</summary>
    public bool HasFight =>
        Data?.Items.Any(static item => item.State == RuneItemState.RuneItemState_UnPass) == true
        && NGlobal.MGame.CardInfoPackage.GetOwnedCards().Exists(hero => !freezeIds.Contains(hero.Id));

    private SyncCloisterResponse? Data => m_pData as SyncCloisterResponse;

    public override void RequestData() => NRequest.RequestSyncRuneMessage();

    public override void SetData(object? pData)
    {
        freezeIds.Clear();
        freezeIds.AddRange((pData as SyncCloisterResponse)?.FreezePlayerCardIds ?? []);
        base.SetData(pData);
    }

    /// <param name="index">From 0.</param>
    public CloisterItemMessage? GetItem(int index) => Data?.Items.ElementAtOrDefault(index);

    /// <param name="rank">From 1.</param>
    public CloisterItemMessage? GetItemByRank(int rank) => GetItem(rank - 1);

    public int GetCount() => Data?.Items.Count ?? 0;

    /// <summary>Those who rest, by the number of their card.</summary>
    public List<int> GetFreezeIdList() => freezeIds;

    /// <summary>The heroes who were called back since calls were last bought.</summary>
    public int GetActorResetTime() => Data?.ActorResetTime ?? 0;

    /// <summary>How often further calls were bought.</summary>
    public int GetFreezeActorBuyTime() => Data?.FreezeActorBuyTime ?? 0;

    public int GetItemResetMaxCount() => Allowed(EVipType.CLOISTER_CHAPTER_RESET);

    public int GetActorResetMaxCount() => Allowed(EVipType.CLOISTER_ACTOR_RESET);

    /// <summary>The highest level that was passed; 0 for none.</summary>
    public int GetMaxPassIndex() => Data?.CloisterLevelPassed.DefaultIfEmpty().Max() ?? 0;

    /// <summary>Takes over what has become of a level. One that was passed opens the next.</summary>
    /// <param name="message">Null when the server has left it out, which changes nothing.</param>
    public void ReplaceCloisterItem(int rank, CloisterItemMessage? message)
    {
        if (message is null || GetItemByRank(rank) is null)
            return;

        Change(data =>
        {
            data.Items[rank - 1] = message;
            if (message.State == RuneItemState.RuneItemState_Pass && GetItemByRank(rank + 1) is { State: RuneItemState.RuneItemState_Lock } next)
                data.Items[rank] = next.With(static item => item.State = RuneItemState.RuneItemState_UnPass);
        });
    }

    public void AddFreezeId(int id) => AddFreezeIdList([id]);

    public void AddFreezeIdList(IEnumerable<int> idlist) => Change(data => data.FreezePlayerCardIds.AddRange(idlist.Distinct().Except(freezeIds).ToArray()));

    public void RemoveFreezeId(int id) => Change(data => data.FreezePlayerCardIds.Remove(id));

    /// <param name="freezeActorBuyTime">Or <see cref="Unchanged"/>.</param>
    public void SetActorResetTime(int time, int freezeActorBuyTime) => Change(data =>
    {
        data.ActorResetTime = time;
        if (freezeActorBuyTime != Unchanged)
            data.FreezeActorBuyTime = freezeActorBuyTime;
    });

    /// <summary>After a battle: those who fought rest, and a level that was won is passed.</summary>
    public void AddBattle(int rank, bool won, IEnumerable<int> heroes)
    {
        AddFreezeIdList(heroes);
        if (won && Data?.CloisterLevelPassed.Contains(rank) == false)
            Change(data => data.CloisterLevelPassed.Add(rank));
    }

    private static int Allowed(EVipType what) => NGlobal.MGame.VipFunction(what)?.Count1 ?? 0;

    private void Change(Action<SyncCloisterResponse> change)
    {
        if (Data is { } data)
            SetData(data.With(change));
    }
}
