using System.Globalization;

namespace Client.Features;

/// <summary>
/// Where designers draw the maps of the remains: ground on one layer, what stands on it on the other. The keys W, A, S and D
/// move the view. Exporting replaces the map's rows in the tables and keeps those of all other maps.
/// </summary>
[FoundAbove]
public sealed partial class CreatMapRect : Component
{
    private const int LongestInput = 6;
    private const string Nothing = "输入不能为空~~~~", TooLong = "不符合长度 ,长了!!!!!", BadLetters = "有非英文、数字字符!!!", NoCells = "没有选择模块，请先选择！";
    private const string LevelIdText = "地图的LevelId: ";

    private static readonly (Key Key, int X, int Y)[] Steps = [(Key.W, 0, 1), (Key.S, 0, -1), (Key.A, -1, 0), (Key.D, 1, 0)];

    /// <summary>What the log tells in Chinese, for whoever draws.</summary>
    private static readonly Dictionary<string, string> OnScreen = new()
    {
        [Nothing] = "Type a number first",
        [TooLong] = $"At most {LongestInput} digits",
        [BadLetters] = "That is no number",
        [NoCells] = "Choose cells first",
    };

    private readonly List<SingleCubeEvent> _cells = [];

    /// <summary>Where the tables are written; the game reads them from there at its next start.</summary>
    public static string TableFolder { get; set; } = "";

    /// <summary>Where the pictures are from which the palette offers.</summary>
    public static string PictureFolder { get; set; } = "";

    /// <summary>The number of columns, and of cells in each, for a map that the table of maps doesn't have yet.</summary>
    [Authored] public int m_width { get; set; } = 10;
    [Authored] public int m_height { get; set; } = 10;

    [Authored] public Node m_rectObj { get; set; } = null!;
    [Authored] public Camera camera { get; set; } = null!;
    [Authored] public NTreeRoot treeRoot { get; set; } = null!;

    /// <summary>For the number of a thing, for a new map's number, and for the number that the map is exported under.</summary>
    [Authored] public Input inputText { get; set; } = null!;
    [Authored] public Node inputPanel { get; set; } = null!;
    [Authored] public Input inputText2 { get; set; } = null!;
    [Authored] public Node inputPanel2 { get; set; } = null!;
    [Authored] public Input inputText3 { get; set; } = null!;
    [Authored] public Node inputPanel3 { get; set; } = null!;

    [Authored] public Label m_levelIdLabel { get; set; } = null!;
    [Authored] public SelectZoonEvent m_sze { get; set; } = null!;

    /// <summary>How far cells lie apart on the screen.</summary>
    [Authored] public float w { get; set; } = 63;
    [Authored] public float h { get; set; } = 41;

    [Authored] public float moveSpeed { get; set; } = 150;

    public EMapLayer Layer { get; private set; }

    /// <summary>The cell that gets a number.</summary>
    public int EventIndex { get; private set; }

    public int CurLeveId { get; private set; }

    /// <summary>What each cell holds, in the order of the cells. Things are there once their layer was seen.</summary>
    public IEnumerable<AllCubeData> CubeDataList => _cells.Select(cell => cell.Ground);
    public IEnumerable<AllCubeEventData> CubeEventDataList => _cells.Select(cell => cell.Thing).OfType<AllCubeEventData>();

    /// <summary>Begins with a map, whether or not anything is drawn on it.</summary>
    public void OpenMap(int levelId)
    {
        (m_width, m_height) = Size(levelId) ?? (m_width, m_height);
        SetLevel(levelId);
        Close(inputText2, inputPanel2);
        CreatMap();
    }

    public void EnterInput()
    {
        if (Fault(inputText.Value) is { } fault)
        {
            Tell(fault);
            return;
        }

        _cells[EventIndex - 1].SetEventLabel(inputText.Value);
        CloseInput();
    }

    public void CloseInput() => Close(inputText, inputPanel);

    public void EnterInput2()
    {
        if (Number(inputText2) is { } level)
            OpenMap(level);
    }

    public void CloseInput2() => inputText2.Value = "";

    public void EnterInput3()
    {
        if (Number(inputText3) is not { } level)
            return;

        // In another size its cells would come back elsewhere.
        if (Size(level) is { } size ? size != (m_width, m_height) : Size(CurLeveId) != null)
        {
            Tell($"{level} has another MAP_SIZE in DataRemainsLevel, or none");
            return;
        }

        SetLevel(level);
        if (Size(level) is null)
            Tell($"{level} needs a row in DataRemainsLevel with MAP_SIZE {m_width},{m_height}");
        CloseInput3();
        BtnOutputBytes();
    }

