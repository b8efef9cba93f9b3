namespace Client.Config;

public static class NSimpleCSVLoader
{
    /// <summary>Loads a table without a row class and makes something of it; a fault names the file.</summary>
    public static Task<T> LoadCSV<T>(string path, Func<NSimpleCSVData, T> make) =>
        NLoadResource.Read(path, text => make(new NSimpleCSVData(path, text)));
}
