using System.Text;

namespace Client.Lua;

/// <summary>
/// Hosts the game's scripts: holds their texts, runs them and passes the frames on to them. A program without scripts has no
/// host, and whoever would call one goes on without an answer.
/// </summary>
public partial class LuaScriptMgr : Component
{
    private const string LuaFiles = "Lua/LuaFiles.bytes";
    private const string LuaFloder = "Lua/";
    private const string LuaAssetExtInBundle = ".bytes";
    private const int LoadsAtOnce = 400;

    private readonly Dictionary<string, byte[]> m_CachedLuaScripts = [];
    private CustomLuaLoader _loader = null!;
    private LuaVm? m_LuaState;
    private LuaFunction? updateFunc;
    private LuaFunction? lateUpdateFunc;
    private LuaFunction? fixedUpdateFunc;

    public static LuaScriptMgr? Instance { get; protected set; }

    /// <summary>From the first start of the scripts on.</summary>
    public static bool IsStarted { get; protected set; }

    private LuaVm Vm => m_LuaState ?? throw new InvalidOperationException("The scripts' host has ended.");

    /// <summary>Reads every script that the list names, so that none has to wait for another later.</summary>
    public async Task Preload()
    {
        Log.Info("Lua Preload Start!!!");
        var list = await NLoadResource.Read(LuaFiles, static text => text);
        foreach (var addresses in ReadLines(list).Chunk(LoadsAtOnce))
        {
            var scripts = await Task.WhenAll(addresses.Select(address => Task.Run(() => ReadScript(address))));
            foreach (var (address, script) in addresses.Zip(scripts))
            {
                if (script != null)
                    m_CachedLuaScripts[address] = script;
            }
        }

        Log.Info("Lua Preload Success!!!");
    }

    public bool GetScriptContent(string fileName, out byte[] buffer) =>
        m_CachedLuaScripts.TryGetValue(LuaFloder + fileName + LuaAssetExtInBundle, out buffer!);

    /// <summary>Forgets the scripts' texts; what runs goes on.</summary>
    public void ClearLuaVM() => m_CachedLuaScripts.Clear();

    public virtual void StartLuaVM()
    {
        Log.Info("启动 Lua 虚拟机");
        IsStarted = true;
    }

    /// <summary>Runs the main script. It may run again, in the same machine.</summary>
    /// <exception cref="LuaException"/>
    public virtual void StartMain()
    {
        DoFile(NConstValue.LuaMainPath);
        updateFunc = Vm.Function("Update");
        lateUpdateFunc = Vm.Function("LateUpdate");
        fixedUpdateFunc = Vm.Function("FixedUpdate");
        CallLuaFunction("Main");
    }

    /// <summary>Lets the scripts make way for newer ones, before the main script runs again.</summary>
    public void ReLoadResource() => CallLuaFunction("ReLoadResource");

    /// <summary>Runs a script by its dotted name.</summary>
    public virtual void DoFile(string fileName) => DoFile<object>(fileName);

    /// <summary>Runs a script and returns its first result.</summary>
    public T? DoFile<T>(string fileName) => Vm.Run<T>(_loader.ReadFile(fileName), "@" + fileName);

    public void DoString(string chunk, string chunkName = "") => DoString<object>(chunk, chunkName);

    public T? DoString<T>(string chunk, string chunkName = "") =>
        Vm.Run<T>(Encoding.UTF8.GetBytes(chunk), chunkName.Length > 0 ? chunkName : "=text");

    public void LuaGC() => Vm.Clean();

    protected override void Awake()
    {
        _loader = new(GetScriptContent);
        var vm = new LuaVm();
        MessageModule.Push(vm);
        vm.AddModule("pb");
        vm.AddOwnModule("struct");
        vm.AddModule("lpeg", "liblua5.1-lpeg.so.2", "luaopen_lpeg");
        vm.AddModule("cjson", "liblua5.1-cjson.so.0", "luaopen_cjson");
        vm.AddModule("cjson.safe", "liblua5.1-cjson.so.0", "luaopen_cjson_safe");
        vm.Confine((_, _) =>
        {
            var name = vm.TextAt(1)!;
            vm.Load(_loader.ReadFile(name), "@" + name);
            return 1;
        });
        LuaBinder.Bind(vm);
        m_LuaState = vm;
        Instance = this;
    }

    protected override void Update() => updateFunc?.Run(Time.Delta, Time.UnscaledDelta);

    protected override void LateUpdate()
    {
        lateUpdateFunc?.Run();
        m_LuaState?.Tidy();
    }

    protected override void FixedUpdate() => fixedUpdateFunc?.Run(Time.FixedDelta);

    protected override void OnDestroy()
    {
        updateFunc = lateUpdateFunc = fixedUpdateFunc = null;
        m_LuaState?.Dispose();
        m_LuaState = null;
        if (Instance == this)
            Instance = null;
    }

    private static IEnumerable<string> ReadLines(string text)
    {
        using var reader = new StringReader(text);
        while (reader.ReadLine() is { } line)
            yield return line;
    }

    private static byte[]? ReadScript(string address)
    {
        var script = Files.Read(address);
        if (script is null)
            Log.Error($"[{address}] load error!!!");
        return script;
    }
}
