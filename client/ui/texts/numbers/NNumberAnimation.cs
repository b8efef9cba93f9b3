/*
 * Moves the label's number a little in each Update, from what it showed at the start to the
 * target, then calls back once.
 */
namespace Client.Ui;

/// <summary>Lets a label count from its present number to another.</summary>
public sealed class NNumberAnimation : Component
{
    private int _old_num;
    private int _target_num;
    private bool isani;
    private float curTime;
    private Callback? callback;

    [Authored] public Label number { get; set; } = null!;

    /// <summary>Seconds.</summary>
    [Authored] public float lerpTime { get; set; } = 3;

    public int TargetNumber
    {
        set
        {
            // The start is read from the label itself; a text that isn't a plain whole number
            // gives 0.
            int.TryParse(number.Text, out _old_num);
            (_target_num, curTime, isani) = (value, 0, true);
        }
    }

    /// <summary>Shows a number at once.</summary>
    public int InitNumber
    {
        set
        {
            (_target_num, isani) = (value, false);
            number.Text = value.AsText();
        }
    }

    /// <param name="cb">Called when the number is reached.</param>
    public void SetTargetNumber(int num, Callback? cb)
    {
        TargetNumber = num;
        callback = cb;
    }

    public void SetNull()
    {
        (_old_num, _target_num, isani) = (0, 0, false);
        number.Text = "";
    }

    /// <summary>
    /// Ends the count on the target or back on the start, without calling back.
    /// </summary>
    public void StopAnimation(bool istarget)
    {
        isani = false;
        number.Text = (istarget ? _target_num : _old_num).AsText();
    }

    protected override void Update()
    {
        if (!isani)
            return;

        double share = lerpTime > 0 ? Math.Clamp(curTime / lerpTime, 0, 1) : 1;
        curTime += Time.Delta;
        // From 100 to 200 in 3 seconds, 1.5 seconds give 150; double keeps the difference of two
        // far-apart ints from overflowing.
        number.Text = ((int)(_old_num + ((double)_target_num - _old_num) * share)).AsText();
        if (share < 1)
            return;

        // Cleared before the callback, so that the callback can start another count.
        isani = false;
        callback?.Invoke();
    }
}
