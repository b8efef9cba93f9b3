using System.Globalization;

namespace Client.Lua;

public static partial class NToLuaInterface
{
    /// <summary>Breaks a text as a label would.</summary>
    public static string WrapText(Label label, string text)
    {
        label.Wrap(text, out string wrapped);
        return wrapped;
    }

    /// <summary>Fills "{0}" and so on; a format that can't be filled comes back as it is.</summary>
    public static string StringFormat(string format, object[] values)
    {
        try
        {
            return string.Format(CultureInfo.InvariantCulture, format, values);
        }
        catch (FormatException)
        {
            Log.Error($"FormatException ... format : {format}, value : {string.Join(',', values)}");
            return format;
        }
    }

    public static int GetStrLength(string? str) => str?.Length ?? 0;

    /// <summary>Ends the battle at once.</summary>
    public static void GameQuit(bool win) => NGlobal.MBattleField.QuitLevelNow(win ? EBattleRes.EBR_Win : EBattleRes.EBR_Lose);

    /// <summary>Lets the map of the guild war hear, while it is open, that the player's siege was beaten.</summary>
    public static void RegisterSiegePush() => NGlobal.MGame.SiegePackage.RegisterPush();

    public static void UnRegisterSiegePush() => NGlobal.MGame.SiegePackage.UnRegisterPush();

    /// <summary>Scripts call this and the next two, but the game does their work by itself.</summary>
    public static void RequestCardTreasure()
    {
    }

    public static void ChangeCardTreasureState()
    {
    }

    public static void GetLeanCloudGuildInfo()
    {
    }

    public static void ShowBrodacastView(float x, float y) => NManagerGameCenter.Instance.OpenGameCenter();

    /// <summary>Each occasion asks once.</summary>
    public static void OpenManagerPush(EFirstPushState firstType)
    {
        var game = NGlobal.MGame.GamePackage;
        if (game.GetPushTag(firstType))
            return;

        NManagerPush.Instance.OpenPush(firstType);
        NRequest.RequestSetPushState(game.TagValue);
    }

    /// <summary>Tells how many files are newer on the server, or -1 if nobody can say.</summary>
    public static void RequestCheckResource(Callback<int> callback) =>
        NGlobal.MDownload2?.CheckDown((count, _) => callback(count), NManagerDownload2.EDownloadType.CommonResource);

    /// <summary>The callback learns how the payment ended, unless the scripts themselves refuse the purchase.</summary>
    public static void ChannelPay(string productId, Callback<int> callback) => NManagerChannel.Instance.Pay(productId, callback);
}
