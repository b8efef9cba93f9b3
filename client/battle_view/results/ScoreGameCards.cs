using System.Collections;
using Protocol;

namespace Client.BattleView;

/// <summary>The cards of a victory over another server: the player turns one, and can buy the others.</summary>
public sealed class ScoreGameCards : NTreeLeaf
{
    /// <summary>Seconds in which it is seen that the next card costs something.</summary>
    private const float Look = 1;

    private int _price;

    /// <summary>What is on the card that the player turns first, whichever it is.</summary>
    private IReadOnlyList<CommonReward>? _won;

    [Authored] public ScoreGameCard[] cards { get; set; } = [];
    [Authored] public Node invitation { get; set; } = null!;
    [Authored] public Label priceLabel { get; set; } = null!;
    [Authored] public Node offer { get; set; } = null!;

    public void Turn(ScoreGameCard card)
    {
        if (_won != null)
        {
            TurnFirst(card);
            return;
        }

        if (_price == 0 || card.IsOpen)
            return;

        if (NGlobal.MGame.playerInfo.Rmb < _price)
        {
            NContainerLobby.Instance?.TipTopUp();
            return;
        }

        NRequest.RequestFlop(reply =>
        {
            card.Open(reply.CommonReward);
            NRequest.Take(reply.CommonRewardRes);
            Offer(reply.NextPrice);
        });
    }

    protected override void OnStart() => Node.GetAbove<NForestTree>()?.AddListener("_closeProfit", TurnForPlayer);

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not NIntent result)
            return;

        var dealt = result.Value<List<RandomReward>>("rewards") ?? [];
        for (int i = 0; i < cards.Length; i++)
        {
            cards[i].Node.SetActive(i < dealt.Count);
            cards[i].Deal(this);
        }

        _won = dealt.FindLast(static card => card.IsGet == 1)?.CommonReward;
        Offer(result.Value<int>("price"));
    }

    private void TurnForPlayer(string eventKey, object? data)
    {
        if (_won is null)
            return;

        TurnFirst(cards[Math.Clamp(NGlobal.MGame.AutoFlopIndex, 1, cards.Length) - 1]);
        NGlobal.MGame.IsAutoFlop = true;
    }

    private void TurnFirst(ScoreGameCard card)
    {
        card.Open(_won!);
        _won = null;
        Offer(_price);
        if (_price > 0)
            StartRoutine(ShowOffer());
    }

    /// <summary>Whoever taps one card after the other would pay for the second before knowing that it costs anything.</summary>
    private IEnumerator ShowOffer()
    {
        using (new TouchLock())
            yield return Look;
    }

    private void Offer(int price)
    {
        _price = price;
        invitation.SetActive(_won != null);
        offer.SetActive(_won is null && price > 0);
        priceLabel.Text = price.AsText();
    }
}
