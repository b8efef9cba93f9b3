namespace Client.Features;

/// <summary>The ways from the team to its formation, and to the purchase that brings a fourth hero.</summary>
public sealed partial class UISelectActor
{
    private const int PlacesBeforePurchase = 3;

    [Authored] public Node pvpChangeStance { get; set; } = null!;
    [Authored] public Node gotoFirstChargeBtn { get; set; } = null!;

    public void ClickChangeStance()
    {
        if (m_selectIds.Contains(0))
        {
            Views.Tip("pvp_not_full_error");
            return;
        }

        var saved = Game.GetPlayerTeam(playerteam);
        if (_kind == TeamKinds.Fair || (saved?.PlayerCardIds == GetPlayerIds() && saved.ShenShouId == team_response.ShenShouId))
            OpenFormation(m_selectIds);
        else
            OfferToKeep(saved);
    }

    public void ClickGotoFirstCharge() => Views.Warn(
        NManagerLanguage.TextByKeyAndValue("activity_firstCost_FightMessage01"), EMessageType.EMT_TWOBTN,
        static () =>
        {
            NManagerAnalytics.Instance.OpenEvent("UISelectActorClickToFirstPurchases");
            NContainerLobby.Instance?.CallScript("OpenFirstPurchases");
        });

    /// <summary>Whoever may bring somebody else's hero isn't told to buy one.</summary>
    private void ShowWaysOut()
    {
        pvpChangeStance.SetActive(_kind.HasFormation);
        gotoFirstChargeBtn.SetActive(playerteam == PlayerTeamIndex.PlayerTeam_Pve && !isMercenary && canSelectCount == PlacesBeforePurchase
            && Game.ActivityPackage.IsFirstPurchaseIsShow && IsPastOpening());
    }

    /// <summary>The first levels offer nothing for money.</summary>
    private bool IsPastOpening() =>
        m_mapInfo is { } level && (level.chapter != NGlobal.SysConfig.GetIntConfigValue("finishChapter") || level.level > NGlobal.SysConfig.GetIntConfigValue("finishLevel"));

    /// <summary>
    /// A formation belongs to a team that is kept, so a changed one is kept first. Otherwise the old team takes its places,
    /// but for those who attack on the masters' ladder; whom the player has chosen meanwhile stays.
    /// </summary>
    private void OfferToKeep(PlayerTeamResponse? saved) => Views.AskOrClose(
        NManagerLanguage.TextByKeyAndValue("modify_stance_tips"), "stance_keep", "stance_old", EMessageType.EMT_TWOBTN,
        () => NRequest.UpdatePlayerTeam((int)playerteam, team_response.TeamId, GetPlayerIds(), team_response.ShenShouId, "", () =>
        {
            team_response = Game.GetPlayerTeam(playerteam) ?? team_response;
            OpenFormation(m_selectIds);
        }),
        () =>
        {
            if (playerteam == PlayerTeamIndex.PlayerTeam_Cross_Server_Master_Pvp_Attack)
            {
                Views.Tip("modify_stance_tips");
                return;
            }

            OpenFormation(NManagerGame.ParsePlayerTeam(saved?.PlayerCardIds ?? ""));
        });

    private void OpenFormation(IEnumerable<int> cards) => Views.Over(
        "UICardStance", NIntent.With(("isFairTest", _kind == TeamKinds.Fair), ("teamIndex", (int)playerteam), ("cardIds", cards.ToList())));
}
