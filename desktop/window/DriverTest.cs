using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Desktop;

/// <summary>Hears why a window can't open. The window's library would go on without one, and crash before it returns.</summary>
internal static unsafe class DriverTest
{
    /// <summary>The library's numbers for a screen without OpenGL, and for a version and a kind of picture that the driver doesn't have.</summary>
    private static readonly string[] Faults = ["65542", "65543", "65545"];

    public static void Begin() => Raylib.SetTraceLogCallback(&Hear);

    public static void End() => Raylib.SetTraceLogCallback(null);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* format, sbyte* values)
    {
        string text = Logging.GetLogMessage((nint)format, (nint)values);
        if (!Faults.Any(text.Contains))
        {
            Log.Warning(text);
            return;
        }

        Console.Error.WriteLine($"No window can open: the game needs a graphics driver with OpenGL 3.3. {text}");
        Environment.Exit(1);
    }
}
