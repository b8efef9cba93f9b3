/*
 * Turns the names and damages of an intent into floating entries, then plays them.
 */
namespace Client.Ui;

/// <summary>Shows who did how much damage.</summary>
public class NEventAddDamageValue : ValueFloater
{
    protected override float Interval => 0.8f;

    protected virtual IEnumerable<string> Damages(object? damages) => (damages as IEnumerable<int> ?? []).Select(static d => d.AsText());

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not NIntent bag)
            return;

        // Zip stops at the shorter list: 3 names with 2 damages add 2 entries, a missing list
        // none.
        foreach (var (name, damage) in (bag.Value("names") as IEnumerable<string> ?? []).Zip(Damages(bag.Value("damages"))))
            Add(name, damage);
        Play();
    }
}
