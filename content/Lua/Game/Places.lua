-- What the game's buttons open. A feature that this build doesn't have says so.

local function absent()
  NViewContainerBase.Instance:OpenCNFormatTips('ErrorCode_9000')
end

for name in ([[
  OpenShopPanel OpenRankPanel OpenCompetitionRankAwardsPanel OpenVipPanel OpenVipPanelByLobby OpenVipWelfarePanel
  OpenHeroRibbon OpenMainRunePanel OpenMainActivityPanel OpenHeroFinderPanel OpenAddUpPurchasesGetHero
  OpenTimerGetSupperHero OpenTimerGetSupperHero2 OpenUIGrowingFundsPanel OpenGuildPanel OpenAPvpPanel OpenAncientPanel
  OpenCodeplexPanel OpenWishingWellPanel OpenTreasure OpenWishingBoxPanel OpenStormLandPanel OpenLimitRibbonPackagePanel
  OpenIntegralActivityPanel OpenReservePanel OpenReserve2Panel OpenReserve3Panel OpenDemonTowerPanel
  OpenTessopRemainsPanel OpenCrossServerPVPPanel OpenFirstPurchases OpenRibbonPreviewPanel OpenInspireActivatePanel
  OpenCheckupRunePanel OpenUpdateWeapon OpenMinPowerPanel OpenChangeLanguage OpenMasterPvpInvitationStatus
  GotoFunctionPanel GotoAPVP GotoAnyCardLevelUp GotoAnyCardQualityUp GotoAnyCardSkillUp GotoAnyCardRunePanel GotoCloister
  GotoLifeLong GotoAutoJunging GotoTalent Goto_TaskCardQuality Goto_TaskPata Goto_TaskSociety Goto_TaskReachLevel
  Goto_TaskTwiceLevelId
]]):gmatch '%S+' do
  _G[name] = absent
end
