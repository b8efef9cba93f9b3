/*
 * Draws a difficulty and answers a tap on it. DrawCell keeps the data in _level, which IsInRoom
 * and IsPass read, so neither may be used before the first draw. A tap checks the player level and
 * then the plays anew, and passes the map's id to UIDifficultySelect.
 */
namespace Client.Features;

/// <summary>A difficulty: whom it lets in, what it costs, and whether it can be swept.</summary>
public sealed class NDifficultyTableCell : NTableCell2
{
    private const string Pictures = "RGBA32&PVRTC_RGBA4";
    private const string Closed = "h";
    private const int FromLevel = 416, LevelLimit = 2111, OpenInRooms = 2711, NoPlaysLeft = 423;
    private const string ThisOpensAtLevel = "424";

    private DifficultyData? _level;

    [Authored] public NEventShader itemTextrue { get; set; } = null!;
    [Authored] public AwardItem becomeHeart { get; set; } = null!;
    [Authored] public UIDifficultySelect parentPanel { get; set; } = null!;
    [Authored] public NEventLabelColor1 levelLabel { get; set; } = null!;

    /// <summary>Says below the level whether it counts.</summary>
    [Authored] public Label levelLabel2 { get; set; } = null!;
    [Authored] public NEventLabelColor1 m_label { get; set; } = null!;
    [Authored] public Sprite bg { get; set; } = null!;
    [Authored] public Sprite bg2 { get; set; } = null!;

    /// <summary>It can be swept.</summary>
    [Authored] public Node canSD { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    /// <summary>Whoever is in a room may come along to any surprise.</summary>
    private bool IsInRoom => Game.IsOnline && _level!.levelType == (int)LevelType.ELTypeBecome;

    /// <summary>
    /// The limit itself is enough: a RankLimit of 30 lets in a player of level 30.
    /// </summary>
    private bool IsPass => IsInRoom || Game.playerInfo.Level >= _level!.RankLimit;

    public override void DrawCell(int index, object? data)
    {
        if (data is not DifficultyData level)
            return;

        // Must come before IsPass, which reads the field without a null check.
        _level = level;
        bool pass = IsPass;
        levelLabel.Event(NManagerLanguage.TextByKeyAndValue(FromLevel, level.RankLimit), !pass);
        levelLabel2.Text = NManagerLanguage.TextByKeyAndValue(IsInRoom ? OpenInRooms : LevelLimit);
        m_label.Event(Game.GetQuiltyStrByQuality(level.mapInfo.level), pass);
        bg.SpriteName = Frame(bg, pass);
        bg2.SpriteName = Frame(bg2, pass);
        itemTextrue.IsGray = !pass;
        becomeHeart.SetAward((int)CommonAwardType.POWER, level.mapInfo.heartReq, false);
        // A practice level earns its three stars in NRequest.PracticeLevelEnd, when the boss has
        // nothing left within the map's fastClean rounds.
        canSD.SetActive(!IsInRoom && Game.LevelInfoPackage.IsLevel3Star(level.mapInfo.ID));
        // Two levels share a picture, as the division drops the remainder: 1 and 2 give
        // difficulty001, 3 and 4 give difficulty002.
        NManagerGame.LoadTextureFormatDirPic(Pictures, $"difficulty00{(level.mapInfo.level - 1) / 2 + 1}", picture => itemTextrue.m_texture.Texture = picture);
    }

    protected override void OnClick()
    {
        if (_level is not { } level)
            return;

        if (!IsPass)
            Views.Tip(ThisOpensAtLevel, level.RankLimit);
        else if (!level.HasPlays)
            Views.Tip(NoPlaysLeft);
        else
            parentPanel.SelectLevel(level.mapInfo.ID);
    }

    private static string Frame(Sprite sprite, bool pass)
    {
        // The sprite's present name is the only record of its frame, so the suffix is cut before
        // it is added again. Otherwise a second draw of a closed row would turn "xh" into "xhh".
        // TrimEnd cuts every "h" at the end, so the name of an open frame must not end in one.
        string open = sprite.SpriteName.TrimEnd(Closed[0]);
        return pass ? open : open + Closed;
    }
}
