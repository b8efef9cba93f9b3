/*
 * Sends a record to a web server inside the test and fetches it again, with the test itself
 * answering both requests.
 */
using System.Text;
using Client.Tests.Net;

namespace Client.Tests;

public class VideoTransferTests
{
    [Fact]
    public async Task A_record_goes_to_the_developers_server_and_comes_back()
    {
        using var web = WebServer.Start(out string address);
        var transfer = new NManagerVideo { Server = address };

        // Not awaited yet: the upload ends after the answer given below, so waiting here would
        // block for good.
        var upload = transfer.Upload("a.7z", "launches"u8.ToArray());
        var call = await web.GetContextAsync();
        using var form = new StreamReader(call.Request.InputStream, Encoding.UTF8);
        string sent = await form.ReadToEndAsync(TestContext.Current.CancellationToken);
        call.Response.Close();
        await upload;
        Assert.Equal("/Save7z.php", call.Request.Url!.AbsolutePath);
        // Three pieces mean that the content stands in the form twice.
        Assert.Equal(3, sent.Split("launches").Length);

        byte[]? got = null;
        var download = transfer.Download(address + "/Upload/a.7z", data => got = data);
        (await web.GetContextAsync()).Response.Close("launches"u8.ToArray(), willBlock: true);
        await download;
        Assert.Equal("launches"u8.ToArray(), got);
    }
}
