namespace Client.Config;

/// <summary>Where the tables and the other texts of the game data come from.</summary>
public interface ITextSource
{
    /// <summary>The text of a file such as "Text/config.bytes". Called from several threads at once.</summary>
    Task<string> Load(string path);
}
