/*
 * Turns the number or name of a thing into the address of its picture, made of a folder, the name
 * and an ending that is fixed for each kind. Methods with a callback go on to LoadTexture, which
 * asks NManagerAssets for the texture; the callback must be ready for null. Those that return a
 * string stop at the address or at a sprite's name and load nothing. Pictures of items take a
 * detour through StuffIconResource, which picks the folder by the number itself. The methods are
 * static and keep nothing between calls.
 */
namespace Client.Game;

/// <summary>Where the pictures of things are.</summary>
public sealed partial class NManagerGame
{
    /// <summary>Numbers of six digits that begin so are heroes, and their pictures stand for their soul stones too.</summary>
    private static readonly string[] HeroNumbers = ["10", "15"];
    private const string ShenShouNumbers = "18";
    /// <summary>
    /// A number of another length is an ordinary item whatever it begins with: "10001" has five
    /// characters and stays in the StuffIcon folder.
    /// </summary>
    private const int ActorDigits = 6;

    public static void LoadTextureFormatDirPic(string formatpath, string picName, Callback<Texture?> callback) =>
        LoadTexture($"{NConstValue.TextureFormat}{formatpath}/{picName}.png", callback);

    /// <summary>
    /// No slash is put between the constant and the name, here or in the similar methods below, so
    /// the constant must bring its own separator.
    /// </summary>
    public static void LoadChapterBg(string bg, Callback<Texture?> callback) => LoadTexture($"{NConstValue.ChapterBg}{bg}.png", callback);

    /// <summary>
    /// Levels are shown with hero pictures, so the icon must be a name from the hero folder.
    /// </summary>
    public static void LoadLevelIcon(string icon, Callback<Texture?> callback) => LoadHeroIcon(icon, callback);

    public static void LoadHeroIcon(string icon, Callback<Texture?> callback) => LoadTexture(LoadHeroIcon(icon), callback);

    public static void LoadGuideHeroIcon(string icon, Callback<Texture?> callback) => LoadTexture($"{NConstValue.GuideHeroIcon}{icon}.jpg", callback);

    public static void LoadShenShouIcon(string icon, Callback<Texture?> callback) => LoadTexture($"{NConstValue.ShenShouIcon}{icon}.jpg", callback);

    public static void LoadShenShouAttributeIcon(string icon, Callback<Texture?> callback) =>
        LoadTexture($"{NConstValue.ShenShouAttributeIcon}{icon}.png", callback);

    /// <summary>
    /// Attribute 3 becomes the name s1bga3, to which the called method adds folder and ending.
    /// </summary>
    public static void ShenShouAttributeNameByInt(int attribute, Callback<Texture?> callback) => LoadShenShouAttributeIcon($"s1bga{attribute}", callback);

    public static void LoadBecomeHeroIcon(string icon, Callback<Texture?> callback) => LoadTexture($"{NConstValue.BecomeHeroIcon}{icon}.png", callback);

    public static void LoadRemainsIcon(string icon, Callback<Texture?> callback) => LoadTexture($"{NConstValue.RemainsIcon}{icon}.png", callback);

    public static void LoadStuffIcon(string icon, Callback<Texture?> callback) => LoadTexture(StuffIconResource(icon), callback);

    public static void LoadFormulaIcon(string icon, Callback<Texture?> callback) => LoadStuffIcon(icon, callback);

    public static void LoadTalentIcon(string icon, Callback<Texture?> callback) => LoadTexture(TalentIconResource(icon), callback);

    public static void LoadJungjing(string icon, Callback<Texture?> callback) => LoadTexture($"UITexture/Jungling/{icon}.png", callback);

    public static void LoadSkillIcon(string icon, Callback<Texture?> callback) => LoadTexture($"{NConstValue.SkillIcon}{icon}.jpg", callback);

    /// <summary>
    /// Shares its name with the loading variant; without a callback the address is returned and
    /// nothing is loaded.
    /// </summary>
    public static string LoadHeroIcon(string icon) => $"{NConstValue.HeroIcon}{icon}.jpg";

    public static string LoadStuffIcon(string icon) => StuffIconResource(icon);

    /// <summary>An item's picture; soul stones show their hero or guardian beast.</summary>
    public static string StuffIconResource(string icon)
    {
        bool actor = icon.Length == ActorDigits;
        // The beginnings exclude each other, so the order of the tests doesn't matter: "100123"
        // and "150123" go to HeroIcon, "180123" to ShenShouIcon and "200123" to StuffIcon.
        var folder = actor && HeroNumbers.Any(icon.StartsWith) ? NConstValue.HeroIcon
            : actor && icon.StartsWith(ShenShouNumbers, StringComparison.Ordinal) ? NConstValue.ShenShouIcon
            : NConstValue.StuffIcon;
        return $"{folder}{icon}.jpg";
    }

    public static string TalentIconResource(string icon) => $"{NConstValue.TalentIcon}{icon}.jpg";

    public static string FormulaIconResource(string icon) => $"{NConstValue.FormulaIcon}{icon}.jpg";

    /// <summary>The sprite of a kind of reward.</summary>
    public static string SetAwardIcon(int awardType) => (CommonAwardType)awardType switch
    {
        CommonAwardType.RMB => "c2ic02",
        CommonAwardType.GOLD => "c2ic01",
        CommonAwardType.ARENA_CURRENCY => "c2ic11",
        CommonAwardType.REMOTE_CURRENCY => "c2ic13",
        CommonAwardType.GUILD_CURRENCY => "c2ic20",
        CommonAwardType.BECOME_CURRENCY => "c2ic12",
        CommonAwardType.DEMON_TOWER_CURRENCY => "c2ic18",
        CommonAwardType.APVP_CURRENCY => "c2ic19",
        CommonAwardType.GHOST_CURRENCY => "c2ic21",
        CommonAwardType.POWER => "c2ic03",
        CommonAwardType.EXP => "c2bg54",
        CommonAwardType.PRIMITIVE_CURRENCY => "c2ic70",
        CommonAwardType.FORAGE => "c2ic69",
        CommonAwardType.MILITARY_ORDERS => "c2ic71",
        CommonAwardType.CSPVP_GOLD_CURRENCY => "c2ic24",
        CommonAwardType.TREASURE_CURRENCY => "c2ic25",
        CommonAwardType.HERO_FINDER_SCORE => "bg11",
        _ => "c2ic10",
    };

    /// <summary>The diamonds on a box of stars.</summary>
    public static string SetBigRmbIcon(int grade) => grade is >= 1 and <= 3 ? $"zs00{grade * 2}" : "";

    /// <summary>
    /// The methods here that take a callback all end in this call, so a change to how pictures are
    /// loaded can be made once.
    /// </summary>
    private static void LoadTexture(string address, Callback<Texture?> callback) => NManagerAssets.LoadAsset<Texture>(address, callback);
}
