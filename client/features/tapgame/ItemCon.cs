namespace Client.Features;

/// <summary>A coin or a diamond in the air.</summary>
[Requires(typeof(ContactArea))]
public sealed class ItemCon : Component
{
    [Authored] public UITapBirdPanel manager { get; set; } = null!;
    [Authored] public Sprite icon { get; set; } = null!;

    /// <summary>0 is always gold, 1 always a diamond, -1 whatever there is to win.</summary>
    [Authored] public int locktype { get; set; } = -1;

    /// <summary>0 for gold, 1 for a diamond.</summary>
    public int type { get; private set; }

    /// <summary>Hangs there if the player can still win what it is.</summary>
    public void Place() => Node.SetActive(Choose());

    protected override void Awake() => Get<ContactArea>()!.Touched += () =>
    {
        if (!manager.isPlaying || manager.isEnd)
            return;

        manager.Collect(diamond: type == 1);
        Node.SetActive(false);
        NManagerSoundEffect.Instance?.PlaySound("returnclose");
    };

    private bool Choose()
    {
        bool gold = manager.canGetGold >= manager.OneGoldCanGet, diamond = manager.canGetRmb >= 1;
        type = locktype >= 0 ? locktype : diamond && (!gold || manager.Chance.Next(2) == 1) ? 1 : 0;
        if (!(type == 1 ? diamond : gold))
            return false;

        if (type == 1)
            manager.canGetRmb--;
        else
            manager.canGetGold -= manager.OneGoldCanGet;
        icon.SpriteName = type == 1 ? "c2ic02" : "c2ic01";
        return true;
    }
}
