namespace Server;

/// <summary>Codes that players have from elsewhere. Each brings a letter with gifts, once.</summary>
internal static class CodeRequests
{
    public static void Add(RequestTable table) => table.Add(Rpcs.ActivationCode, Enter);

    private static ActivationCodeResponse Enter(Call call, ActivationCodeRequest request)
    {
        string code = request.ActivationCode.ToUpperInvariant();
        if (!call.Economy.Codes.TryGetValue(code, out int mail))
            return new() { Result = false };
        if (!call.Player.Store.Codes.Add(code))
            throw new RefusedException(ErrorCode.ACTIVATION_HAVE_ACHIEVED);

        call.Write(mail);
        return new() { Result = true };
    }
}
