/*
 * Takes the character limit and validation at the current language's index; if either list differs
 * in length from Language, Place logs an error and the input keeps its settings.
 */
namespace Client.Ui;

/// <summary>Limits what can be typed.</summary>
public sealed class NI18Input : NI18ByLanguage
{
    [Authored] public List<int> CharacterLimit { get; set; } = [];
    [Authored] public List<InputValidation> Validations { get; set; } = [];

    protected override void Awake()
    {
        if (Place(CharacterLimit.Count, Validations.Count) is >= 0 and var at && Get<Input>() is { } input)
            (input.CharacterLimit, input.Validation) = (CharacterLimit[at], Validations[at]);
    }
}
