namespace Client.Net;

/// <summary>What heroes wear, in places numbered from 1.</summary>
public static partial class NRequest
{
    private const int FirstRefusalText = 2108;
    private const int LastRefusal = 4;

    /// <param name="infodelegate">Only called when the hero wears it now.</param>
    public static void RequestEquipItem(int id, int index, InfoDelegate infodelegate) =>
        Send(Rpcs.EquipItem, new() { PlayerActorId = id, Seq = index }, reply =>
        {
            if (reply.Result != 0)
            {
                Log.Error($"RequestEquipItem result = {reply.Result}");
                Views.Say(reply.Result is > 0 and <= LastRefusal ? NManagerLanguage.TextByKeyAndValue(FirstRefusalText + reply.Result - 1) : "");
                return;
            }

            Take(stacks: [reply.OwnedStuffInfo], heroes: [reply.OwnedCardInfo]);
            NForestRoot.Broadcast("_updateEquip");
            NForestRoot.Broadcast("_equitAni", index);
            TellGrowth(reply.OwnedCardInfo);
            infodelegate();
        });

    /// <summary>Puts on all that the player has for the hero.</summary>
    public static void RequestOnePieceEquipItem(int id, Callback callback) => Send(Rpcs.OnePieceEquipItem, new() { PlayerActorId = id }, reply =>
    {
        Take(reply.PlayerInfo, reply.OwnedStuffInfo, [reply.OwnedCardInfo]);
        TellWorn(reply.OwnedCardInfo, reply.Seq);
        callback();
    });

    /// <summary>Asks what that would take.</summary>
    public static void RequestOnePieceEquipItemPre(int playerActorId, Callback<OnePieceEquipItemPreResponse> callback) =>
        Send(Rpcs.OnePieceEquipItemPre, new() { PlayerActorId = playerActorId }, reply => callback(reply));

    /// <summary>Buys what is missing and puts it on. The caller takes over what comes of it.</summary>
    public static void RequestQuickEquipItem(int playerActorId, Callback<QuickEquipItemResponse> callback) =>
        Send(Rpcs.QuickEquipItem, new() { PlayerActorId = playerActorId }, reply => callback(reply));

    /// <summary>Lets the places shine that have something in them now.</summary>
    public static void TellWorn(OwnedCardInfo? hero, IEnumerable<int> places)
    {
        NForestRoot.Broadcast("_updateEquip");
        TellGrowth(hero);
        foreach (int place in places)
            NForestRoot.Broadcast("_equitAni", place);
    }
}
