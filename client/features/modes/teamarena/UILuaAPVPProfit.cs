namespace Client.Features;

/// <summary>The result of three teams against three: fight by fight, and what has become of the player's place.</summary>
public sealed class UILuaAPVPProfit : NViewBase
{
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
        if (data?.Value<LevelEndData>(EndData) is not { Trio: { } trio } end)
            return;

        _won = end.result;
        m_ResultWin.SetActive(_won);
        m_ResultLost.SetActive(!_won);
        ShowPlayer(trio.Attacker, ownHead, ownName);
        ShowPlayer(trio.Defender, theirHead, theirName);
        for (int i = 0; i < rounds.Length; i++)
            rounds[i].Show(trio.Rounds[i]);

        coins.Show(end.coins);
        var arena = NGlobal.MGame.APvpPackage;
        Push("_rankNow", arena.CurRank);
        Push("_rankBefore", end.ranking);
        Push("_rankBest", arena.APVPMaxRank);
    }

    public override void KeyBack() => CloseProfit();

    public void CloseProfit() => NContainerLobby.Instance?.ShowNextPanel(online: false, _won);

    private static NIntent DataOf(LevelEndData end)
    {
        var data = NIntent.With((EndData, end));
        if (end.Trio is not { } trio)
            return data;

        var arena = NGlobal.MGame.APvpPackage;
        Tell("Attack", trio.Attacker, trio.Rounds.Select(static round => round.Attackers));
        Tell("Defence", trio.Defender, trio.Rounds.Select(static round => round.Defenders));
        data.Push("Result", end.result);
        data.Push("AttackWins", trio.Rounds.Select(static round => round.AttackerWins).OfType<bool>().ToList());
        data.Push("CurrentRank", arena.CurRank);
        data.Push("HistoryRank", arena.APVPMaxRank);
        data.Push("LastRank", end.ranking);
        return data;

        void Tell(string role, ReplayPlayer? player, IEnumerable<TrioSide> teams)
        {
            data.Push($"{role}Name", player?.Name ?? "");
            data.Push($"{role}Level", player?.Level ?? 0);
            data.Push($"{role}Avatar", player?.Icon ?? "");
            data.Push($"{role}Quality", player?.Frame ?? "");
            data.Push($"{role}Infos", teams.Select(static team => team.Heroes.ToList()).ToList());
            data.Push($"ShenShou{role}Infos", teams.Select(static team => team.Beast).ToList());
        }
    }

    private static void ShowPlayer(ReplayPlayer? player, PlayerHeadIcon head, Label name)
    {
        head.SetPlayerHeadIcon(player?.Icon ?? "", player?.Frame ?? "", player?.Level ?? 0);
        name.Text = player?.Name ?? "";
    }
}
