namespace Client.Features;

/// <summary>Puts the buttons below it in a ring, the first one at its foot.</summary>
public sealed class NUIFortPopButtonAnimation : Component
{
    private const double Radius = 50;

    public void ReSortButtons()
    {
        var buttons = Node.GetAllBelow<NUIFortPopButton>();
        for (int i = 0; i < buttons.Count; i++)
        {
            double angle = 2 * Math.PI / buttons.Count * i - Math.PI / 2;
            buttons[i].Node.LocalPosition = new(Radius * Math.Cos(angle), Radius * Math.Sin(angle), 0);
        }
    }
}
