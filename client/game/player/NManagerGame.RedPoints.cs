namespace Client.Game;

/// <summary>Whether the lobby's menu marks something as new.</summary>
public sealed partial class NManagerGame
{
    public bool GetGrowupVipwelfareGrowthfoundsPoint() =>
        ActivityPackage.GetFoundsBtnPointByLobby() || RewardVipDaily != Vip.VipLevel || ActivityPackage.CanGetGrowthPlan();

    public bool GetHorizontalPoint() =>
        GetGrowupVipwelfareGrowthfoundsPoint()
        || wishBoxState && NGlobal.FunctionList.IsOpen(EFunctionType.WishingBox)
        || ceremonyState && NGlobal.FunctionList.IsOpen(EFunctionType.Ceremony)
        || NGlobal.FunctionList.IsOpen(EFunctionType.SignIn) && HasSignInGift();

    /// <summary>Whether today's gift of the calendar waits, or one for many days.</summary>
    public bool HasSignInGift() => SignInPackage.SignTimes == 0 || SignInPackage.SignInRewardIDs.Count > 0;
}
