/*
 * Numbers for how a login ended; NFacebook sends 1, 201 and 202 as code.
 */
namespace Client.Platform;

public enum ELoginResultCode
{
    Success = 1,
    LoginFail = 201,
    VerifyFail = 202,
    LoginoutSuccess = 203,
    LoginoutFail = 204,
    LoginCancel = 205,
    LoginNotSupport = 206,
}
