/*
 * Keeps an index that the two buttons move by one, and hides the button that would lead past an
 * end. Both go through Step, which shows the new index before it calls the callback and then the
 * script function, so these already read the new one. SetCurrentIndex goes straight to Show and
 * calls neither.
 */
namespace Client.Ui;

/// <summary>Steps through numbers from 0 and tells of each step that the player makes.</summary>
public sealed class NChooseBoxEx : Component
{
    private Callback? luacallback;
    private ScriptFunction? luafunction;
    private object? luaObject;

    [Authored] public int maxCount { get; set; }
    [Authored] public Button leftBtn { get; set; } = null!;
    [Authored] public Button rightBtn { get; set; } = null!;

    public int nowIndex { get; private set; }

    public void RegisterCallback(Callback callback) => luacallback = callback;

    /// <param name="lobject">The function gets it as its only argument.</param>
    public void RegisterLuaFunction(object? lobject, ScriptFunction function) => (luaObject, luafunction) = (lobject, function);

    public void SetCurrentIndex(int index)
    {
        // An index outside the range is ignored and the present one stays.
        if (index >= 0 && index < maxCount)
            Show(index);
    }

    public void OnLeft()
    {
        if (nowIndex > 0 && maxCount != 0)
            Step(-1);
    }

    public void OnRight()
    {
        if (nowIndex < maxCount - 1)
            Step(1);
    }

    public int GetNowIndex() => nowIndex;

    protected override void OnDestroy() => (luacallback, luafunction, luaObject) = (null, null, null);

    private void Step(int by)
    {
        Show(nowIndex + by);
        luacallback?.Invoke();
        luafunction?.Invoke(luaObject);
    }

    private void Show(int index)
    {
        nowIndex = index;
        // With maxCount 3, index 0 shows only the right button, 1 both and 2 only the left.
        leftBtn.Node.SetActive(index > 0);
        rightBtn.Node.SetActive(index < maxCount - 1);
    }
}
