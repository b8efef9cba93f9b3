using System.Text;

namespace Desktop;

/// <summary>The terminal that the program was started from. Some close it and play on; then there is nobody to tell anything, which is no fault.</summary>
internal sealed class Terminal(TextWriter terminal) : TextWriter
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
