using System.Collections;

namespace Client.Ui;

/// <summary>Shows the time that is left of something that the scripts know, and calls back when it is over.</summary>
public sealed class NUICommonCountdown : Component
{
    private Color normalColor;
    private int m_countdown;
    private TimeFormat? m_timeFormat;
    private string m_timeFormatString = "";
    private string m_prefixString = "";
    private string m_backfixString = "";

    [Authored] public TimeType timeTypeStyle { get; set; }
    [Authored] public Label countdownLabel { get; set; } = null!;

    /// <summary>Keys of texts: before the time, after it, and how it is written.</summary>
    [Authored] public string prefixStringKeyInCn { get; set; } = "";
    [Authored] public string backStringKeyInCn { get; set; } = "";
    [Authored] public string timeFormatKeyInCn { get; set; } = "";

    /// <summary>What the scripts are asked for, and with what.</summary>
    [Authored] public string systemName { get; set; } = "";
    [Authored] public List<object> GetTimeFunctionParam { get; set; } = [];

    [Authored] public bool autoRunOnEnable { get; set; } = true;

    /// <summary>In the last seconds the text has another colour.</summary>
    [Authored] public bool needChangeColor { get; set; }
    [Authored] public int ChangeColorTime { get; set; }
    [Authored] public Color ChangeColor { get; set; } = Color.White;

    /// <summary>What is called at the end: an operation of a component, or a function of the scripts, global or of its object.</summary>
    [Authored(Optional = true)] public Component? countdownFinishCallback { get; set; }
    [Authored] public string callbackFunctionName { get; set; } = "";
    [Authored] public bool isLuaFunction { get; set; } = true;
    [Authored] public bool isCallByObj { get; set; }

    public void StartCountdown()
    {
        int time = LuaScriptMgr.Instance is { } scripts ? scripts.CallLuaFunction<int>("GetCountdownTime", systemName, GetTimeFunctionParam) : 0;
        m_countdown = Math.Max(0, timeTypeStyle == TimeType.EndTime ? time - NGlobal.MGame.ServerTime() : time);
        if (timeFormatKeyInCn.Length == 0)
        {
            Log.Error("TimeFormatKeyInCn must't null");
            return;
        }

        m_timeFormatString = NManagerLanguage.Instance.TextNoArabic(timeFormatKeyInCn);
        if (m_timeFormatString.Length == 0)
        {
            Log.Error($"TimeFormatKeyInCn isn't found in cn.bytes, key = {timeFormatKeyInCn}");
            return;
        }

        m_timeFormat = timeTypeStyle == TimeType.CDTime ? null : new(m_timeFormatString);
        m_prefixString = TextOf(prefixStringKeyInCn);
        m_backfixString = TextOf(backStringKeyInCn);
        Show();
        StopCountdown();
        StartRoutine(Tick());
    }

    /// <summary>Starts with something to ask the scripts about.</summary>
    public void StartCountdown(object parameter)
    {
        GetTimeFunctionParam = [parameter];
        StartCountdown();
    }

    public void StopCountdown() => StopRoutines();

    /// <summary>The text for a number of seconds, without what stands around it.</summary>
    public string ParserCountdown(int countdown) =>
        m_timeFormat?.Write(countdown) ?? m_timeFormatString.Replace("%t", countdown.AsText(), StringComparison.Ordinal);

    protected override void Awake() => normalColor = countdownLabel.Color;

    protected override void OnEnable()
    {
        if (autoRunOnEnable)
            StartCountdown();
    }

    private static string TextOf(string key) => key.Length == 0 ? "" : NManagerLanguage.TextByKeyAndValue(key);

    private void Show() => countdownLabel.Text = m_prefixString + ParserCountdown(m_countdown) + m_backfixString;

    private IEnumerator Tick()
    {
        while (m_countdown > 0)
        {
            yield return 1f;
            m_countdown--;
            countdownLabel.Color = needChangeColor && m_countdown <= ChangeColorTime ? ChangeColor : normalColor;
            Show();
        }

        Finish();
    }

    private void Finish()
    {
        if (countdownFinishCallback is not { } target || callbackFunctionName.Length == 0)
            return;

        // Templates name a node, and the first of its components may be another one.
        if (!isLuaFunction)
            target.Node.Send(callbackFunctionName);
        else if (isCallByObj)
            LuaScriptMgr.Instance?.CallOjectLuaFunction(target, callbackFunctionName);
        else
            LuaScriptMgr.Instance?.CallLuaFunction(callbackFunctionName);
    }
}
