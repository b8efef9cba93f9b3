namespace Client.Features;

/// <summary>The picture behind each tab, and the texture that praises ten diamond draws.</summary>
internal static class LottoSkies
{
    public const string Gold = "UITexture/cj003.png";
    public const string Rmb = "UITexture/cj004.png";
    public const string Vip = "UITexture/cj005.png";
    public const string Weapon = "UITexture/cj006.png";
    public const string Treasure = "UITexture/cj007.png";

    public static string TenDraws(NDataLottoPackage package) => package.IsExistFirstRmbLotto() ? "UITexture/cj004_1.png" : "UITexture/cj004_2.png";
}
