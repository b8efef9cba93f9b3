namespace Client.Assets;

/// <summary>Why the player can't play now, in words for the player.</summary>
public sealed class UpdateException(string message, ETitleMode title = ETitleMode.ETM_Error) : Exception(message)
{
    public ETitleMode Title => title;

    public static UpdateException Of(string text, ETitleMode title = ETitleMode.ETM_Error) => new(NManagerLanguage.TextByKeyAndValue(text), title);
}
