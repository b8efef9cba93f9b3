/*
 * Declares typed descriptors for item, equipment, team and skill calls as static readonly fields
 * of the partial class Rpcs. Each field fixes one request type and one response type and is
 * constructed with Connection.Lobby, so picking a field settles both payload types and the
 * connection at once. The initializers read no other field, so the order of the declarations
 * carries no meaning.
 */
namespace Protocol;

public static partial class Rpcs
{
    public static readonly Rpc<StuffInfoListRequest, StuffInfoListResponse> StuffInfoList = new(Connection.Lobby);
    public static readonly Rpc<UpdatePlayerTeamRequest, UpdatePlayerTeamResponse> UpdatePlayerTeam = new(Connection.Lobby);
    public static readonly Rpc<ComposeItemRequest, ComposeItemResponse> ComposeItem = new(Connection.Lobby);
    public static readonly Rpc<PlayerTeamRequest, PlayerTeamResponse> PlayerTeam = new(Connection.Lobby);
    public static readonly Rpc<CallCardRequest, CallCardResponse> CallCard = new(Connection.Lobby);
    public static readonly Rpc<QualityUpRequest, QualityUpResponse> QualityUp = new(Connection.Lobby);
    /// <summary>
    /// Takes QualityUpRequest, the same request type as QualityUp, but answers with StarUpResponse.
    /// The request object alone therefore doesn't tell the two operations apart; the chosen
    /// descriptor does. A change to QualityUpRequest affects both calls.
    /// </summary>
    public static readonly Rpc<QualityUpRequest, StarUpResponse> StarUp = new(Connection.Lobby);
    public static readonly Rpc<SkillUpRequest, SkillUpResponse> SkillUp = new(Connection.Lobby);
    public static readonly Rpc<BuySkillPointRequest, BuySkillPointResponse> BuySkillPoint = new(Connection.Lobby);
    public static readonly Rpc<UseConsumeItemRequest, UseConsumeItemResponse> UseConsumeItem = new(Connection.Lobby);
    public static readonly Rpc<SellPlayerItemRequest, SellPlayerItemResponse> SellPlayerItem = new(Connection.Lobby);
    public static readonly Rpc<ComposeChipItemRequest, ComposeChipItemResponse> ComposeChipItem = new(Connection.Lobby);
    public static readonly Rpc<QuickBuyItemRequest, QuickBuyItemResponse> QuickBuyItem = new(Connection.Lobby);
    public static readonly Rpc<EquipItemRequest, EquipItemResponse> EquipItem = new(Connection.Lobby);
    public static readonly Rpc<OnePieceEquipItemRequest, OnePieceEquipItemResponse> OnePieceEquipItem = new(Connection.Lobby);
    public static readonly Rpc<OnePieceEquipItemPreRequest, OnePieceEquipItemPreResponse> OnePieceEquipItemPre = new(Connection.Lobby);
    public static readonly Rpc<QuickEquipItemRequest, QuickEquipItemResponse> QuickEquipItem = new(Connection.Lobby);
    public static readonly Rpc<SellGoldItemRequest, SellGoldItemResponse> SellGoldItem = new(Connection.Lobby);

    /// <summary>
    /// The response type is QuickSkillUpPointResponse, so it can't be derived from the field name
    /// by adding Response, as it can for the other descriptors here.
    /// </summary>
    public static readonly Rpc<QuickSkillPointRequest, QuickSkillUpPointResponse> QuickSkillPoint = new(Connection.Lobby);
}
