namespace Client.Features;

/// <summary>The tabs that the player sees, and which of them is open.</summary>
public sealed partial class NDataLottoPackage
{
    private readonly List<LottoType> m_lottoArray = [];

    /// <summary>The tab that is shown, or that the panel will open with.</summary>
    public LottoType LottoType { get; set; }

    public int LottoTypeCount => m_lottoArray.Count;

    public LottoType GetLottoType() => LottoType;

    public void SetLottoIndex(int index) => LottoType = GetLottoTypeByIndex(index);

    /// <summary>Looks again which tabs are open to the player.</summary>
    public void CheckLottoCount()
    {
        m_lottoArray.Clear();
        m_lottoArray.AddRange([LottoType.LottoGold, LottoType.LottoRMB]);
        if (NGlobal.FunctionList.IsOpen(EFunctionType.WeaponLotto))
            m_lottoArray.Add(LottoType.LottoHolyWeapon);
        if (NGlobal.FunctionList.IsOpen(EFunctionType.Treasure))
            m_lottoArray.Add(LottoType.LottoTreasure);
        if (IsUnlockVipLotto())
            m_lottoArray.Add(LottoType.LottoVIP);
    }

    public LottoType GetLottoTypeByIndex(int index) => index < m_lottoArray.Count ? m_lottoArray[index] : LottoType.LottoGold;

    public int GetIndexByLottoType(LottoType type) => m_lottoArray.IndexOf(type);

    public bool IsExistLottoType(LottoType type) => m_lottoArray.Contains(type);

    public bool CanGotoLeft() => GetIndexByLottoType(LottoType) > 0;

    public bool CanGotoRight() => GetIndexByLottoType(LottoType) is >= 0 and var index && index < m_lottoArray.Count - 1;

    public bool IsUnlockVipLotto() => Game.VipFunction(EVipType.Lotto)?.UnLock ?? false;
}
