/*
 * Reads client code, templates and scripts as plain text and checks that their string keys fit
 * together. The first test looks for keys that are pushed but mentioned nowhere else, the second
 * for keys that a template listens to but nothing else mentions. Regular expressions do the
 * finding, so a mention counts as hearing, whatever the code around it does. When a key is
 * renamed, its pushes and listeners have to change together.
 */
using System.Text.RegularExpressions;

namespace Client.Tests;

public partial class KeyTests
{
    /// <summary>For panels to come. Whoever builds one takes its keys off.</summary>
    private const string Later = """
        Authorization CloseBriefChat CloseRankUpParticleSystem NEventAddTreasurefinish RankUpParticleSystem SpecialBecome UpdatePoint _ActivityFlag
        _ChristmasTree _adjustmentPanel _buttonEnabel _effectScale _getBoxRewards _isCrossPvpIng _isInvitationShow _isShowStorageBoxBtn _mergePanlePoint
        _LEDBannerTweenFinished _autoPosition2 _disable _tweenScale _pvpCompetitorTipsShenShouData _refreshActvity _tableReposition _targetList _vipWelfareObj _wishBox
        _HeroFinderRedPoint _ShopPoint _TabGroupTableData _TemplateIdData _activityBtnTabel _addUpPurchaseIsShow _animation _becomePoint
        _buttonGray _callEventBound _callEventBound3 _demonTowerBtnPoint _firstPurchaseIsShow
        _growthFoundsIsShow _haveFriendApplication _haveGiftCanReceive _histroyLayerLabel _isHeroFinderShow _isShowEventBtn _isShowStormLand _itemTipClose _itemTipOpen _levelStarNum _mailListener
        _mopupCount _playerCouragePoint _playerStormGold _pveDouble _setHeartObj _setStormCoinObj _shopTableData
        _showLottoResponse _stormLandPoint _trialCheckPoint _trialDouble _unlockCopy
        _updateCouragePoint _updateEquip btn_sprite change_index drag_state
        goldLabel init_targetListBtn left_point mark_object previous_function right_point rmb_tip stuff_icon stuff_quality
        treasue_bg zuanshi_bg
        """;

    [Fact]
    public void Whatever_is_told_by_a_key_is_heard_by_code_a_template_or_a_script()
    {
        // The names in Later count as heard from the start, so a push of one of them passes
        // without a listener.
        HashSet<string> told = [], heard = [.. Words().Matches(Later).Select(word => word.Value)];
        foreach (string code in Texts("../client", "*.cs").Where(code => !code.Contains("class LuaVm", StringComparison.Ordinal)))
        {
            told.UnionWith(Pushes().Matches(code).Select(push => push.Groups["key"].Value));
            // Pushes are cut out before the literals are gathered. Otherwise the "dial" in
            // Push("dial") would count as its own listener and the test could not fail.
            heard.UnionWith(Strings().Matches(Pushes().Replace(code, "")).Select(text => text.Groups["text"].Value));
        }

        foreach (string text in Texts("ui", "*.ui").Concat(Texts("Lua", "*.lua")))
            heard.UnionWith(Words().Matches(text).Select(word => word.Value));

        // Guards against an empty search: if a pattern or folder stopped matching, told would be
        // empty and the next check would pass without testing anything.
        Assert.True(told.Count > 100);
        Assert.Empty(told.Except(heard));
    }

    /// <summary>Numbers at its end count places in a row.</summary>
    [Fact]
    public void Whatever_a_template_listens_to_is_known_elsewhere()
    {
        // Counts mentions without their numbered endings, so _point1, _point2 and _point_3 add up
        // to three for _point.
        var known = Texts("../client", "*.cs").Concat(Texts("ui", "*.ui")).Concat(Texts("Lua", "*.lua"))
            .SelectMany(text => Keys().Matches(text)).CountBy(key => key.Value).ToDictionary();
        // A count of 1 means that the template's own line is the only mention. Each such key is
        // reported with its path and line, where 1 is added because Index counts from zero.
        Assert.Empty(
            from file in Directory.EnumerateFiles(Path.Combine(GameData.Folder, "ui"), "*.ui", SearchOption.AllDirectories)
            from line in File.ReadLines(file).Index()
            from key in Heard().Matches(line.Item)
            where known[Keys().Match(key.Value).Value] == 1
            select $"{Path.GetRelativePath(GameData.Folder, file)}:{line.Index + 1} {key.Value}");
    }

    /// <summary>
    /// Folders are relative to the game data folder, hence "../client" for the code. Files are read
    /// one by one as the caller enumerates them.
    /// </summary>
    private static IEnumerable<string> Texts(string folder, string files) =>
        Directory.EnumerateFiles(Path.Combine(GameData.Folder, folder), files, SearchOption.AllDirectories).Select(File.ReadAllText);

    /// <summary>To the leaves of a panel, or to all that are there.</summary>
    [GeneratedRegex(@"(?:(?<![.\w])Push|[tT]reeRoot[?!]?\.Push|NForestRoot\.Broadcast)\(\s*""(?<key>[^""{]+)""")]
    private static partial Regex Pushes();

    /// <summary>
    /// The lookbehind takes any attribute ending in key or keys, such as treeEventKey= or
    /// m_nextEventKey=, with or without an opening bracket. Only values that begin with an
    /// underscore match.
    /// </summary>
    [GeneratedRegex(@"(?<=\b\w*[kK]eys?=\[?)_\w+")]
    private static partial Regex Heard();

    /// <summary>
    /// The lazy body stops as soon as nothing but an optional underscore and digits is left of the
    /// word, so _tab_12 gives _tab.
    /// </summary>
    [GeneratedRegex(@"_[A-Za-z]\w*?(?=_?\d*\b)")]
    private static partial Regex Keys();

    /// <summary>
    /// A literal may not cross a line end, so an unpaired quote cannot swallow the lines below it.
    /// </summary>
    [GeneratedRegex(@"""(?<text>[^""\n]*)""")]
    private static partial Regex Strings();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Words();
}
