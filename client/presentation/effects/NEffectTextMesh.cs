/*
 * Writes a skill's text into a mesh and, if asked, turns it with the main camera each frame. An id
 * set before Start is only stored; Start then writes it.
 */
namespace Client.Presentation;

/// <summary>The name of a skill, standing in the world.</summary>
public sealed class NEffectTextMesh : Component
{
    private const int ShortestLongId = 1_000_000;

    private int _skillId;
    private bool _started;

    [Authored] public TextMesh mesh { get; set; } = null!;
    [Authored] public bool needBillBoard { get; set; }

    [Authored]
    public int skillId
    {
        get => _skillId;
        set
        {
            _skillId = value;
            if (_started)
                Write();
        }
    }

    protected override void Start()
    {
        _started = true;
        Write();
    }

    protected override void Update()
    {
        if (needBillBoard && Camera.Main is { } camera)
            mesh.Node.Rotation = camera.Node.Rotation;
    }

    /// <summary>
    /// The key is the id behind a prefix of 1: 12345 gives 1012345, and 1234567 gives 11234567.
    /// </summary>
    private void Write() =>
        mesh.Text = NManagerLanguage.TextByKeyAndValue(_skillId + (_skillId < ShortestLongId ? ShortestLongId : 10 * ShortestLongId));
}
