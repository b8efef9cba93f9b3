/*
 * Steps through a list of texts, keeping index, label and buttons in step through one private
 * method. Texts are added first and InitList is called after them, since adding alone refreshes
 * nothing.
 */
namespace Client.Ui;

/// <summary>Shows one text of a list, with a button to either side.</summary>
public sealed class NChooseBox : Component
{
    [Authored] public List<string> strList { get; set; } = [];
    [Authored] public Label showText { get; set; } = null!;
    [Authored] public Button leftBtn { get; set; } = null!;
    [Authored] public Button rightBtn { get; set; } = null!;

    public int nowIndex { get; private set; }

    public void AddText(string str) => strList.Add(str);

    public void InitList()
    {
        if (strList.Count > 0)
        {
            Show(0);
            return;
        }

        nowIndex = 0;
        showText.Text = "";
        leftBtn.IsEnabled = rightBtn.IsEnabled = false;
    }

    public void SetCurrentIndex(int index) => Show(index);

    public void OnLeft() => Show(nowIndex - 1);

    public void OnRight() => Show(nowIndex + 1);

    public int GetNowIndex() => nowIndex;

    public string GetNowText() => showText.Text;

    private void Show(int index)
    {
        // An index outside the list changes nothing, so stepping past either end keeps the current
        // text.
        if (index < 0 || index >= strList.Count)
            return;

        nowIndex = index;
        showText.Text = strList[index];
        leftBtn.IsEnabled = index > 0;
        // With three texts, index 2 turns the right button off, as 2 < 2 is false.
        rightBtn.IsEnabled = index < strList.Count - 1;
    }
}
