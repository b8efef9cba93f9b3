/*
 * Takes an intent with two parallel lists, names and damages, and makes a short-lived copy of the
 * template label for each pair. Anything else that arrives is ignored, and names or damages
 * without a partner are dropped.
 */
using System.Globalization;

namespace Client.BattleView;

/// <summary>Lets the hits of other members rise over the guild's boss, one above the other.</summary>
public sealed class NGuildHits : NTreeLeaf
{
    private const float Shown = 2.5f;
    private const float Step = 30;

    /// <summary>Copied for each hit.</summary>
    [Authored] public Label line { get; set; } = null!;

    protected override void TreeData(string? eventKey, object? data)
    {
        if (data is not NIntent hits || hits.Value<List<string>>("names") is not { } names || hits.Value<List<double>>("damages") is not { } damages)
            return;

        foreach (var (i, (name, damage)) in names.Zip(damages).Index())
        {
            var copy = line.Node.Clone(line.Node.Parent);
            // Counts from the template's own place, so the third hit stands 60 above it. Each
            // message starts again from the bottom.
            copy.LocalPosition = line.Node.LocalPosition with { Y = line.Node.LocalPosition.Y + Step * i };
            copy.Get<Label>()!.Text = string.Create(CultureInfo.InvariantCulture, $"{name} {Math.Ceiling(damage)}");
            copy.SetActive(true);
            Invoke(copy.Destroy, Shown);
        }
    }
}
