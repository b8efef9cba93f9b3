namespace Client.Features;

/// <summary>The map is crossed.</summary>
public sealed class UILuaRemainsAccountsPanel : NViewBase
{
    /// <summary>What the first crossing brings.</summary>
    [Authored] public Node first { get; set; } = null!;
    [Authored] public RewardSlots rewards { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        int level = NGlobal.MGame.RemainsPackage.LevelId;
        Push("_levelName", NGlobal.NDataRemainsLevelList.GetRemainsLevelNameById(level));
        first.SetActive(data?.Value<bool>("isFirst") == true);
        rewards.Show(NGlobal.NDataRemainsLevelList.GetReaminsLevelFirstRewards(level));
    }

    public override void KeyBack() => Leave();

    public void Leave() => NGlobal.MScene.OpenLobbyScene();
}
