/*
 * Passes calls on to the feature packages, so that one object answers for the bag, shop, friends,
 * VIP, treasures, skills and ceremonies. The members here keep no state: a getter asks the package
 * at the moment of the call, and a setter hands the value straight to it. Rules, checks and
 * defaults therefore belong in the package, and a second copy of a value here could drift away
 * from it. Scripts that find members by name would notice a renamed one when they run, not when
 * the client is built.
 */
namespace Client.Game;

/// <summary>What scripts and panels ask of the player and the packages of the features answer.</summary>
public sealed partial class NManagerGame
{
    /// <summary>
    /// Panels that go through the manager and code that goes through StuffInfoPackage share the
    /// package's one value.
    /// </summary>
    public int ComposeItemId { get => StuffInfoPackage.ComposeItemId; set => StuffInfoPackage.ComposeItemId = value; }
    /// <summary>
    /// Null is a possible answer, so callers must check before they read the item.
    /// </summary>
    public StuffInfo? GetStuffInfo(int itemid) => StuffInfoPackage.GetStuffInfoByItemId(itemid);
    public int GetStoneByActorID(int actorid) => StuffInfoPackage.GetStoneByActorID(actorid);
    public int GetShenShouStoneByActorID(int actorid) => StuffInfoPackage.GetShenShouStoneByActorID(actorid);
    public int GetUniversalStoneCount() => StuffInfoPackage.GetUniversalStoneCount();
    public bool ItemCanEquip(int itemId) => StuffInfoPackage.ItemCanEquip(itemId);
    public int ChoosePackageTab { get => StuffInfoPackage.ChoosePackageTab; set => StuffInfoPackage.ChoosePackageTab = value; }
    public int TreasureItemId { get => StuffInfoPackage.TreasureItemId; set => StuffInfoPackage.TreasureItemId = value; }

    public long LastLookADTime { get => ProductPackage.LastLookADTime; set => ProductPackage.LastLookADTime = value; }
    public int HasLookCount { get => ProductPackage.HasLookCount; set => ProductPackage.HasLookCount = value; }
    public int TotalLookCount { get => ProductPackage.TotalLookCount; set => ProductPackage.TotalLookCount = value; }
    public bool IsActiveAD { get => ProductPackage.IsActiveAD; set => ProductPackage.IsActiveAD = value; }
    public void UpdateADInfoRequst(Callback<bool> callback) => ProductPackage.UpdateADInfoRequst(callback);
    public void GetRewardsByClose() => ProductPackage.GetRewardsByClose();
    public bool FirstLoginShop { get => ProductPackage.FirstLoginShop; set => ProductPackage.FirstLoginShop = value; }

    public void AddAllFBFriendIds(string id) => FriendsPackage.AddAllFBFriendIds(id);
    public void AddFBFriendIds(string id) => FriendsPackage.AddFBFriendIds(id);
    public void RemoveFBFriendIds(string id) => FriendsPackage.RemoveFBFriendIds(id);
    public string[] GetFBFriendIds() => FriendsPackage.GetFBFriendIds();
    public bool IsExistFBFriendId(string id) => FriendsPackage.IsExistFBFriendId(id);
    public bool isEqualFBAllFriendIds() => FriendsPackage.isEqualFBAllFriendIds();
    public void CleanFBFriendIds() => FriendsPackage.CleanFBFriendIds();
    public bool SetFBFriendIds() => FriendsPackage.SetFBFriendIds();

    public int RewardVipDaily { get => VipShopPackage.RewardVipDaily; set => VipShopPackage.RewardVipDaily = value; }
    public int TramsVipLevel { get => VipShopPackage.TramsVipLevel; set => VipShopPackage.TramsVipLevel = value; }
    /// <summary>
    /// No copy is made on the way through here, so a caller who changes the list it got or gave may
    /// change the package's data too.
    /// </summary>
    public List<int> VipAwardActorId { get => VipShopPackage.VipAwardActorId; set => VipShopPackage.VipAwardActorId = value; }
    public List<int> VipGiftPacksState { get => VipShopPackage.VipGiftPacksState; set => VipShopPackage.VipGiftPacksState = value; }
    public int GetVipGiftPacksState(int viplevel) => VipShopPackage.GetVipGiftPacksState(viplevel);
    public bool VipFunctionUnLock(int vipType, int count) => VipShopPackage.VipFunctionUnLock(vipType, count);
    public bool IsShowVipPanel() => VipShopPackage.IsShowVipPanel();

