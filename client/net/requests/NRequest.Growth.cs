namespace Client.Net;

/// <summary>Runes, talents and treasures.</summary>
public static partial class NRequest
{
    public static void RequestOpenTreasurePage(Callback callback) => Send(Rpcs.OpenTreasurePage, new(), reply =>
    {
        HandleOpenTreasurePage(reply);
        callback();
    });

    public static void HandleOpenTreasurePage(OpenTreasurePageResponse response) => NGlobal.MGame.TreasureInfoPackage.Initialize(response);

    /// <summary>Slots that the reply doesn't name keep what they have.</summary>
    public static void HandlePlayerRuneInfo(SyncPlayerRuneMsgResponse response)
    {
        foreach (var slot in response.SyncPlayerRuneMsg)
        {
            var rune = slot.RuneStuffInfo ?? new();
            NGlobal.MGame.RunePackage.UpdateRuneInfo(slot.OwnerCardId, slot.SlotQuality, slot.SlotSeq,
                new() { ItemId = rune.ItemId, Rank = rune.Rank, TotalExp = rune.Exp });
        }
    }

    public static void HandleSyncTalent(SyncPlayerTalentInfoResponse response) =>
        NGlobal.MGame.TalentPackage.SetData((response.TalentInfo ?? new()).Info.ToList());
}
