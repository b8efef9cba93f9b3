namespace Client.Assets;

/// <summary>
/// Where bundles come from. They bring scripts too, so their list must come from a server that the player trusts: one on
/// this machine, the one that the player has chosen, or one that it names and that proves who it is.
/// </summary>
public static class BundleServer
{
    private static readonly HttpClient Web = new() { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>The most bytes that a file may have.</summary>
    public static long Largest { get; set; } = 256 * 1024 * 1024;

    /// <summary>How long nothing may come.</summary>
    public static TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(15);

    public static bool IsTrusted(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var place)
        && (place.Scheme == Uri.UriSchemeHttps
            || place.Scheme == Uri.UriSchemeHttp && (place.IsLoopback || Uri.TryCreate(NGameConfig.ServerIpConfig, UriKind.Absolute, out var chosen) && chosen.Host == place.Host));

    /// <summary>Gives up when nothing more comes, or too much.</summary>
    /// <exception cref="HttpRequestException"/>
    /// <exception cref="IOException"/>
    /// <exception cref="OperationCanceledException"/>
    public static async Task<byte[]> Load(string url)
    {
        using var stall = new CancellationTokenSource(Patience);
        using var reply = await Web.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, stall.Token).ConfigureAwait(false);
        reply.EnsureSuccessStatusCode();
        await using var body = await reply.Content.ReadAsStreamAsync(stall.Token).ConfigureAwait(false);
        using var file = new MemoryStream();
        var part = new byte[64 * 1024];
        while (await body.ReadAsync(part, stall.Token).ConfigureAwait(false) is > 0 and var count)
        {
            file.Write(part, 0, count);
            if (file.Length > Largest)
                throw new IOException("the file never ends");
            stall.CancelAfter(Patience);
        }

        return file.ToArray();
    }
}
