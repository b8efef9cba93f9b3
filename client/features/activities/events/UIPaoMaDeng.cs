namespace Client.Features;

/// <summary>A line that tells who has lately drawn what from the lucky cat, one after the other.</summary>
public sealed class UIPaoMaDeng : NForestLeaf
{
    private const float Pause = 3;

    /// <summary>A name and an amount each, with a comma between; the newest first.</summary>
    private readonly List<string> messages = [];

    private int index;

    [Authored] public Label label1 { get; set; } = null!;
    [Authored] public Label label2 { get; set; } = null!;

    public void PaoMaDengPlay()
    {
        if (messages.Count == 0)
        {
            (label1.Text, label2.Text) = ("", "");
            return;
        }

        index %= messages.Count;
        string[] parts = messages[index++].Split(',', 2);
        label1.Text = parts[0];
        label2.Text = NManagerLanguage.TextByKeyAndValue("LuckyCat_PlayerList", parts.ElementAtOrDefault(1) ?? "");
    }

    protected override void Awake()
    {
        var cat = NGlobal.MGame.ActivityPackage.GetAllPlayerEvent().Find(static entry => entry.isEventState == (int)ActivityKind.LuckyCat);
        foreach (string message in cat?.playerZhaoCaiMaoRequest?.Messages?.NameAndCount ?? [])
            messages.Insert(0, message);
    }

    protected override void OnEnable() => Turn();

    protected override void OnDisable() => CancelInvoke();

    /// <summary>The player has drawn as well.</summary>
    protected override void ForestData(string eventKey, object? data)
    {
        if (data is not NIntent drawn)
            return;

        messages.Insert(0, $"{NGlobal.MGame.playerInfo.NickName},{drawn.Value("currentGetRmb")}");
        index = 0;
        PaoMaDengPlay();
    }

    private void Turn()
    {
        PaoMaDengPlay();
        Invoke(Turn, Pause);
    }
}
