/*
 * Names the places of pictures and widgets as constants. Those that end in a slash are folders to
 * which a name is added directly, so the slash must stay. Since they are constants, their values
 * are copied into the code that uses them, and another assembly sees a change only when it is
 * built again.
 */
namespace Client.Core;

/// <summary>Where pictures and widgets lie.</summary>
public static partial class NConstValue
{
    public const string TextureRootDir = "UITexture/";

    /// <summary>Pictures that differ from language to language.</summary>
    public const string TextureFormat = "UITexture/Format/";

    public const string HeroIcon = "UITexture/HeroIcon/";
    public const string GuideHeroIcon = "UITexture/Guide/GuideHeroIcon/";
    public const string ShenShouIcon = "UITexture/ShenShouIcon/";
    public const string ShenShouAttributeIcon = "UITexture/ShenShouAttribute/";
    public const string StuffIcon = "UITexture/StuffIcon/";
    /// <summary>
    /// Follows StuffIcon, so moving that folder moves the formulas' pictures too.
    /// </summary>
    public const string FormulaIcon = StuffIcon;
    public const string TalentIcon = "UITexture/Talent/";
    public const string SkillIcon = "UITexture/SkillIcon/";
    public const string BecomeHeroIcon = "UITexture/BecomeHeroIcon/";
    public const string RemainsIcon = "UITexture/Etc2_8/";

    /// <summary>The cells of the remains and what stands on them.</summary>
    public const string RemainsPrefabPath = "CubModel/Prefab/";

    public const string ChapterBg = "UITexture/MapTexture/";
    public const string LobbyMap = "UITexture/lobbymap";
    public const string LobbyMapIcon = "UITexture/LobbyMapIcon/";
    public const string ActivityPic = "UITexture/Activity/";
    /// <summary>
    /// Lies inside the folder of ActivityPic but is spelled out in full, so both must change if
    /// that folder moves.
    /// </summary>
    public const string ActivityBtnPath = "UITexture/Activity/Activitybt/";
    public const string ZhuanShiPic = "UITexture/zuanshi/";
    public const string Guide = "UITexture/Guide/";
    public const string maskPath = "UITexture/panelmask.jpg";

    /// <summary>
    /// The widgets below repeat this folder in their own paths, so changing it here alone does not
    /// move them.
    /// </summary>
    public const string GUIWidgetDir = "UI/Lobby/Widget/";
    public const string chapterItemPath = "UI/Lobby/Widget/ChapterItem";
    public const string chapterItemLtPath = "UI/Lobby/Widget/ChapterItemLt";
    public const string chapterItemNmPath = "UI/Lobby/Widget/ChapterItemNm";
    public const string chapterBossPath = "UI/Lobby/Widget/ChapterBoss";
    public const string HandIntro = "UI/Lobby/Widget/hand_intro";

    /// <summary>The sprites of an empty and a filled star.</summary>
    public const string starIconBg = "c3bg013";
    /// <summary>
    /// Both stars are bare sprite names without a folder, unlike the paths above.
    /// </summary>
    public const string starIcon = "c3bg014";
}
