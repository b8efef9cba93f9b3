/*
 * Forwards the state of reward videos to VideoPackage and keeps nothing here, so a script that
 * sets a count or the ready flag changes what the rest of the client reads from VideoPackage.
 */
namespace Client.Game;

/// <summary>Videos that bring a reward, by the names that scripts know.</summary>
public sealed partial class NManagerGame
{
    public long LastLookADTime { get => VideoPackage.Last; set => VideoPackage.Last = value; }
    public int HasLookCount { get => VideoPackage.Watched; set => VideoPackage.Watched = value; }
    public int TotalLookCount { get => VideoPackage.Most; set => VideoPackage.Most = value; }
    public bool IsActiveAD { get => VideoPackage.IsReady; set => VideoPackage.IsReady = value; }

    public void UpdateADInfoRequst(Callback<bool> callback) => VideoPackage.Ask(callback);

    public void GetRewardsByClose() => VideoPackage.TakeReward();
}
