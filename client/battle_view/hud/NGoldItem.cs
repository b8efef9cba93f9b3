using System.Collections;
using System.Numerics;

namespace Client.BattleView;

/// <summary>Tells over a fallen enemy what it was worth. Its coin then flies to the counter.</summary>
public sealed class NGoldItem : Component
{
    private const float CoinIsOff = 0.04f;

    [Authored] public Label m_pUILabel { get; set; } = null!;

    /// <summary>Where the coin starts, and how large it is there.</summary>
    [Authored] public Node gold { get; set; } = null!;

    /// <summary>Seconds until then.</summary>
    [Authored] public float m_fAnimTime { get; set; } = 0.6f;

    public void SetGold(int iNum)
    {
        if (iNum == 0)
            return;

        Node.SetActive(true);
        m_pUILabel.Text = $"+{iNum}";
        Get<ClipPlayer>()?.Stop();
        Get<ClipPlayer>()?.Play("addGold");
        StartRoutine(Hide(iNum));
    }

    private IEnumerator Hide(int gain)
    {
        yield return m_fAnimTime;
        NContainerGame.Instance?.MoveGoldIcon(gold.Position, gain, gold.LocalScale);
        yield return CoinIsOff;
        Node.SetActive(false);
    }
}
