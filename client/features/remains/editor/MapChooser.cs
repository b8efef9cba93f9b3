using System.Globalization;

namespace Client.Features;

/// <summary>A row of buttons with numbers to choose from; as many numbers show as there are buttons.</summary>
public abstract class MapChooser : Component
{
    private Label[] m_btnsLabel => field ??= [.. m_btns.Select(button => button.Node.GetBelow<Label>(alsoInactive: true)!)];

    [Authored] public Button[] m_btns { get; set; } = [];

    protected abstract void Choose(int number);

    protected override void Awake()
    {
        foreach (var button in m_btns)
            EventListener.Get(button.Node).Click += _ => BtnClick(Array.IndexOf(m_btns, button));
    }

    protected void Offer(List<int> numbers)
    {
        for (int i = 0; i < m_btns.Length; i++)
        {
            m_btns[i].Node.SetActive(i < numbers.Count);
            m_btns[i].IsEnabled = true;
            m_btnsLabel[i].Text = i < numbers.Count ? numbers[i].AsText() : "";
        }
    }

    /// <summary>The button that is disabled marks what was chosen.</summary>
    protected void BtnClick(int place)
    {
        if (!m_btns[place].Node.ActiveSelf)
            return;

        for (int i = 0; i < m_btns.Length; i++)
            m_btns[i].IsEnabled = i != place;
        Choose(int.Parse(m_btnsLabel[place].Text, CultureInfo.InvariantCulture));
    }
}
