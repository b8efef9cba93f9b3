/*
 * Turns the tables of a level into nodes, meshes and light-maps, and counts the pieces as they are
 * made. Init comes first, since Block, AssembleBlock and AssembleLightmap look up what it has
 * loaded; Block then sets the total that Ratio and AssembleEnd compare with. Each call of
 * AssembleBlock makes one copy of one table and notes its nodes under the table's name, so that
 * UnloadTransform can remove all copies together. The tables stay loaded from level to level,
 * while Init starts the count again.
 */
using System.Globalization;
using System.Numerics;

namespace Client.Presentation;

/// <summary>Builds the scenery of a battle, piece by piece, as its tables say.</summary>
public sealed class NSceneAssemble
{
    private readonly Dictionary<string, NTransformInfoList> _transforms = [];
    private readonly Dictionary<string, NLightmapInfoList> _lightmaps = [];
    private readonly Dictionary<string, List<Node>> _built = [];
    /// <summary>
    /// The meshes with light-map places of their own, by row; copies built from the same table
    /// share them.
    /// </summary>
    private readonly Dictionary<NTransformInfo, MeshData> _lit = [];
    private NLevelInfo _level = null!;
    private int _made;
    /// <summary>
    /// Starts at 1, so that AssembleEnd isn't already true at 0 of 0 before Block has run.
    /// </summary>
    private int _wanted = 1;

    /// <summary>Reads the tables that a scenery names; each is read once.</summary>
    public void Init(NLevelInfo pLevelInfo)
    {
        _level = pLevelInfo;
        _made = 0;
        if (_level.PhaseLightmap.Length == 0)
            Log.Error($"{_level.ID} m_pLevelInfo.PhaseLightmap is null !");
        else
            Load(_lightmaps, _level.PhaseLightmap);

        if (_level.BossStaticName.Length == 0)
            Log.Error($"{_level.ElementName} BossStaticName file is null!");
        // An empty name is skipped, so Rows later finds no table for it and counts 0.
        foreach (var name in (string[])[_level.NormalStaticName, _level.BossStaticName, _level.NormalDynamicName, _level.BossDynamicName])
        {
            if (name.Length > 0)
                Load(_transforms, name);
        }
    }

    /// <summary>Begins to read the models of a scenery beside the frames.</summary>
    public void Prepare(NLevelInfo pLevelInfo)
    {
        Init(pLevelInfo);
        // This goes through all tables loaded so far, also those of earlier levels, as _transforms
        // is never emptied.
        foreach (var row in _transforms.Values.SelectMany(static table => table.ElementList))
        {
            // Effects are made from templates in AssembleBlock, not from model assets.
            if (row.TransType != ETransType.ETT_Effect)
                ModelAsset.Prepare(row.TemplateID);
        }
    }

    /// <summary>Tells how many copies of the common scenery will be built.</summary>
    public void Block(int iNormalBlock) => _wanted =
        iNormalBlock * (Rows(_level.NormalStaticName) + Rows(_level.NormalDynamicName)) + Rows(_level.BossStaticName) + Rows(_level.BossDynamicName);

    /// <summary>
    /// Two copies of 10 static and 4 dynamic rows and 7 rows for the boss make 35, so after 14
    /// pieces this is 0.4. Max keeps empty tables from dividing by zero.
    /// </summary>
    public float Ratio() => (float)_made / Math.Max(1, _wanted);

    /// <summary>
    /// The match is exact, so the caller must build just as many copies as it told Block.
    /// </summary>
    public bool AssembleEnd() => _made == _wanted;

    /// <summary>Builds every piece of one table below a node.</summary>
    public void AssembleBlock(string sTransFile, Node pParent)
    {
        if (!_built.TryGetValue(sTransFile, out var built))
            _built[sTransFile] = built = [];

        foreach (var row in _transforms[sTransFile].ElementList)
        {
            // What can't be made counts as well, or the loading would never end.
            _made++;
            var piece = row.TransType == ETransType.ETT_Effect ? Templates.Create(row.TemplateID) : ModelAsset.Load(row.TemplateID).Create();
            if (piece is null)
                continue;

            // Noted before the check for a renderer, so that UnloadTransform also destroys a piece
            // that has none and is neither lit nor placed.
            built.Add(piece);
            piece.SetParent(pParent, keepWorld: false);
            if (piece.GetBelow<Renderer>() is not { } renderer)
            {
                Log.Error($"{piece.Name} has no renderer!");
                continue;
            }

            if (row.TransType == ETransType.ETT_Trans)
                Light(piece, renderer, row);
            piece.LocalPosition = Vector(row.Pos);
            if (Numbers(row.Quat) is [var x, var y, var z, var w])
                piece.Rotation = new(x, y, z, w);
            piece.LocalScale = Vector(row.Scale);
        }
    }