    public void CloseInput3() => Close(inputText3, inputPanel3);

    public void BtnOtherClick()
    {
        if (_cells.Count == 0)
            return;

        inputText3.Value = CurLeveId.AsText();
        inputPanel3.SetActive(true);
    }

    public void ChangeLayer()
    {
        Layer = Layer == EMapLayer.Ground ? EMapLayer.Things : EMapLayer.Ground;
        treeRoot.Push(selectPicData.LayerKey, Layer);
        foreach (var cell in _cells)
            cell.SetDataByLayer(Layer);
    }

    /// <summary>Asks for the number of the thing on a cell.</summary>
    public void AskEventId(int index)
    {
        EventIndex = index;
        inputText.Value = _cells[index - 1].Thing?.eventId ?? "";
        inputPanel.SetActive(true);
    }

    /// <summary>Lays a picture on all cells that are chosen.</summary>
    public void Paint(int type, string picture)
    {
        var chosen = _cells.FindAll(cell => cell.IsSelected);
        if (chosen.Count == 0)
            Tell(NoCells);
        foreach (var cell in chosen)
            cell.Paint(type, picture);
    }

    protected override void Start()
    {
        inputPanel.SetActive(false);
        inputPanel3.SetActive(false);
        inputPanel2.SetActive(true);
        m_sze.SetGrid();
        treeRoot.Push(selectPicData.LayerKey, Layer);
    }

    protected override void Update()
    {
        // The letters may be meant for a field.
        if (Pointer.Selected?.Get<Input>() != null)
            return;

        foreach (var (key, x, y) in Steps)
        {
            if (Keys.IsHeld(key))
                camera.Node.LocalPosition += new Double3(x, y, 0) * (moveSpeed * Time.Delta);
        }
    }

    private static void Close(Input input, Node panel)
    {
        input.Value = "";
        panel.SetActive(false);
    }

    /// <summary>The number that was typed; null if it is none, which the screen tells.</summary>
    private int? Number(Input input)
    {
        bool isNumber = int.TryParse(input.Value, NumberStyles.None, CultureInfo.InvariantCulture, out int number);
        if (isNumber && Fault(input.Value) is null)
            return number;

        Tell(Fault(input.Value) ?? BadLetters);
        return null;
    }

    /// <summary>What is wrong with a text that may have letters and digits.</summary>
    private static string? Fault(string text) =>
        text.Length == 0 ? Nothing
        : text.Length > LongestInput ? TooLong
        : text.Any(static one => !(char.IsLetter(one) || char.IsNumber(one)) || one is >= '\u4e00' and <= '\u9fa5') ? BadLetters
        : null;

    /// <summary>The columns and the cells in each that a map has in the table of maps.</summary>
    private static (int Columns, int Cells)? Size(int level) =>
        NGlobal.NDataRemainsLevelList[level] is { MapWidth: > 0 } map ? (map.MapHeight, map.MapWidth) : null;

    private void Tell(string what)
    {
        Log.Info(what);
        m_levelIdLabel.Text = OnScreen.GetValueOrDefault(what, what);
    }

    private void SetLevel(int level)
    {
        CurLeveId = level;
        m_levelIdLabel.Text = LevelIdText + level.AsText();
    }

    /// <summary>Cells are numbered column by column; the whole is a diamond, whose lower cells cover the upper ones.</summary>
    private void CreatMap()
    {
        for (int column = 0; column < m_width; column++)
        {
            for (int row = 0; row < m_height; row++)
            {
                var node = m_rectObj.Clone(m_rectObj.Parent);
                node.LocalPosition = new(w * (row - column), h * (row + column), 0);
                foreach (var widget in node.GetAllBelow<Widget>(alsoInactive: true))
                    widget.Depth -= (row + column) * SingleCubeEvent.Depths;

                var cell = node.Get<SingleCubeEvent>()!;
                cell.Place(this, _cells.Count + 1);
                node.Name = $"cube_{cell.myIndex}";
                _cells.Add(cell);
                node.SetActive(true);
                cell.SetDataByLayer(Layer);
            }
        }
    }
}
