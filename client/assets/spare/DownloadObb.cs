namespace Client.Assets;

/// <summary>Phones may keep a large part of the game in a file beside the program.</summary>
public static class DownloadObb
{
    /// <summary>Whether that file has to be fetched first. It always comes with the program.</summary>
    public static bool CheckDownload() => false;
}
