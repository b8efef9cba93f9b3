using Protocol;

namespace Client.BattleView;

/// <summary>The cards of a victory over another server: one is turned at once, the others can be bought.</summary>
public sealed class ScoreGameCards : NTreeLeaf
{
    private int _price;

    [Authored] public ScoreGameCard[] cards { get; set; } = [];
    [Authored] public Label priceLabel { get; set; } = null!;
    [Authored] public Node offer { get; set; } = null!;

    public void Turn(ScoreGameCard card)
    {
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

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not NIntent result)
            return;

        var dealt = result.Value<List<RandomReward>>("rewards") ?? [];
        for (int i = 0; i < cards.Length; i++)
        {
            cards[i].Node.SetActive(i < dealt.Count);
            if (i < dealt.Count)
                cards[i].Deal(this, dealt[i]);
        }

        Offer(result.Value<int>("price"));
    }

    private void Offer(int price)
    {
        _price = price;
        offer.SetActive(price > 0);
        priceLabel.Text = price.AsText();
    }
}
