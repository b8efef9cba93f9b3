using System.Numerics;

namespace Client.Ui;

/// <summary>Shows a number in pictures of digits and keeps the whole in the middle.</summary>
public sealed class NPictureNumber_Mono : Component
{
    [Authored] public List<Sprite> m_numObjs { get; set; } = [];
    [Authored] public Node m_obj { get; set; } = null!;

    /// <summary>The places for a single digit and for more.</summary>
    [Authored] public List<Vector3> m_groupPosition { get; set; } = [];

    public void SetPictureNum(int num)
    {
        DigitSprites.Show(m_numObjs, num, "c2phb0");
        int place = num is >= 1 and <= 9 ? 0 : 1;
        if (place < m_groupPosition.Count)
            m_obj.LocalPosition = m_groupPosition[place];
    }
}
