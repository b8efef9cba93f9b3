namespace Client.Net;

/// <summary>Runes and talents.</summary>
public static partial class NRequest
{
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
