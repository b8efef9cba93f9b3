namespace Client.Config;

public sealed class NFunctionInfoList : NData<NFunctionInfo>
{
    private Dictionary<int, NFunctionInfo> _functions = [];

    private static int PlayerLevel => NGlobal.MGame.playerInfo.Level;

    public override void Load(string text)
    {
        base.Load(text);
        _functions = ElementList.ToDictionary(row => row.FunctionId);
    }

    public NFunctionInfo? FunctionInfoById(int functionId) => _functions.GetValueOrDefault(functionId);

    /// <summary>The player level that opens a feature; 0 for what has no row, or is open already although the player isn't as far.</summary>
    public int FunctionLevelById(int functionId) => IsOpenEarly(functionId) ? 0 : FunctionInfoById(functionId)?.RankLimit ?? 0;

    /// <summary>A text that tells why a feature is closed. It may name the level that opens it, as "{0}".</summary>
    public string WhyClosed(EFunctionType function, int text) => NManagerLanguage.TextByKeyAndValue(text, FunctionLevelById((int)function));

    public int GetOpenLevelByFunctionType(int functionType) => FunctionLevelById(functionType);

    /// <summary>Whether the player may use a feature.</summary>
    public bool IsOpen(EFunctionType function) => IsOpenByFunctionType((int)function);

    /// <summary>The same by its number.</summary>
    public bool IsOpenByFunctionType(int functionType) => NGlobal.MGame.IsSignedIn
        && (FunctionInfoById(functionType) is not { } row
            || (PlayerLevel >= FunctionLevelById(functionType) && (row.LevelLimit == 0 || NGlobal.MGame.LevelIsComplete(row.LevelLimit))));

    /// <summary>Whether the player may see that there is such a feature.</summary>
    public bool IsDisplayByFunctionType(int functionType) =>
        NGlobal.MGame.IsSignedIn && (PlayerLevel >= (FunctionInfoById(functionType)?.LevelVisible ?? 0) || IsOpenEarly(functionType));

    /// <summary>What opens on reaching a player level.</summary>
    public List<int> OpenIdsByRank(int rank) =>
        [.. from row in ElementList where row.RankLimit == rank && !IsOpenEarly(row.FunctionId) && CanBeUsed(row.FunctionId) select row.FunctionId];

    /// <summary>What opens on winning a level of the campaign.</summary>
    public List<int> OpenIdsByLevel(int level) => NGlobal.MGame.IsSignedIn
        ? [.. from row in ElementList where row.LevelLimit == level && row.RankLimit <= PlayerLevel select row.FunctionId]
        : [];

    /// <summary>Accounts of that shop have no friends to invite.</summary>
    private static bool CanBeUsed(int functionId) => functionId != (int)EFunctionType.Invite || !NManagerPlatform.Instance.IsAmazon();

    private static bool IsOpenEarly(int functionId) => NGlobal.MGame.OpenEarly.Contains(functionId);
}
