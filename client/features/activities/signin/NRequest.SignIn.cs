/*
 * Asks the server for a day's gift and sorts its answers. The callback runs only on success, so a
 * caller that counts the sign-in there leaves its count untouched after a refusal, for which the
 * player sees a tip.
 */
namespace Client.Net;

public static partial class NRequest
{
    /// <summary>Takes the gift of a day of the calendar.</summary>
    public static void SendSignMessage(int id, Callback callback) =>
        Send(Rpcs.GetMonthRegisterReward, new() { SysMonthRegisterId = id }, reply =>
        {
            switch (reply.RegisterErrorCode)
            {
                case RegisterErrorCode.NONE_REGISTER_ERROR:
                    // The player's new belongings are taken over before the callback, which may
                    // already show them.
                    Take(reply.PlayerInfo, reply.OwnedStuffInfo, reply.OwnedCardInfo);
                    Celebrate(reply.ShowNewCard);
                    callback();
                    break;
                case RegisterErrorCode.HAVE_GET_REGISTER_BEFORE:
                    Views.Tip("signin_have_get");
                    break;
                case RegisterErrorCode.REGISTER_CONFIGURATION_ERROR:
                    Views.Tip("signin_configuration_error");
                    break;
                case RegisterErrorCode.NOT_HAVE_THIS_SYS_REGISTER:
                    Views.Tip("signin_configuration_error2");
                    break;
            }
        });
}
