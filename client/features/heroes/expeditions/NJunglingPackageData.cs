namespace Client.Features;

/// <summary>The team for one expedition.</summary>
public sealed class NJunglingPackageData
{
    public const int Places = 4;

    public int junglingId { get; set; }
    public int playerTeamId { get; set; }
    public bool isOpen { get; set; }

    /// <summary>The heroes in their places; 0 for nobody.</summary>
    public List<int> playerTeamIdList { get; set; } = [.. new int[Places]];

    /// <summary>In seconds of the server's clock; 0 while the team is at home.</summary>
    public int junglingStartTime { get; set; }
    public int junglingEndTime { get; set; }

    /// <summary>A <see cref="JunglingStatus"/>.</summary>
    public int junglingStatus { get; set; }

    public bool IsFull => !playerTeamIdList.Contains(0);

    /// <summary>The team as it is saved: whole, or nobody.</summary>
    public string GetPlayerIds() => !IsFull ? ""
        : NDataTeamPackage.Write(playerTeamIdList.Select(static hero => NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(hero))
            .OfType<OwnedCardInfo>().Select(static card => card.Id));
}
