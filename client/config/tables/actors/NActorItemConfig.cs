namespace Client.Config;

/// <summary>What a hero of a quality can wear.</summary>
[Keys("ID", "ID")]
public sealed partial class NActorItemConfig : NDataElement
{
    private const int Places = 6;

    [Column("ACTOR_ID")] public int ActorID { get; init; }
    [Column("QUALITY")] public int Quality { get; init; }
    [Column("ITEMS_ID", Pieces = Pieces.Strict, Required = true)] public int[] ItemIDs { get; init; } = [];

    /// <summary>The stars that the quality before this one needs to rise.</summary>
    [Column("PROMOTE_STAR")] public int PromoteStar { get; init; }

    public override void LoadData(NCSVElement element)
    {
        if (ItemIDs.Length != Places)
            Log.Error($"NActorItemConfig CheckData Error! ID = {ID} ActorId = {ActorID} Quality = {Quality} ItemIDs = {ItemIDs.Length}");
    }
}
