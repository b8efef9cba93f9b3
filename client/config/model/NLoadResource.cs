using System.Reflection;

namespace Client.Config;

/// <summary>Loads all tables into the slots of the root object.</summary>
public static class NLoadResource
{
    private const int BatchStart = 10;
    private const int BatchShare = 70;
    private const int ReportEvery = 5;

    private static readonly PropertyInfo[] Slots = Array.FindAll(
        typeof(NGlobal).GetProperties(BindingFlags.Static | BindingFlags.Public), static slot => slot.IsDefined(typeof(TableAttribute)));

    private static Task<NData>[]? _begun;

    public static ITextSource Source { get; set; } = new FileTexts();

    /// <summary>Reads the tables while the program still has other things to do; the next load takes them.</summary>
    public static void Begin() => _begun = ReadBatch();

    /// <summary>Drops what was read ahead, because the files have changed.</summary>
    public static void Forget() => _begun = null;

    /// <summary>
    /// Loads everything anew and tells the progress up to 100. If a file is faulty, or one is missing that the game can't do
    /// without, the task fails with a message that names it, and the game must load again before it goes on.
    /// </summary>
    public static async Task LoadAsync(Action<int> progress)
    {
        var loads = Interlocked.Exchange(ref _begun, null) ?? ReadBatch();
        var scripts = LuaScriptMgr.Instance?.Preload() ?? Task.CompletedTask;
        var texts = Task.WhenAll(NGlobal.MLanguage.Init(), NManagerLanguage.LoadFilterKey(), NGlobal.MLanguage.LoadRandomName(), NGlobal.MGame.LoadVersion());
        var config = Read(NConstValue.SysConfig, text => new NSysConfig(text));

        NGlobal.SysConfig = await config;
        progress(BatchStart);
        for (var done = 1; done <= loads.Length; done++)
        {
            await loads[done - 1];
            if (done % ReportEvery == 0)
                progress(BatchStart + done * BatchShare / loads.Length);
        }

        for (var i = 0; i < loads.Length; i++)
            Slots[i].SetValue(null, loads[i].Result);

        progress(BatchStart + BatchShare);
        // On this thread each file would wait for a frame of its own.
        await Task.Run(LoadDependent);
        progress(90);
        await scripts;
        await texts;
        progress(100);
    }

    /// <summary>Reads one table. Without its file it is empty, and the game goes on.</summary>
    public static async Task<TList> ReadBytes<TList>(string path) where TList : NData, new()
    {
        try
        {
            return await ReadBytes(new TList(), path);
        }
        catch (InvalidDataException e) when (e.InnerException is FileNotFoundException or DirectoryNotFoundException)
        {
            Log.Error($"Load CSV Error Path : {path}");
            return new();
        }
    }

    /// <summary>Loads a file and makes something of its text; a fault names the file.</summary>
    public static async Task<T> Read<T>(string path, Func<string, T> make)
    {
        try
        {
            return make(TableText.BytesFormat(path, await Source.Load(path)));
        }
        catch (Exception e)
        {
            throw new InvalidDataException($"{path}: {e.Message}", e);
        }
    }

    private static Task<NData>[] ReadBatch() =>
        Array.ConvertAll(Slots, static slot => Task.Run(() => ReadBytes((NData)Activator.CreateInstance(slot.PropertyType)!, slot.GetCustomAttribute<TableAttribute>()!.Path)));

    /// <summary>Tables that others must be there for.</summary>
    private static async Task LoadDependent()
    {
        NGlobal.HeroInfoList = await ReadBytes(new NHeroInfoList(), NConstValue.HeroInfo);
        NGlobal.SysVipFunctionData = await NSysVipFunctionDataLoadHelper.LoadCSV();
        NGlobal.SysRuneAttrList = await ReadBytes(new NSysRuneAttrList(), NConstValue.SysRuneAttr);
        NGlobal.SysRuneOpenSlotList = await ReadBytes(new NSysRuneOpenSlotList(), NConstValue.SysRuneOpenSlot);
        NGlobal.SysRuneTargetList = await ReadBytes(new NSysRuneTargetList(), NConstValue.SysRuneTarget);
        NGlobal.SysWishingWellList = await NSysWishingWellCSVListLoadHelper.LoadCSV();
        NGlobal.MapInfoList.AddElement((await ReadBytes<NMapInfoList>(NConstValue.GuildMapInfo)).ElementList);
        NGlobal.MapInfoList.AddElement((await ReadBytes<NMapInfoList>(NConstValue.AncientMapInfo)).ElementList);
        NGlobal.MapInfoList.CacheLastMpaInfo();
        NGlobal.SysAncientLevel = await ReadBytes<NSysAncientLevelList>(NConstValue.AncientLevel);
    }

    private static Task<TList> ReadBytes<TList>(TList table, string path) where TList : NData => Read(path, text =>
    {
        table.Load(text);
        return table;
    });
}
