using System.Numerics;

namespace Client.Ui;

/// <summary>One of the rewards that wait in a row, such as those of a calendar.</summary>
public sealed class NAwardGridCell : Component
{
    /// <summary>What has become of the reward.</summary>
    private const int Marked = 0;
    private const int Ready = 1;
    private const int Gone = 2;

    private Node? m_spriteCorner;

    [Authored] public NCommonObject m_commonObject { get; set; } = null!;

    /// <summary>Copied for the mark on rewards that can be taken.</summary>
    [Authored] public Node m_corner { get; set; } = null!;

    public bool m_isGray { get; private set; }

    public void DrawAwardCell(string rewardStr, int curState, bool isAccept)
    {
        bool marked = curState == Marked || (curState == Ready && isAccept);
        m_isGray = curState == Gone;
        if (marked)
            m_spriteCorner ??= CreateObject(m_corner);
        m_spriteCorner?.SetActive(marked);

        var (type, id, count) = RewardText.Read(rewardStr);
        SetAwardCommonType(type, id, count);
    }

    public void SetAwardCommonType(int commonType, int itemId, int count)
    {
        m_commonObject.CommonObject(commonType, itemId, count);
        m_commonObject.SetIconShader(commonType, m_isGray);
    }

    public Node CreateObject(Node objectModel)
    {
        var made = objectModel.Clone(Node);
        (made.LocalPosition, made.LocalScale) = (default, Vector3.One);
        return made;
    }
}
