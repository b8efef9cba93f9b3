/*
 * Runs one tip from Show to Close, which comes after 1.6 seconds, from outside or when the node is
 * disabled.
 */
using System.Collections;

namespace Client.Ui;

/// <summary>A tip that rises with one or more texts and closes itself.</summary>
public sealed class NEventProperty : Component
{
    private const float Shown = 1.6f;

    private Callback<NEventProperty>? m_overCallback;

    [Authored] public List<Label> m_label { get; set; } = [];
    [Authored(Optional = true)] public ClipPlayer? m_animation { get; set; }

    public bool Showing { get; private set; }

    /// <param name="callback">Called once when it has closed.</param>
    public void Show(IReadOnlyList<string> str, Callback<NEventProperty>? callback)
    {
        // Ends the timer of an earlier Show, which would otherwise close the new text too soon.
        StopRoutines();
        m_overCallback = callback;
        Showing = true;
        // Needs a text for each label: two labels and one text fail at str[1].
        for (int i = 0; i < m_label.Count; i++)
            m_label[i].Text = str[i];

        m_animation?.Stop();
        m_animation?.Play();
        StartRoutine(End());
    }

    public void Close()
    {
        // Taken out before the node is hidden, so that the Close from OnDisable finds null and the
        // owner hears only once.
        var over = m_overCallback;
        (m_overCallback, Showing) = (null, false);
        m_animation?.Stop();
        foreach (var label in m_label)
            label.Text = "";

        StopRoutines();
        Node.SetActive(false);
        over?.Invoke(this);
    }

    protected override void OnDisable() => Close();

    private IEnumerator End()
    {
        yield return Shown;
        Close();
    }
}
