/*
 * Draws a new random tip or picture at each call and stores neither, so a caller that wants to go
 * on showing the same one must keep the result.
 */
namespace Client.Game;

/// <summary>What loading screens show.</summary>
public sealed partial class NManagerGame
{
    private const int Tips = 20;

    public static string LoadingTips { get; set; } = "";
    public static string LoadingPic { get; set; } = "";
    public static int LoadingTipsIndex { get; set; } = -1;

    /// <summary>
    /// The upper end of Next is exclusive, so 1 to 20 can come; a draw of 7 is padded to two digits
    /// and gives key 4207.
    /// </summary>
    public static string GetLoadingTips() => NManagerLanguage.TextByKeyAndValue($"42{Random.Shared.Next(1, Tips + 1):00}");

    /// <summary>
    /// A draw of 3 gives loading003.jpg; the configured end itself isn't drawn, so 5 allows 1 to 4.
    /// </summary>
    public static string GetLoadingPic() => $"UITexture/Loading/loading00{PictureNumber("loadingTexMaxCount")}.jpg";

    public static string GetLoadingGuildWarPic() => $"UITexture/Loading/loading01{PictureNumber("loadingGuildWarTexMaxCount")}.jpg";

    public static void GetLoadingTipsIndex() => LoadingTipsIndex = 0;

    /// <summary>Pictures are numbered from 1 up to the configured end.</summary>
    private static int PictureNumber(string end) => Random.Shared.Next(1, Math.Max(2, NGlobal.SysConfig.GetIntConfigValue(end)));
}
