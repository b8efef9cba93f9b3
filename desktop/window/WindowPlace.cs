using Raylib_cs;

namespace Desktop;

/// <summary>Where on the screen the window opens: where the player left it, or else in the middle and large enough to read.</summary>
internal static class WindowPlace
{
    private const int TitleBar = 60;
    private const string Key = "window";

    public static void Choose()
    {
        if (!Return())
            FitScreen();
    }

    /// <summary>For the next time. One that fills the screen or is out of sight has no place of its own.</summary>
    public static void Keep()
    {
        if (Raylib.IsWindowMinimized() || Raylib.IsWindowMaximized() || Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode))
            return;

        var at = Raylib.GetWindowPosition();
        Preferences.Set(Key, $"{(int)at.X} {(int)at.Y} {Raylib.GetScreenWidth()} {Raylib.GetScreenHeight()}");
    }

    /// <summary>False if there is no such place, its title bar can't be reached any more, or the screen is too low by now.</summary>
    private static bool Return()
    {
        int[] numbers = [.. Preferences.GetText(Key).Split(' ').Select(static word => int.TryParse(word, out int number) ? number : 0)];
        if (numbers is not [var left, var top, > 0 and var width, > 0 and var height]
            || !Enumerable.Range(0, Raylib.GetMonitorCount()).Any(screen => Shows(screen, left + width / 2, top, height)))
        {
            return false;
        }

        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition(left, top);
        return true;
    }

    private static bool Shows(int screen, int middle, int top, int height)
    {
        var corner = Raylib.GetMonitorPosition(screen);
        return middle > corner.X && middle < corner.X + Raylib.GetMonitorWidth(screen)
            && top >= corner.Y && top < corner.Y + Raylib.GetMonitorHeight(screen) && height <= Raylib.GetMonitorHeight(screen);
    }

    /// <summary>Large enough on a screen with fine pixels, but never taller than its free part, where it couldn't be used.</summary>
    private static void FitScreen()
    {
        int screen = Raylib.GetCurrentMonitor();
        var corner = Raylib.GetMonitorPosition(screen);
        int left = (int)corner.X, top = (int)corner.Y, right = left + Raylib.GetMonitorWidth(screen), bottom = top + Raylib.GetMonitorHeight(screen);
        if (FreeArea.Find() is { } free)
            (left, top, right, bottom) = (Math.Max(left, free.Left), Math.Max(top, free.Top), Math.Min(right, free.Right), Math.Min(bottom, free.Bottom));

        int room = bottom - top - TitleBar;
        if (room <= 0)
            return;

        int height = Math.Min(room, Math.Max((int)Screen.StandardHeight, room * 3 / 4)), width = height * 2 / 3;
        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition(left + (right - left - width) / 2, top + TitleBar + (room - height) / 2);
    }
}
