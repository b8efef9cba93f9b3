namespace Client.Features;

/// <summary>The month's calendar with a gift for each day, and the next reward for many days.</summary>
public sealed class UISignIn : NViewBase
{
    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        var package = NGlobal.MGame.SignInPackage;
        package.CheckMonth();
        var today = NDataSignInPackage.ServerDate;
        bool isChinese = NGameConfig.Language is ESystemLanguage.Chinese or ESystemLanguage.Zh_hant;
        Push("_name", NManagerLanguage.TextByKeyAndValue("signin_month", isChinese ? $"{today.Month}" : $"{today.Year}-{today.Month}"));
        Push("_setData");
        Push("_signInTimesLabel", package.SignInDays);
        Push("_accumulativeSignIn");
    }
}
