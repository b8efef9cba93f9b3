/*
 * Collects each camera's items afresh and writes them as text, without drawing. The lines follow
 * the sorted order, so the first thing listed under a camera is the first it would draw.
 */
using System.Text;

namespace Engine;

/// <summary>Lists for developers what all cameras draw: order, place in the tree, alpha and clip.</summary>
public static class DrawingText
{
    public static string Write()
    {
        var text = new StringBuilder();
        // A list of its own leaves the one used for drawing untouched.
        var list = new DrawList();
        foreach (var camera in Loop.Current.Part<Cameras>().All)
        {
            list.Collect(camera);
            text.AppendLine($"{camera.Node.FullPath}: {list.Items.Count} things as queue, panel depth, depth, side");
            foreach (var (key, drawable, clip) in list.Items)
            {
                text.Append($"  {key.Queue} {key.PanelDepth} {key.Depth} {key.Side}  {drawable.Node.FullPath} {drawable.GetType().Name}");
                // Alpha and clip appear only where they have an effect.
                if (drawable is IFades { FinalAlpha: < 1 } faded)
                    text.Append($" alpha {faded.FinalAlpha:0.##}");
                if (clip is { } area)
                    text.Append($" within {area.X:0.##},{area.Y:0.##} {area.Width:0.##}x{area.Height:0.##}");
                text.AppendLine();
            }
        }

        return text.ToString();
    }
}
