namespace Client.Ui;

/// <summary>Makes calls when a finger has swept to the left or to the right.</summary>
public sealed class NEventDrag2 : Component
{
    [Authored] public CallbackList m_leftEvent { get; set; } = new();
    [Authored] public CallbackList m_rightEvent { get; set; } = new();

    /// <summary>How far a finger has to go.</summary>
    [Authored] public float m_checkValue { get; set; } = 5;

    internal void OnDragEnd()
    {
        float way = Pointer.Touch?.Total.X ?? 0;
        if (way > m_checkValue)
            m_rightEvent.Run();
        else if (way < -m_checkValue)
            m_leftEvent.Run();
    }
}
