using System.Globalization;
using System.Text;
using Google.Protobuf;

namespace Client.Battle;

/// <summary>The signature under a battle's report, by which the server sees that the report belongs to this player's heroes.</summary>
public abstract partial class NBattleFieldState
{
    /// <param name="eBR">The result that is reported.</param>
    /// <param name="sOtherString">What else the mode reports, written one after the other.</param>
    public string CreateMD5(EBattleRes eBR, string sOtherString)
    {
        var key = NGlobal.MGame.PrivateKey.ToString(CultureInfo.InvariantCulture);
        var text = (eBR == EBattleRes.EBR_Win ? "1" : "0") + sOtherString + key;
        return NUtils.MD5([.. OwnedCardBytes(NGlobal.MGame.nowPlayerTeam), .. Encoding.UTF8.GetBytes(text)]);
    }

    /// <summary>The rounds and launches that the battle has taken, as most modes report them.</summary>
    public static string TurnsText() => string.Create(CultureInfo.InvariantCulture, $"{Field.CurrentRound}{Field.SumTurnCount}");

    /// <summary>The heroes of a saved team. Hired ones aren't among the player's, so their records come from the battle.</summary>
    private byte[] OwnedCardBytes(PlayerTeamIndex eIndex)
    {
        var bytes = new List<byte>();
        var ids = (NGlobal.MGame.GetPlayerTeam(eIndex)?.PlayerCardIds ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries);
        for (int i = 0; i < ids.Length; i++)
        {
            var own = int.TryParse(ids[i], CultureInfo.InvariantCulture, out int id) ? NGlobal.MGame.CardInfoPackage.GetOwnedCardInfoById(id) : null;
            if (own?.ActorId != NConstValue.EmptyActorID && (own ?? CurAttackInfoList.ElementAtOrDefault(i)) is { } card)
                bytes.AddRange(card.ToByteArray());
        }

        return [.. bytes];
    }
}
