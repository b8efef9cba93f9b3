namespace Client.Features;

/// <summary>Free draws: each tab has its own clock, and gold a number for each day.</summary>
public sealed partial class NDataLottoPackage
{
    private readonly FreeDraw _gold = new();
    private readonly FreeDraw _rmb = new();
    private readonly FreeDraw _weapon = new();
    private readonly FreeDraw _treasure = new();

    /// <summary>Free gold draws made today.</summary>
    public int LottoGoldFreeCount { get; set; }

    public NSyncTimer SyncGoldTimer => _gold.Timer;
    public NSyncTimer SyncRmbTimer => _rmb.Timer;

    /// <summary>Seconds to the next free gold draw when the server said so; -9 for none today.</summary>
    public int SyncGoldTimestamp
    {
        get => _gold.Seconds;
        set => _gold.Seconds = value;
    }

    public int SyncRmbTimestamp
    {
        get => _rmb.Seconds;
        set => _rmb.Seconds = value;
    }

    public int SyncWeaponTimestamp
    {
        get => _weapon.Seconds;
        set => _weapon.Seconds = value;
    }

    public int SyncTreasureTimestamp
    {
        get => _treasure.Seconds;
        set => _treasure.Seconds = value;
    }

    public int GetGoldRemainTime() => SyncGoldTimer.FullGoldTime(SyncGoldTimestamp);

    public int GetRmbRemainTime() => _rmb.Left;

    public int GetWeaponRemainTime() => _weapon.Left;

    public int GetTreasureRemainTime() => _treasure.Left;

    /// <summary>The seconds to a tab's next free draw.</summary>
    public int RemainTime(LottoType type) => type switch
    {
        LottoType.LottoGold => GetGoldRemainTime(),
        LottoType.LottoRMB => GetRmbRemainTime(),
        LottoType.LottoHolyWeapon => GetWeaponRemainTime(),
        LottoType.LottoTreasure => GetTreasureRemainTime(),
        _ => int.MaxValue,
    };

    public bool IsGoldFree() => GetGoldRemainTime() < 1;

    public bool IsRmbFree() => GetRmbRemainTime() < 1;

    public bool IsWeaponFree() => GetWeaponRemainTime() < 1;

    public bool IsTreasureFree() => GetTreasureRemainTime() < 1;

    /// <summary>Free gold draws left today.</summary>
    public int GetGoldFreeCount() => (GetLottoAwardsByType(LottoType.LottoGold)?.MaxFreeCount ?? 0) - LottoGoldFreeCount;

    public bool IsExistGoldFree() => GetGoldFreeCount() > 0;

    public bool IsFreeByType(LottoType type) => RemainTime(type) < 1 && (type != LottoType.LottoGold || IsExistGoldFree());

    /// <summary>Whether the lobby should point at the wheels.</summary>
    public bool IsExistsFree() => IsFreeByType(LottoType.LottoRMB) || IsFreeByType(LottoType.LottoGold)
        || NGlobal.FunctionList.IsOpen(EFunctionType.WeaponLotto) && IsFreeByType(LottoType.LottoHolyWeapon)
        || NGlobal.FunctionList.IsOpen(EFunctionType.Treasure_Lotto) && IsFreeByType(LottoType.LottoTreasure);
}
