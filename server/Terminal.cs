using System.Text;

namespace Server;

/// <summary>The terminal that the game or the server was started from. Some close it and go on; then there is nobody to tell anything, which is no fault.</summary>
public sealed class Terminal(TextWriter terminal) : TextWriter
{
    public override Encoding Encoding => terminal.Encoding;

    public override void Write(char value) => Write(value.ToString());

    public override void Write(string? value)
    {
        try
        {
            terminal.Write(value);
        }
        catch (IOException)
        {
        }
    }
}
