namespace Client.Game;

public sealed partial class NManagerGame
{
    public bool IsShowCommonReword { get; set; }

    public void UpdataAllCommonReward(CommonRewardRes response) => NRequest.Take(response);

    public void NLuaUpdataAllCommonReward(byte[] bytes) => UpdataAllCommonReward(Wire.Decode<CommonRewardRes>(bytes));
}
