namespace Client.Features;

/// <summary>For newcomers something moves as well while the reward of a task waits.</summary>
public sealed class NEventPointDailyTask : NEventPointTask
{
    private const int LastChapterOfNewcomers = 2;

    [Authored] public Sprite m_sprite { get; set; } = null!;

    /// <summary>Fades the sprite in and out.</summary>
    [Authored] public ClipPlayer m_spriteAnimation { get; set; } = null!;

    protected override void EventImpl()
    {
        base.EventImpl();
        int level = NGlobal.MGame.GetCurLevelId((int)LevelType.ELTypeOrdinary);
        bool isNewcomer = (NGlobal.MapInfoList[level]?.chapter ?? 1) <= LastChapterOfNewcomers;
        if (isNewcomer && m_pointSprite.Node.ActiveSelf)
        {
            if (!m_spriteAnimation.IsPlaying)
                m_spriteAnimation.Play();
            return;
        }

        m_spriteAnimation.Stop();
        m_sprite.Alpha = 0;
    }
}
