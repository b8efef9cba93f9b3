/*
 * Carries the result of a three-team battle into its panel and shows it. Arrive packs the result
 * into an intent through DataOf and passes it to a script call; OpenPanel reads the LevelEndData
 * back out under the same key and fills heads, rounds, coins and ranks. The outcome is kept in a
 * field until CloseProfit hands it on to the lobby.
 */
namespace Client.Features;

/// <summary>The result of three teams against three: fight by fight, and what has become of the player's place.</summary>
public sealed class UILuaAPVPProfit : NViewBase
{
    /// <summary>
    /// DataOf writes and OpenPanel reads under this key, so both must use the same one.
    /// </summary>
    private const string EndData = "ProfitData";

    private bool _won;

    [Authored] public Node m_ResultWin { get; set; } = null!;
    [Authored] public Node m_ResultLost { get; set; } = null!;
    [Authored] public PlayerHeadIcon ownHead { get; set; } = null!;
    [Authored] public PlayerHeadIcon theirHead { get; set; } = null!;
    [Authored] public Label ownName { get; set; } = null!;
    [Authored] public Label theirName { get; set; } = null!;
    [Authored] public TrioRoundRow[] rounds { get; set; } = [];
    [Authored] public WonCoins coins { get; set; } = null!;

    /// <summary>A battle that was only watched again has no result.</summary>
    public static void Arrive(LevelEndData? end)
    {
        if (end != null)
            NContainerLobby.Instance?.CallScript("OpenAPVPProfit", DataOf(end));
    }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        // Without end data, or with one that has no Trio, the panel keeps its authored look and
        // _won stays as it was.
        if (data?.Value<LevelEndData>(EndData) is not { Trio: { } trio } end)
            return;

        _won = end.result;
        m_ResultWin.SetActive(_won);
        m_ResultLost.SetActive(!_won);
        ShowPlayer(trio.Attacker, ownHead, ownName);
        ShowPlayer(trio.Defender, theirHead, theirName);
        // Goes by the authored rows, so the battle must bring at least as many rounds as there are
        // rows.
        for (int i = 0; i < rounds.Length; i++)
            rounds[i].Show(trio.Rounds[i]);

        coins.Show(end.coins);
        var arena = NGlobal.MGame.APvpPackage;
        // The present rank comes from the package, the earlier one from the end data, so the
        // package must already be up to date when the panel opens.
        Push("_rankNow", arena.CurRank);
        Push("_rankBefore", end.ranking);
        Push("_rankBest", arena.APVPMaxRank);
    }

    public override void KeyBack() => CloseProfit();

    public void CloseProfit() => NContainerLobby.Instance?.ShowNextPanel(online: false, _won);

    private static NIntent DataOf(LevelEndData end)
    {
        // A result without rounds travels with the end data alone, since the other values are
        // drawn from the Trio.
        if (end.Trio is not { } trio)
            return NIntent.With((EndData, end));

        var (arena, attacker, defender) = (NGlobal.MGame.APvpPackage, trio.Attacker, trio.Defender);
        // OfType drops rounds with no winner: true, null, false becomes [true, false]. AttackWins
        // can therefore be shorter than the lists of heroes and beasts, which keep one entry for
        // each round.
        return NIntent.With(
            (EndData, end), ("Result", end.result), ("AttackWins", trio.Rounds.Select(static round => round.AttackerWins).OfType<bool>().ToList()),
            ("AttackName", attacker?.Name ?? ""), ("AttackLevel", attacker?.Level ?? 0), ("AttackAvatar", attacker?.Icon ?? ""), ("AttackQuality", attacker?.Frame ?? ""),
            ("DefenceName", defender?.Name ?? ""), ("DefenceLevel", defender?.Level ?? 0), ("DefenceAvatar", defender?.Icon ?? ""), ("DefenceQuality", defender?.Frame ?? ""),
            ("AttackInfos", trio.Rounds.Select(static round => round.Attackers.Heroes.ToList()).ToList()),
            ("DefenceInfos", trio.Rounds.Select(static round => round.Defenders.Heroes.ToList()).ToList()),
            ("ShenShouAttackInfos", trio.Rounds.Select(static round => round.Attackers.Beast).ToList()),
            ("ShenShouDefenceInfos", trio.Rounds.Select(static round => round.Defenders.Beast).ToList()),
            ("CurrentRank", arena.CurRank), ("HistoryRank", arena.APVPMaxRank), ("LastRank", end.ranking));
    }

    /// <summary>
    /// A missing player gives an empty name, empty pictures and level 0.
    /// </summary>
    private static void ShowPlayer(ReplayPlayer? player, PlayerHeadIcon head, Label name)
    {
        head.SetPlayerHeadIcon(player?.Icon ?? "", player?.Frame ?? "", player?.Level ?? 0);
        name.Text = player?.Name ?? "";
    }
}
