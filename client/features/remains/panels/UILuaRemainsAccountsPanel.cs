/*
 * Names the crossed level and shows either the rewards of a first crossing or the sign that they
 * were taken. The level comes from the remains package, the flag from the opening data; leaving
 * opens the lobby.
 */
namespace Client.Features;

/// <summary>The map is crossed.</summary>
public sealed class UILuaRemainsAccountsPanel : NViewBase
{
    /// <summary>What the first crossing brings, or has brought.</summary>
    [Authored] public Node first { get; set; } = null!;
    [Authored] public Node taken { get; set; } = null!;
    [Authored] public RewardSlots rewards { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        int level = NGlobal.MGame.RemainsPackage.LevelId;
        Push("_levelName", NGlobal.NDataRemainsLevelList.GetRemainsLevelNameById(level));
        // Missing data counts as a repeated crossing, so no rewards are shown.
        bool isFirst = data?.Value<bool>("isFirst") == true;
        first.SetActive(isFirst);
        taken.SetActive(!isFirst);
        if (isFirst)
            rewards.Show(NGlobal.NDataRemainsLevelList.GetReaminsLevelFirstRewards(level));
    }

    public override void KeyBack() => Leave();

    public void Leave() => NGlobal.MScene.OpenLobbyScene();
}
