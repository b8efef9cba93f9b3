/*
 * Serves answers from a local web server to NAsyncImageDownload and looks at the texture that the
 * Picture gets. The downloader is a shared instance, so what it remembers for an address carries
 * over from one Show to the next.
 */
using Client.Tests.Net;

namespace Client.Tests.Assets;

public class WebPictureTests
{
    /// <summary>A picture of one pixel, as far as its size.</summary>
    private static readonly byte[] Png = [0x89, 0x50, 0x4E, 0x47, .. new byte[15], 1, 0, 0, 0, 1];

    [Fact]
    public void A_picture_is_fetched_once_and_again_if_it_was_none()
    {
        var loop = new Loop();
        using var web = WebServer.Start(out string address);
        var pictures = NAsyncImageDownload.Instance;
        pictures.Init();
        var widget = new Node("picture").Add<Picture>();
        var before = widget.Texture;

        Show("no picture"u8.ToArray());
        // Bytes that are no picture leave the old texture and aren't remembered. Otherwise the
        // next Show would wait forever for a request.
        Assert.Same(before, widget.Texture);
        Show(Png);
        Assert.Equal((1, 1), (widget.Texture!.Width, widget.Texture.Height));

        var second = new Node("second").Add<Picture>();
        pictures.SetAsyncImage(address, second);
        // Nobody answers a request here, so the texture has to come from memory, within the call
        // itself.
        Assert.Same(widget.Texture, second.Texture);

        void Show(byte[] answer)
        {
            var call = web.GetContextAsync();
            pictures.SetAsyncImage(address, widget);
            call.Result.Response.Close(answer, willBlock: true);
            // The answer arrives on another thread, so the loop is stepped with real pauses, at
            // least 100 ms in all.
            for (int i = 0; i < 50; i++)
            {
                loop.Step(0.01);
                Thread.Sleep(2);
            }
        }
    }
}
