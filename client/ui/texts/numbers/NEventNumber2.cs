/*
 * Picks one of two authored texts by comparing what there is with what is needed, and puts both
 * numbers in: 3 of 5 takes the first, 5 of 5 the second. Without a bag the label stays as it is.
 */
namespace Client.Ui;

/// <summary>Says that there is too little of something, or enough.</summary>
public sealed class NEventNumber2 : NTreeLeafData
{
    [Authored] public Label label { get; set; } = null!;
    [Authored] public int numberTextIndex1 { get; set; }
    [Authored] public int numberTextIndex2 { get; set; }

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (data is null)
            return;

        var (has, needs) = (data.Value<int>("_number1"), data.Value<int>("_number2"));
        label.Text = NManagerLanguage.TextByKeyAndValue(has < needs ? numberTextIndex1 : numberTextIndex2, has, needs);
    }
}
