namespace Client.Features;

/// <summary>A line that tells of a strength and of what the next step adds to it.</summary>
public sealed class RisingStrength : Component
{
    [Authored] public Label what { get; set; } = null!;
    [Authored] public Label now { get; set; } = null!;
    [Authored] public Label more { get; set; } = null!;

    /// <param name="type">The number of the strength.</param>
    public void Show(int type, FP value, FP next)
    {
        what.Text = NManagerLanguage.TextByKeyAndValue("hero_attribute_" + type.AsText());
        now.Text = Number(value);
        more.Text = next > value ? "+" + Number(next - value) : "";
    }

    private static string Number(FP value) => FormattableString.Invariant($"{value.AsFloat():0.#}");
}
