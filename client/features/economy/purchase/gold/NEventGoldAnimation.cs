/*
 * Show fills a place with the gold and its factor, plays the clip and starts a two-second routine
 * that ends in Close. Close hides the place and hands it back through the callback, which
 * NEventGoldChangeValue uses to queue it again.
 */
using System.Collections;

namespace Client.Features;

/// <summary>Gold that an exchange has brought, with the factor that luck has added.</summary>
public sealed class NEventGoldAnimation : Component
{
    private const float Seconds = 2;

    private Action<NEventGoldAnimation>? m_overCallback;

    [Authored] public NPictureNumberNoTree m_goldNumLabel { get; set; } = null!;
    [Authored] public NPictureNumberNoTree m_knockNumLabel { get; set; } = null!;
    [Authored] public ClipPlayer m_animation { get; set; } = null!;
    [Authored] public Node m_animPanel { get; set; } = null!;

    public bool Showing => m_animPanel.ActiveSelf;

    public void Show(int goldNum, int knockNum, Action<NEventGoldAnimation> callback)
    {
        // A routine left from an earlier Show would otherwise close this one too early.
        StopRoutines();
        m_overCallback = callback;
        m_animPanel.SetActive(true);
        m_goldNumLabel.SetPictureNum(goldNum, "c2dj0");
        m_knockNumLabel.SetPictureNum(knockNum, "c2djb0");
        m_animation.Play();
        NManagerSoundEffect.Instance?.PlaySound("getitem");
        StartRoutine(CloseLater());
    }

    public void Close()
    {
        StopRoutines();
        m_animPanel.SetActive(false);
        m_animation.Stop();
        // The callback is cleared before it is called, so a second Close, such as the one from
        // OnDisable, doesn't hand the place back twice.
        var over = m_overCallback;
        m_overCallback = null;
        over?.Invoke(this);
    }

    protected override void OnDisable() => Close();

    private IEnumerator CloseLater()
    {
        yield return Seconds;
        Close();
    }
}
