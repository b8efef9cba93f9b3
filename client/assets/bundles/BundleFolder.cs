using System.Security.Cryptography;

namespace Client.Assets;

/// <summary>The downloaded files on this device. A file counts only as long as it is what its record says.</summary>
internal static class BundleFolder
{
    private const int LongestName = 200;
    private const string NotInNames = "\\:*?\"<>|";

    /// <summary>Null for a name that would lead out of the folder or that some systems can't keep.</summary>
    public static string? PathOf(string fileName) =>
        fileName.Length <= LongestName && fileName.Split('/').All(IsPlain) ? Path.Combine(NManagerPlatform.DataFolder, fileName + ContentPack.BundleEnding) : null;

    public static bool IsWhole(NBundleInfo bundle, byte[] bytes) => bundle.Hash.Length == 0
        ? bundle.FileBytes == 0 || bytes.Length == bundle.FileBytes
        : Convert.ToHexString(SHA256.HashData(bytes)).Equals(bundle.Hash, StringComparison.OrdinalIgnoreCase);

    /// <exception cref="IOException"/>
    public static void Write(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        Files.Replace(path, beside => File.WriteAllBytes(beside, bytes));
    }

    /// <summary>Null if it is gone or isn't what was downloaded.</summary>
    public static byte[]? Read(NBundleInfo bundle)
    {
        string? path = PathOf(bundle.FileName);
        try
        {
            var bytes = File.ReadAllBytes(path ?? throw new IOException("that is no name for a file"));
            return IsWhole(bundle, bytes) ? bytes : throw new IOException("it isn't what was downloaded");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Log.Error($"LoadAsset PersistenPath {path} Error : {fault.Message}");
            return null;
        }
    }

    private static bool IsPlain(string part) =>
        part.Length > 0 && part is not ("." or "..") && part.All(c => !char.IsControl(c) && !NotInNames.Contains(c));
}
