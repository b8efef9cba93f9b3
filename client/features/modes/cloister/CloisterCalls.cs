/*
 * Runs the two dialogues about resting heroes: calling one back, and buying a new round of calls.
 * Both check the counts in the package, then ask the player, then send the request. NRequest
 * updates the package before the given callback runs, and runs it only on success, so the caller
 * can redraw from it.
 */
namespace Client.Features;

/// <summary>Calls heroes back who have fought in the cloister and rest.</summary>
internal static class CloisterCalls
{
    private const int Price = 14;

    public static int Most => NGlobal.SysConfig.GetIntConfigValue("cloisterActorMaxCount");
    /// <summary>
    /// The package counts the calls used: with a limit of 5 and 2 used, 3 are left. A purchase sets
    /// the used count back to 0.
    /// </summary>
    public static int Left => Most - Cloister.GetActorResetTime();

    private static NDataCloisterPackage Cloister => NGlobal.MGame.CloisterPackage;

    /// <summary>Asks first.</summary>
    public static void CallBack(int card, Callback called)
    {
        if (Left < 1)
        {
            Views.Tip("cloister_no_call_actor");
            return;
        }

        Views.Ask(NManagerLanguage.TextByKeyAndValue("cloister_call_event", Left), EMessageType.EMT_TWOBTN, () => NRequest.RequestCloisterFreezeActor(card, () =>
        {
            NManagerSoundEffect.Instance?.PlaySound("reborn");
            called();
            Views.Tip("cloister_call_actor_success");
        }));
    }

    /// <summary>Lets as many be called again, for diamonds.</summary>
    public static void Buy(Callback bought)
    {
        // The VIP allowance less the purchases made: 3 allowed and 3 bought leaves 0, and the
        // player gets only a tip.
        int purchases = Cloister.GetActorResetMaxCount() - Cloister.GetFreezeActorBuyTime();
        if (purchases < 1)
        {
            Views.Tip("cloister_no_reset_call");
            return;
        }

        int price = NGlobal.MGame.SysPurchaseCost(Price, Cloister.GetFreezeActorBuyTime());
        Views.Ask(NManagerLanguage.TextByKeyAndValue("cloister_reset_call", price, Most, purchases), EMessageType.EMT_TWOBTN, () =>
            NRequest.RequestCloisterFreezeActorBuyTime(() =>
            {
                Views.Tip("cloister_reset_call_success");
                bought();
            }));
    }
}
