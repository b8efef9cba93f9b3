namespace Client.Ui;

/// <summary>
/// The way that the player took: one record for each panel that ran, which is also the bag that the panel was opened
/// with. At the bottom lies one for the scene itself, and in some scenes one for its home page; they have no panels.
/// </summary>
public partial class NViewContainerBase
{
    private protected const string RootView = "PInit";
    public const string HomeView = "PHomePage";

    /// <summary>On the record of a panel that was jumped to from elsewhere. The lobby's menu doesn't stand over it.</summary>
    public const string DirectKey = "PDirect";

    /// <summary>On the older and on the newer record of a panel that ran twice.</summary>
    internal const string DoubleKey = "PDoubleOpen";
    private const string DoubleNewKey = "PDoubleOpenNew";

    private const string NameKey = "PName";
    private const string ModeKey = "PMode";

    /// <summary>The record to run next when the player goes back from this one.</summary>
    private const string NextKey = "NPName";

    private const string FilmView = "UIShowFilm";
    private const string NoRecords = "there are no records";

    private readonly List<NIntent> _runViewDataList = [];

    protected int RunCount => _runViewDataList.Count;

    /// <summary>The panels on the player's way, from the one on top down.</summary>
    public IEnumerable<string> Way => _runViewDataList.AsEnumerable().Reverse().Select(NameOf).OfType<string>();

    /// <summary>Whether going back opens another panel than the one below.</summary>
    protected bool LeadsElsewhere => TryCurrentViewDataKey(NextKey);

    /// <summary>Adds a record to the end of the chain that opens one after the other as the player goes back.</summary>
    public static NIntent AddNextViewData(NIntent rootViewData, NIntent nextData)
    {
        var last = rootViewData;
        while (last.Value<NIntent>(NextKey) is { } next)
            last = next;
        last.Push(NextKey, nextData);
        return rootViewData;
    }

    public void AddCurrentViewData(EViewRunMode runMode, string newName, NIntent? data)
    {
        if (newName == FilmView)
            return;

        data ??= new();
        if (!data.HaveKey(NameKey))
            data.Push(NameKey, newName);
        if (!data.HaveKey(ModeKey))
            data.Push(ModeKey, runMode);
        if (_runViewDataList.Find(r => NameOf(r) == newName) is { } older)
        {
            older.Push(DoubleKey, "");
            data.Push(DoubleNewKey, "");
        }

        _runViewDataList.Add(data);
    }

    /// <summary>Takes off the top record, unless it is one without a panel.</summary>
    public void RemoveCurrentViewData()
    {
        if (_runViewDataList.Count == 0)
            Log.Info("RemoveCurrentViewData error!");
        else if (TopViewName() is not (RootView or HomeView))
            _runViewDataList.RemoveAt(_runViewDataList.Count - 1);
    }

    public NIntent? CurrentViewData() => _runViewDataList.LastOrDefault();

    public T? CurrentViewData<T>(string key)
    {
        if (CurrentViewData() is { } data)
            return data.Value<T>(key);

        Log.Info($"CurrentViewData {key} error!");
        return default;
    }

    public string? TopViewName() => NameOf(CurrentViewData());

    public bool TryCurrentViewDataKey(string key)
    {
        if (CurrentViewData() is { } data)
            return data.HaveKey(key);

        Log.Info($"TryCurrentViewDataKey (key:{key}) error {NoRecords}!");
        return false;
    }

    public void RemoveCurrentViewDataKey(string key)
    {
        if (CurrentViewData() is { } data)
            data.Remove(key);
        else
            Log.Info($"RemoveCurrentViewDataKey (key:{key}) error {NoRecords}!");
    }

    /// <summary>Whether a panel is anywhere on the player's way.</summary>
    public virtual bool IsRunView(string viewName) => _runViewDataList.Exists(r => NameOf(r) == viewName);

    /// <summary>Whether a panel of some kind is there. It may be asked in every frame.</summary>
    protected bool AnyRunView(Func<string, bool> isOfKind)
    {
        foreach (var record in _runViewDataList)
        {
            if (NameOf(record) is { } name && isOfKind(name))
                return true;
        }

        return false;
    }

    /// <param name="above">How many panels lie over the one that is asked about.</param>
    public bool OldViewHaveDirect(int above = 0) =>
        _runViewDataList.ElementAtOrDefault(RunCount - 1 - above) is { } record && (record.HaveKey(DirectKey) || record.HaveKey(DoubleNewKey));

    /// <summary>Marks the point that going home leads to.</summary>
    public virtual void SetHomePagePoint() => AddCurrentViewData(EViewRunMode.EPRM_HomPage, HomeView, null);

    /// <summary>The records of the player's way, from the first one up.</summary>
    protected NIntent[] Records => [.. _runViewDataList];

    /// <summary>Lets a panel lead back through the pages by which it was reached in an earlier scene.</summary>
    protected static NIntent? LeadBack(string panel, NIntent? data, NIntent[] way)
    {
        int place = Array.FindLastIndex(way, r => NameOf(r) == panel);
        if (place < 0)
            return data;

        data ??= new();
        if (way[place].Value<NIntent>(NextKey) is { } next)
            AddNextViewData(data, next);
        return LeadThrough(way[..place], data);
    }

    /// <summary>Lets a panel lead back through pages that are closed, the last one first.</summary>
    protected static NIntent LeadThrough(IEnumerable<NIntent> pages, NIntent data)
    {
        // What lay over another panel would have nothing below it.
        foreach (var page in pages.Reverse().Where(TakesPlace))
            AddNextViewData(data, page);
        return data;
    }

    /// <summary>
    /// A page that takes the place of a small panel leaves open what that lay over, which would show around it. That is hidden until
    /// the player comes back.
    /// </summary>
    protected void HideBelowPage()
    {
        int home = _runViewDataList.FindIndex(static r => NameOf(r) == HomeView), page = _runViewDataList.FindLastIndex(TakesPlace);
        for (int i = home + 1; i < RunCount; i++)
            ViewByNameSyn(NameOf(_runViewDataList[i]) ?? "")?.Alpha = i < page ? 0 : 1;
    }

    /// <summary>Whether a panel was opened in place of another, rather than over it.</summary>
    private static bool TakesPlace(NIntent record) => record.Value<EViewRunMode>(ModeKey) is EViewRunMode.EPRM_Replace or EViewRunMode.EPRM_Tap;

    private static string? NameOf(NIntent? record) => record?.Value<string>(NameKey);
}
