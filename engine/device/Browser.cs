using System.ComponentModel;
using System.Diagnostics;

namespace Engine;

/// <summary>The program with which the player reads web pages.</summary>
public static class Browser
{
    /// <summary>False if there is none, or if that is no page: other addresses could start anything.</summary>
    public static bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var page) || page.Scheme != Uri.UriSchemeHttp && page.Scheme != Uri.UriSchemeHttps)
            return false;

        try
        {
            using var started = Process.Start(new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Exception fault) when (fault is Win32Exception or InvalidOperationException)
        {
            Log.Warning($"{page} can't be shown: {fault.Message}");
            return false;
        }
    }
}
