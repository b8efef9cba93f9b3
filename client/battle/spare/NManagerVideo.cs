/*
 * Posts the bytes of a recorded battle to a web server as a form, and fetches them back under a
 * fixed file name. Both directions start a request on one shared client and pass it to Finish,
 * which awaits it, logs the reply and turns a failed transfer into an empty array.
 */
using System.Text;

namespace Client.Battle;

/// <summary>Brings a recorded battle from one developer's machine to another's, through a web server that both reach.</summary>
public sealed class NManagerVideo : Component
{
    private const string FileName = "a.7z";

    /// <summary>
    /// A transfer that takes over a minute ends in a TaskCanceledException, which Finish catches.
    /// </summary>
    private static readonly HttpClient Web = new() { Timeout = TimeSpan.FromMinutes(1) };

    /// <summary>The developers' web server.</summary>
    public string Server { get; set; } = "http://127.0.0.1";

    private string m_sUrlPHP => Server + "/Save7z.php";

    /// <summary>
    /// The file is read outside Finish, so a missing recording throws to the caller.
    /// </summary>
    public async Task CompressAndUpload() =>
        await Upload(FileName, await File.ReadAllBytesAsync(Path.Combine(NManagerPlatform.DataFolder, "Resources", "video.bytes")));

    public Task DecompressAndDownload() =>
        Download($"{Server}/Upload/{FileName}", static data => Log.Info(Encoding.UTF8.GetString(data)));

    public async Task Upload(string sFileName, byte[] pData)
    {
        using var form = new MultipartFormDataContent
        {
            { new StringContent(sFileName), "fileName" },
            { new StringContent(Encoding.UTF8.GetString(pData)), "video" },
            { new ByteArrayContent(pData), "video", "video" },
        };
        // Awaited here, not returned, because the form is disposed on leaving and must outlast the
        // sending.
        await Finish(Web.PostAsync(m_sUrlPHP, form));
    }

    /// <summary>The callback gets nothing of a file that can't be had.</summary>
    public async Task Download(string sUrl, Callback<byte[]> pCallback) => pCallback(await Finish(Web.GetAsync(sUrl)));

    private static async Task<byte[]> Finish(Task<HttpResponseMessage> transfer)
    {
        try
        {
            // Awaiting inside the try is what brings failures of the already started request to
            // the catch below.
            using var reply = await transfer;
            reply.EnsureSuccessStatusCode();
            var data = await reply.Content.ReadAsByteArrayAsync();
            Log.Info($"Finished Uploading : {Encoding.UTF8.GetString(data)}");
            return data;
        }
        catch (Exception error) when (error is HttpRequestException or TaskCanceledException)
        {
            Log.Error(error.Message);
            return [];
        }
    }
}
