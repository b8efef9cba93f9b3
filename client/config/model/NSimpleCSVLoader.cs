namespace Client.Config;

public static class NSimpleCSVLoader
{
    public static Task<NSimpleCSVData> LoadCSV(string path) => NLoadResource.Read(path, text => new NSimpleCSVData(path, text));
}
