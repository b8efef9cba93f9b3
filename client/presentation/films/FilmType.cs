namespace Client.Presentation;

public enum FilmType
{
    /// <summary>Large, with the time that is left; it stays open at its end.</summary>
    TYPEA,

    /// <summary>Small; it closes by itself.</summary>
    TYPEB,
}
