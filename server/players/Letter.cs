namespace Server;

internal sealed class Letter
{
    public int Id { get; set; }
    public int Text { get; set; }
    public long Written { get; set; }
    public bool Read { get; set; }
}
