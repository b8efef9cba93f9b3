/*
 * Holds the game's data in one package for each area and swaps them all for empty ones at login.
 * The list of packages is found by reflection, so InitDataPackage names hardly any of them: it
 * clears and declares the events, fills each property with a new object, lets the rune package
 * listen, and leaves loose values to ForgetPlayer. Because the objects are replaced and not
 * emptied, a reference kept from before a login points to the old data; read the property again
 * instead.
 */
using System.Reflection;

namespace Client.Game;

/// <summary>
/// The packages that mirror the server. Each login makes all of them anew, in the order in which they stand here;
/// a line is all that a new one needs.
/// </summary>
public sealed partial class NManagerGame
{
    /// <summary>
    /// Only public properties whose type derives from NDataPackage are found, whichever part of the
    /// class declares them; one that isn't public would silently keep the last player's data.
    /// Reflection promises no order, so the metadata token supplies that of the declarations. Each
    /// type needs a public constructor without parameters, and each property a setter, which may be
    /// private.
    /// </summary>
    private static readonly PropertyInfo[] Packages =
        [.. typeof(NManagerGame).GetProperties().Where(p => p.PropertyType.IsSubclassOf(typeof(NDataPackage))).OrderBy(p => p.MetadataToken)];

    /// <summary>
    /// The initial objects keep these properties from being null before the first login. The
    /// private setters stop other classes from swapping a package, yet reflection can still write
    /// through them.
    /// </summary>
    public NDataBecomePackage BecomePackage { get; private set; } = new();
    public NDataActivityPackage ActivityPackage { get; private set; } = new();
    public NDataLottoPackage LottoPackage { get; private set; } = new();
    public NDataStarAwardPackage StarAwardPackage { get; private set; } = new();
    public NDataPataPackage PataPackage { get; private set; } = new();
    public NDataMailPackage MailPackage { get; private set; } = new();
    public NDataRmbChangeGoldPackage rmbChangeGoldPackage { get; private set; } = new();
    public NDataProductPackage ProductPackage { get; private set; } = new();
    public NDataStuffPackage StuffInfoPackage { get; private set; } = new();
    public NDataJunglingPackage JunglingPackage { get; private set; } = new();
    /// <summary>
    /// The chosen treasure and its changed flag, which TreasureProperty and IsChangeTreasure pass
    /// on, live in here and so go with it at login.
    /// </summary>
    public NDataTreasurePackage TreasureInfoPackage { get; private set; } = new();
    public NDataCompetitionPackage CompetionPackage { get; private set; } = new();
    public NDataAPVPPackage APvpPackage { get; private set; } = new();
    public NDataAwardsPackage AwardsPackage { get; private set; } = new();
    public NDataSignInPackage SignInPackage { get; private set; } = new();
    public NDataLevelPackage LevelInfoPackage { get; private set; } = new();
    public NDataLevelElitePackage LevelElitePackage { get; private set; } = new();
    public NDataLevelNightmarePackage LevelNightmarePackage { get; private set; } = new();
    public NDataCardPackage CardInfoPackage { get; private set; } = new();
    public NDataRunePackage RunePackage { get; private set; } = new();
    public NDataVipShopPackage VipShopPackage { get; private set; } = new();
    public NDataRibbonPackage RibbonPackage { get; private set; } = new();
    public NDataGuildPackage GuildPackage { get; private set; } = new();
    public NDataGamePackage GamePackage { get; private set; } = new();
    public NDataTalentPackage TalentPackage { get; private set; } = new();
    public NDataCeremonyPackage CeremonyPackage { get; private set; } = new();
    public NDataReturnPackage PlayerReturnPackage { get; private set; } = new();
    public NDataMPVEPackage MPVEPackage { get; private set; } = new();
    public NDataMPVPPackage MPVPPackage { get; private set; } = new();
    public NDataFairPVPPackage FairPVPPackage { get; private set; } = new();
    public NDataBehaviorPackage BehaviorPackage { get; private set; } = new();
    public NDataOperActivityPackage OperActivityPackage { get; private set; } = new();
    public NDataSkinOperActivityPackage SkinoperActivityPackage { get; private set; } = new();
    public NDataRankingPackage RankPackage { get; private set; } = new();
    public NDataWishingWellPackage WishingWellPackage { get; private set; } = new();
    public NDataWeaponPackage WeaponPackage { get; private set; } = new();
    public NDataShenShouPackage ShenShouPackage { get; private set; } = new();
    public NDataManagerChatPackage ManagerChatPackage { get; private set; } = new();
    public NDataFriendsPackage FriendsPackage { get; private set; } = new();
    public NDataCloisterPackage CloisterPackage { get; private set; } = new();
    public NDataRemainsPackage RemainsPackage { get; private set; } = new();
    public NDataGuildFightPackage FightGuildPackage { get; private set; } = new();
    public NDataFightPlayerPackage FightPlayerPackage { get; private set; } = new();
    public NDataBattlePointPackage BattlePointPackage { get; private set; } = new();
    public NDataSiegeFightPackage SiegePackage { get; private set; } = new();
    public NDataAncientPackage AncientPackage { get; private set; } = new();
    public NDataTeamPackage TeamPackage { get; private set; } = new();
    public NDataHiredPackage HiredPackage { get; private set; } = new();
    public NDataTrialPackage Trialpackage { get; private set; } = new();
    public NDataVideoPackage VideoPackage { get; private set; } = new();

    /// <summary>Begins a login: no data, no listeners and no choices of the player before.</summary>
    public void InitDataPackage()
    {
        // Cleaning has to come first: after ListenForChanges it would also drop the listener that
        // was just added.
        NGlobal.MEventSystem.CleanEvents();
        NEventDeclareHelper.DeclareEvents();
        // Replacement goes one by one, so a constructor that looked at another package here would
        // find a new one if it is declared earlier, but the previous login's if it is declared
        // later.
        foreach (var package in Packages)
            package.SetValue(this, Activator.CreateInstance(package.PropertyType));

        // Only possible after the loop, since the object that was here before it has been replaced
        // and the new one must do the listening.
        RunePackage.ListenForChanges();
        ForgetPlayer();
    }

    /// <summary>What the next player would otherwise find as this one left it; the rest comes anew with the login's replies.</summary>
    private void ForgetPlayer()
    {
        ForgetLevel();
        // With canPlay off, SmallGameIsOpen is false and the next offer is accepted. The numbers
        // of the old offer may stay, because OfferSmallGame overwrites them all when it sets
        // canPlay again.
        AutoAttack = SpeedUp = IsBreak = IsNewLevel = canPlay = needShowSmallGame = wishBoxState = false;
        ComposeItemId = TreasureItemId = ChoosePackageTab = TramsVipLevel = 0;
        SelectPowerType = MultiplyingPowerType.MPT_PVE;
        // Reset to true, unlike the flags above: the lobby must ask again, as the next player may
        // have a fair match running.
        NeedCheckFairBattleExist = true;
        Island = NLobbyMapControl.EMapState.Center;
        WayToBattle = [];
        godRoadCacheData = null;
        // A fresh record and not null, as the property is declared non-nullable and its readers
        // may rely on that.
        MasterGame = new();
        VipGiftPacksState = [];
        IsFailInSiegeBattle = false;
        junglingEndTime = [];
        // This one belongs to a global list outside the manager, so making new packages doesn't
        // reach it.
        NGlobal.SysStoryLevelInfoList.ClickPanel = 0;
    }
}
