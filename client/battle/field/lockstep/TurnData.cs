namespace Client.Battle;

/// <summary>What the player of a fair match decides for a turn, before the server has sent it to both ends.</summary>
public sealed class TurnData
{
    private static readonly FP Thousand = 1000;

    /// <summary>The turn's launch may be made now.</summary>
    public bool CompleteReady { get; set; }
    public bool PlaySkill { get; set; }

    /// <summary>The place of the hero in its team.</summary>
    public int ItemIndex { get; set; }

    /// <summary>The launch's direction in thousandths, as the attacking side sees the field.</summary>
    public int DirX { get; private set; }
    public int DirY { get; private set; }

    public void Aim(TSVector2 direction, int hero)
    {
        ItemIndex = hero;
        DirX = (direction.x * Thousand).AsInt();
        DirY = (direction.y * Thousand).AsInt();
    }

    public void Reset()
    {
        CompleteReady = PlaySkill = false;
        ItemIndex = DirX = DirY = 0;
    }
}
