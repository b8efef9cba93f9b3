namespace Client.Assets;

public static partial class AssetManager
{
    private const string PoolName = "AssetObjectPool";

    private static readonly Dictionary<string, Node> gameObjectTree = [];
    private static readonly Dictionary<string, Node> singletonGameObjects = [];
    private static Node? _pools;

    /// <summary>Holds what was given back to the pools. It ends with its scene, and they with it.</summary>
    private static Node poolObject
    {
        get
        {
            if (_pools.Alive())
                return _pools!;

            gameObjectTree.Clear();
            return _pools = new Node(PoolName);
        }
    }

    /// <summary>A new instance of a template that is loaded already.</summary>
    /// <exception cref="InvalidOperationException">It isn't.</exception>
    public static Node? Create(string key) => EnsureLoaded(key) ? Make(loadedOps[key].Result) : throw TooEarly(nameof(Create));

    public static async Task<Node?> CreateAsync(string key) => Make(await LoadAsync(key).Task);

    public static void Release(Node? obj)
    {
        if (obj.Alive())
            obj!.Destroy();
    }

    /// <summary>An instance that was given back, the oldest first, or else a new one. Who takes an old one must activate it.</summary>
    /// <exception cref="InvalidOperationException"/>
    public static Node CreatePool(string key) => TakeFree(key) ?? Name(key, Create(key));

    public static async Task<Node> CreatePoolAsync(string key) =>
        key.Length == 0 ? throw new ArgumentException("AssetKey is not assigned.") : TakeFree(key) ?? Name(key, await CreateAsync(key));

    /// <exception cref="InvalidOperationException">Its pool is gone, or there never was one.</exception>
    public static void ReleasePool(Node? obj)
    {
        if (!obj.Alive())
            return;

        string pool = obj!.Name.Split(':')[0];
        if (!gameObjectTree.TryGetValue(pool, out var free) || !free.Alive())
            throw new InvalidOperationException($"'{pool}' pool not existed.");

        obj.SetActive(false);
        obj.SetParent(free, keepWorld: false);
    }

    /// <summary>The only instance of a template, made when it is first wanted in a scene.</summary>
    /// <exception cref="InvalidOperationException"/>
    public static Node? CreateSingleton(string key) => EnsureLoaded(key) ? Single(key, loadedOps[key].Result) : throw TooEarly(nameof(CreateSingleton));

    public static async Task<Node?> CreateSingletonAsync(string key) => Single(key, await LoadAsync(key).Task);

    private static Node? Make(object? asset) => (asset as NodeTemplate)?.Create();

    private static Node? Single(string key, object? asset)
    {
        if (singletonGameObjects.TryGetValue(key, out var known) && known.Alive())
            return known;

        if (Make(asset) is not { } made)
            return null;

        return singletonGameObjects[key] = made;
    }

    private static Node? TakeFree(string key)
    {
        var pools = poolObject;
        if (!gameObjectTree.TryGetValue(key, out var free))
        {
            gameObjectTree[key] = free = new Node(key);
            free.SetParent(pools, keepWorld: false);
            free.SetActive(false);
        }

        if (free.Children.Count == 0)
            return null;

        var oldest = free.Children[0];
        oldest.SetParent(null, keepWorld: false);
        return oldest;
    }

    private static Node Name(string key, Node? made)
    {
        if (made is null)
            throw new InvalidOperationException($"'{key}' isn't there to make copies of.");

        made.Name = $"{key}:{made.Id}";
        return made;
    }

    private static InvalidOperationException TooEarly(string operation) =>
        new($"{operation}<T>() can only be called after EnsureLoaded() returns true。");
}
