namespace Client.Ui;

/// <summary>Shows texts that its panel pushes.</summary>
public class NEventAddValue : ValueFloater
{
    /// <summary>The key that brings a list of texts.</summary>
    [Authored] public string m_openEventKey { get; set; } = "";

    /// <summary>The key that takes away all that still show.</summary>
    [Authored] public string m_closeEventKey { get; set; } = "";

    protected override float Interval => 0.3f;

    protected override void OnStart()
    {
        base.OnStart();
        if (m_closeEventKey.Length > 0)
            TreeRoot?.AddListener(m_closeEventKey, CloseShow);
        if (m_openEventKey.Length > 0)
            TreeRoot?.AddListener(m_openEventKey, OpenShow);
    }

    /// <summary>The texts of a value; none if it doesn't bring any.</summary>
    protected virtual IEnumerable<string> TextsOf(object? data) => data as IEnumerable<string> ?? [];

    private void OpenShow(string eventKey, object? data)
    {
        // An empty text is a row of characters too, but brings nothing.
        if (data is string)
            return;

        foreach (var text in TextsOf(data))
            Add(text);
        Play();
    }

    private void CloseShow(string eventKey, object? data) => Clear();
}