    /// <summary>Lights the scenery. It keeps the light that it has if any of the pictures is missing.</summary>
    public async void AssembleLightmap()
    {
        if (_level.PhaseLightmap.Length == 0)
        {
            Log.Error("m_pLevelInfo.PhaseLightmap is null!");
            return;
        }

        if (_lightmaps[_level.PhaseLightmap].ElementList is not [var row, ..])
        {
            Log.Error("AssembleLightmap is wrong!");
            return;
        }

        var maps = new List<Texture>();
        // The pictures load one after another, and the set is replaced only once the last is
        // there. The caller goes on meanwhile, so the pieces can all stand before their light-maps
        // do.
        foreach (var address in row.LightmapFars)
        {
            if (await NManagerAssets.LoadAsset<Texture>(address) is not { } map)
                return;

            maps.Add(map);
        }

        Lightmaps.Set = [.. maps];
    }

    /// <summary>Fog moves along with the camera.</summary>
    public void AssembleSceneFog(string sSceneFog) => Templates.Create($"SceneAssemble/Effects/{sSceneFog}", Camera.Main?.Node);

    public void UnloadTransform(string sTransFile)
    {
        // Taking the list out makes a second call for the same table do nothing, as does a name
        // that was never built.
        if (!_built.Remove(sTransFile, out var built))
            return;

        foreach (var piece in built)
            piece.Destroy();
        foreach (var row in _transforms[sTransFile].ElementList)
        {
            if (_lit.Remove(row, out var mesh))
                mesh.Unload();
        }
    }

    public void UnloadLightmap() => Lightmaps.Set = null;

    /// <summary>
    /// The read runs on the thread pool because the caller blocks until it is done; an await inside
    /// that had to resume on the blocked thread would never finish. A failed read throws here and
    /// stores nothing, so the next call tries again.
    /// </summary>
    private static void Load<T>(Dictionary<string, T> tables, string name) where T : NData, new()
    {
        if (tables.ContainsKey(name))
            return;

        // The scenery must stand before the battle begins, so this waits for its small files.
        var table = Task.Run(() => NLoadResource.ReadBytes<T>($"Text/{name}.bytes")).GetAwaiter().GetResult();
        tables[name] = table;
    }

    private void Light(Node piece, Renderer renderer, NTransformInfo row)
    {
        foreach (var mesh in piece.GetAllBelow<MeshRenderer>())
        {
            mesh.LightmapIndex = row.LightmapIndex;
            if (Numbers(row.LightmapTilingOffset) is [var width, var height, var x, var y])
                mesh.LightmapST = new(width, height, x, y);
        }

        PlaceInLightmap(piece, row);
        foreach (var material in renderer.SharedMaterials)
        {
            // A material whose name has no entry, or one with fewer than four numbers, keeps its
            // colour.
            if (row.Colors?.GetValueOrDefault(material.Name) is [var r, var g, var b, var a, ..])
                material.Set("_Color", new Vector4(r.AsFloat(), g.AsFloat(), b.AsFloat(), a.AsFloat()));
        }
    }

    /// <summary>A piece that was lit in its place has places of its own in the light-map.</summary>
    private void PlaceInLightmap(Node piece, NTransformInfo row)
    {
        if (piece.GetBelow<MeshRenderer>() is not { Mesh: { } mesh } holder)
        {
            Log.Error($"{piece.Name} has no mesh!");
            return;
        }

        if (row.UV2.Length == 0)
            return;

        if (_lit.TryGetValue(row, out var lit))
        {
            holder.Mesh = lit;
            return;
        }

        // A pair without exactly two numbers becomes (0, 0) instead of being dropped, so the
        // places after it keep their index: "0.1,0.2;0.3;0.5,0.6" still gives three.
        Vector2[] places = [.. row.UV2.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(static pair => Numbers(pair) is [var u, var v] ? new Vector2(u, v) : default)];
        // Places belong to vertices by index, so with another count the mesh keeps its own.
        if (places.Length == mesh.Uv2.Length)
            holder.Mesh = _lit[row] = mesh.With(places);
        else
            Log.Warning($"{row.TemplateID}: uv2 size is not same, config uv2 length:{places.Length}, pMesh.mesh.uv2 length:{mesh.Uv2.Length}");
    }

    /// <summary>
    /// Any count but three gives (1, 1, 1), so an empty scale leaves the size as it is.
    /// </summary>
    private static Vector3 Vector(string text) => Numbers(text) is [var x, var y, var z] ? new(x, y, z) : Vector3.One;

    /// <summary>
    /// The invariant culture reads "0.5" alike under every language setting; a part that isn't a
    /// number throws.
    /// </summary>
    private static float[] Numbers(string text) =>
        [.. text.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(static n => float.Parse(n, CultureInfo.InvariantCulture))];

    private int Rows(string table) => _transforms.GetValueOrDefault(table)?.ElementList.Count ?? 0;
}
