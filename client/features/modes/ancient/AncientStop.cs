/*
 * Draws one level as passed, open or locked from the number of levels won, and hands a click with
 * its number to the chapter panel above it, which decides whether it may be chosen.
 */
namespace Client.Features;

/// <summary>A level of the ancient dungeon on its way down.</summary>
public sealed class AncientStop : Component
{
    private const string Frame = "node_boss_frame";

    private int _number;

    [Authored] public Node glow { get; set; } = null!;
    [Authored] public NEventShader face { get; set; } = null!;
    [Authored] public Sprite ring { get; set; } = null!;
    [Authored] public Node passed { get; set; } = null!;
    [Authored] public Node padlock { get; set; } = null!;
    [Authored] public Label number { get; set; } = null!;

    public void OnClick() => Node.GetAbove<UILuaAncientCheckPoint>()?.Choose(_number);

    /// <param name="won">So many levels of the chapter were won.</param>
    public void Show(NSysAncientLevel? level, int won, bool isChosen)
    {
        Node.SetActive(level != null);
        if (level is null)
            return;

        _number = level.Level;
        // The level after the last one won is open too. With won = 3, levels 1 to 3 are passed and
        // gray, 4 is open and in colour, 5 is gray with a padlock.
        bool isOpen = _number <= won + 1;
        glow.SetActive(isChosen);
        face.IsGray = _number <= won || !isOpen;
        ring.SpriteName = isOpen ? Frame : Frame + "_off";
        passed.SetActive(_number <= won);
        padlock.SetActive(!isOpen);
        number.Text = _number.AsText();
        // The first battle lends its picture; without a name the face stays as it was.
        if (NGlobal.MapInfoList[level.Battles[0]]?.LevelRes is { Length: > 0 } name)
            NManagerGame.LoadLevelIcon(name, picture => face.m_texture.Texture = picture);
    }
}
