using System.Globalization;

namespace Client.Features;

/// <summary>The player's place in the chat.</summary>
public sealed partial class NDataManagerChatPackage : NDataPackage
{
    public string ChatAddress { get; set; } = "";
    public int ChatPort { get; set; } = 9901;

    /// <summary>When the player was last seen there.</summary>
    public long lastLogoutTime { get; set; }

    /// <summary>The beast that others see beside the player's heroes.</summary>
    public CompetitorShenShou maxCompetitionShenShouInfo { get; set; } = new();

    /// <summary>The name that the chat knows the player by.</summary>
    public string GetUserId() => string.Create(CultureInfo.InvariantCulture, $"{NGlobal.MGame.ZoneID}_{NGlobal.MGame.UserID}");

    /// <summary>Joins the chat again, since the server forgets who was away.</summary>
    public void RecoverConnection() => NRequest.StartLoginChatRequest(GetUserId(), () => { });
}