    public PlayerCardTreasureProperty? TreasureProperty { get => TreasureInfoPackage.TreasureProperty; set => TreasureInfoPackage.TreasureProperty = value; }
    public bool IsChangeTreasure { get => TreasureInfoPackage.IsChangeTreasure; set => TreasureInfoPackage.IsChangeTreasure = value; }
    /// <summary>
    /// Hands on the raw bytes, unlike SetChristmasDataForLua, which decodes them itself; a message
    /// that can't be read is left to the package.
    /// </summary>
    public void UpdateOwnerCardInfoByTreasure(byte[] bytes) => TreasureInfoPackage.UpdateOwnerCardInfoByTreasure(bytes);
    public void UpdateOwnerCardInfo(OwnedCardInfo oldOwnedCard, NSysTreasureProperty treasurePropertyInfo) => TreasureInfoPackage.UpdateOwnerCardInfo(oldOwnedCard, treasurePropertyInfo);
    public FP UpdateOwnerCardFightNum(OwnedCardInfo ownedCard, NSysTreasureProperty treasurePropertyInfo) => TreasureInfoPackage.UpdateOwnerCardFightNum(ownedCard, treasurePropertyInfo);

    public bool IsOpenInspire { get => CardInfoPackage.IsOpenInspire; set => CardInfoPackage.IsOpenInspire = value; }
    public bool IsResetSenvenStar { get => CardInfoPackage.IsResetSenvenStar; set => CardInfoPackage.IsResetSenvenStar = value; }
    /// <summary>
    /// Null is a possible answer here, while the int variants promise an array. The skill comes as
    /// ESkillType here and as a plain number there, so a caller who changes from one to the other
    /// must convert it.
    /// </summary>
    public FP[]? SkillOutput(NActorHero actorHero, OwnedCardInfo cardInfo, ESkillType skillType) => CardInfoPackage.SkillOutput(actorHero, cardInfo, skillType);
    public int[] SkillOutputInt(NActorHero actorHero, OwnedCardInfo cardInfo, int skillType) => CardInfoPackage.SkillOutputInt(actorHero, cardInfo, skillType);
    /// <summary>
    /// C# picks between this and the NActorHero variant by the declared type of the argument, so a
    /// variable of type Node lands here whatever object it holds.
    /// </summary>
    public int[] SkillOutputInt(Node actor, OwnedCardInfo cardInfo, int skillType) => CardInfoPackage.SkillOutputInt(actor, cardInfo, skillType);
    public List<string> SkillGains(NActorHero actorHero, OwnedCardInfo cardInfo, ESkillType skillType) => CardInfoPackage.SkillGains(actorHero, cardInfo, skillType);
    /// <summary>
    /// There is no return value; both lists go on as the caller's own objects, so entries that the
    /// package adds or removes show up in the caller's lists.
    /// </summary>
    public void SkillOutputArray(NActorHero actorHero, OwnedCardInfo cardInfo, int avatarId, int skillType, List<int> bufferIds, List<FP> values) => CardInfoPackage.SkillOutputArray(actorHero, cardInfo, avatarId, skillType, bufferIds, values);

    public bool wishBoxState { get => WishingWellPackage.wishBoxState; set => WishingWellPackage.wishBoxState = value; }
    public bool ceremonyState { get => CeremonyPackage.ceremonyState; set => CeremonyPackage.ceremonyState = value; }
    public Christmas? ChristmasData { get => CeremonyPackage.ChristmasData; set => CeremonyPackage.ChristmasData = value; }
    public int ChristmasTime { get => CeremonyPackage.ChristmasTime; set => CeremonyPackage.ChristmasTime = value; }
    /// <summary>
    /// Decodes first and stores through the ChristmasData property, so the result goes to
    /// CeremonyPackage; if decoding throws, the setter isn't reached and the earlier data stays.
    /// </summary>
    public void SetChristmasDataForLua(byte[] bytes) => ChristmasData = Wire.Decode<Christmas>(bytes);
}
