/*
 * Works out the marks anew on each call from activity, VIP, wishing box, ceremony and sign-in
 * state, stopping at the first reason found.
 */
namespace Client.Core;

/// <summary>Whether the lobby's menu marks something as new.</summary>
public sealed partial class NManagerGame
{
    public bool GetGrowupVipwelfareGrowthfoundsPoint() =>
        ActivityPackage.GetFoundsBtnPointByLobby() || RewardVipDaily != Vip.VipLevel || ActivityPackage.CanGetGrowthPlan();

    /// <summary>
    /// The wishing box and ceremony flags count only while their functions are open.
    /// </summary>
    public bool GetHorizontalPoint() =>
        GetGrowupVipwelfareGrowthfoundsPoint()
        || wishBoxState && IsOpen(EFunctionType.WishingBox)
        || ceremonyState && IsOpen(EFunctionType.Ceremony)
        || IsOpen(EFunctionType.SignIn) && (SignInPackage.SignTimes == 0 || HasSignInAward());

    private static bool IsOpen(EFunctionType function) => NGlobal.FunctionList.IsOpenByFunctionType((int)function);

    /// <summary>
    /// No lobby or no award data means false.
    /// </summary>
    private bool HasSignInAward() => NContainerLobby.Instance?.CheckAwardData() is { } award && SignInPackage.SignInAll >= award.rank_up;
}
