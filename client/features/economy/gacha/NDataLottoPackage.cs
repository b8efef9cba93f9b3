namespace Client.Features;

/// <summary>Prices and free draws of the gacha.</summary>
public sealed class NDataLottoPackage : NDataPackage
{
    /// <summary>The tab that the gacha opens with.</summary>
    public LottoType LottoType { get; set; }

    public void InitData(SyncLottoTimeResponse data) => SetData(data);

    public void RequestSyncLotto(Callback callback) => NRequest.SyncLottoTimeRequest(callback);
}
