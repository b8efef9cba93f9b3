/*
 * Switches on the first count nodes of an array and switches off the rest.
 */
namespace Client.Ui;

/// <summary>Shows a number of stars.</summary>
public sealed class NStarControl : Component
{
    [Authored] public Node[] star { get; set; } = [];

    public void SetStartCount(int count)
    {
        for (int i = 0; i < star.Length; i++)
            star[i].SetActive(i < count);
    }
}
