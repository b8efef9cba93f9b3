/*
 * Hands each call to BroadcastImpl, which begins as an NEditorBroadcast that supports nothing. An
 * implementation for a device can be set in its place, and later calls through Instance then reach
 * that one.
 */
namespace Client.Platform;

/// <summary>Shows others live what the player does, where a device can.</summary>
public sealed class NManagerBroadcast
{
    public static NManagerBroadcast Instance { get; } = new();

    public static NBroadcast BroadcastImpl { get; set; } = new NEditorBroadcast();

    public bool IsSupportRPBroadcast() => BroadcastImpl.IsSupportRPBroadcast();

    public bool IsBroadcasting() => BroadcastImpl.IsBroadcasting();

    public void ShowBrodacastView(float x, float y) => BroadcastImpl.ShowBrodacastView(x, y);

    public void StartBroadcast() => BroadcastImpl.StartBroadcast();

    public void PauseBroadcast() => BroadcastImpl.PauseBroadcast();

    public void ResumeBroadcast() => BroadcastImpl.ResumeBroadcast();

    public void FinishBroadcast() => BroadcastImpl.FinishBroadcast();
}
