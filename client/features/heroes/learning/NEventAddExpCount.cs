/*
 * Keeps a count for each hero in the tree's data under one key. Play(int) raises the count and
 * shows it, Update fades the label, and OnDisable hides it and starts all counts over.
 */
namespace Client.Features;

/// <summary>Counts the potions that a hero has drunk while the panel is open. The number fades.</summary>
public sealed class NEventAddExpCount : NTreeLeaf
{
    private const string CountsKey = "_addExpCount";

    private float _left;

    [Authored] public Label m_label { get; set; } = null!;

    /// <summary>Seconds until it is gone.</summary>
    [Authored] public float m_time { get; set; } = 1;

    public void Play(int actorId)
    {
        var counts = Value(CountsKey) as NIntent ?? new();
        string hero = $"actorCount_{actorId}";
        int count = counts.Value<int>(hero) + 1;
        counts.Push(hero, count);
        Push(CountsKey, counts);
        Play($"x{count}");
    }

    public void Play(string content)
    {
        m_label.Text = content;
        m_label.Alpha = 1;
        _left = m_time;
    }

    protected override void Update()
    {
        // Also keeps an m_time of 0 away from the division below.
        if (_left <= 0)
            return;

        _left -= Time.Delta;
        // With an m_time of 2 and 0.5 left, alpha is 0.25; the last step would fall below 0
        // without Max.
        m_label.Alpha = Math.Max(0, _left / m_time);
    }

    protected override void OnDisable()
    {
        (_left, m_label.Alpha) = (0, 0);
        Push(CountsKey, new NIntent());
    }
}
