/*
 * Runs its authored callbacks when a step opens, and leaves its node's active state alone.
 */
namespace Client.Features;

/// <summary>Shows nothing.</summary>
public sealed class NIntroInvisible : NIntroBase
{
    [Authored] public CallbackList m_Event { get; set; } = new();

    public override void Open(int introId, Node? eventObject) => m_Event.Run();
}
