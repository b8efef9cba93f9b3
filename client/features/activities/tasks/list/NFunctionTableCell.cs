/*
 * Draws one target of the list and answers the taps on it. DrawCell keeps only the task's ID; taps
 * look the task up again and ask the manager for its present state, not for what was drawn. When a
 * reward is to be taken, Refresh goes along as the callback, so that the table and the listeners
 * to two broadcasts follow.
 */
namespace Client.Features;

/// <summary>
/// A feature of the game in the list of targets: when it opens, what to try there and what that brings. A tap takes the
/// reward if it waits, else it leads to the feature.
/// </summary>
public sealed class NFunctionTableCell : NTableCell
{
    private int m_sysActivityId;

    [Authored] public NTableView m_tableView { get; set; } = null!;
    [Authored] public Picture m_icon { get; set; } = null!;
    [Authored] public Label m_name { get; set; } = null!;

    /// <summary>What there is to do, with its progress; <see cref="m_description"/> takes its place when the reward was taken.</summary>
    [Authored] public Node netgetObj { get; set; } = null!;
    [Authored] public Label m_notgetdescription { get; set; } = null!;
    [Authored] public Label m_number { get; set; } = null!;
    [Authored] public Bar slider { get; set; } = null!;
    [Authored] public Node sliderContent { get; set; } = null!;
    [Authored] public Label m_description { get; set; } = null!;

    [Authored] public NLuaWidgetBase m_reward { get; set; } = null!;
    [Authored] public Label m_labelNumber { get; set; } = null!;

    /// <summary>The usual ground, and what lies there while the reward waits.</summary>
    [Authored] public Node bg { get; set; } = null!;
    [Authored] public Node bg1 { get; set; } = null!;
    [Authored] public Node lightObj { get; set; } = null!;

    [Authored] public Node TipsObj { get; set; } = null!;
    [Authored] public Label TipsLabel { get; set; } = null!;
    [Authored] public Node lockObj { get; set; } = null!;
    [Authored] public Label lockTips { get; set; } = null!;

    public override void DrawCell(int index, object? data)
    {
        m_sysActivityId = data.AsInt() ?? 0;
        // The ID is already stored here, so a cell with an unknown task keeps its old look, but
        // taps on it do nothing.
        if (NGlobal.SysActivityList[m_sysActivityId] is not { } task || NGlobal.MTask is not { } tasks)
            return;

        m_icon.Load($"UITexture/TargetList/{task.UIIcon}.png", overseas: false);
        m_name.Text = TaskTexts.Name(task);
        m_notgetdescription.Text = TaskTexts.Description(task);
        m_description.Text = NManagerLanguage.TextByKeyAndValue(task.FuncionDescription);
        TipsLabel.Text = NManagerLanguage.TextByKeyAndValue(task.FunctionTips);
        // A tip left open would otherwise stay when the cell is drawn again, perhaps for another
        // task.
        CloseTips();

        bool taken = tasks.TaskIsGetAward(task.ID);
        netgetObj.SetActive(!taken);
        m_description.Node.SetActive(taken);
        if (!taken)
            ShowProgress(task, tasks);

        // The manager calls a task complete also after its reward was taken, so both have to be
        // asked.
        bool waits = !taken && tasks.TaskIsComplete(task.ID);
        lightObj.SetActive(waits);
        bg1.SetActive(waits);
        bg.SetActive(!waits);
        // There is room for one reward only: the first that isn't experience.
        if (task.GetRewardExpectExp().FirstOrDefault() is { } reward)
            TaskReward.Show(reward, m_reward, m_labelNumber);
        // The goal of a target is the number of the feature that it is about.
        ShowLock(task.GoldId);
    }

    public void GoTask() => NGlobal.MTask?.GotoTask(m_sysActivityId);

    public void OpenTips() => TipsObj.SetActive(true);

    public void CloseTips() => TipsObj.SetActive(false);

    internal void OnClick()
    {
        if (NGlobal.SysActivityList[m_sysActivityId] is not { } task || NGlobal.MTask is not { } tasks)
            return;

        // Only a complete task whose reward is still there gives it; a taken or unfinished one
        // leads to the feature.
        if (tasks.TaskIsGetAward(task.ID) || !tasks.TaskIsComplete(task.ID))
            GoTask();
        else
            TaskReward.Take(task, Refresh);
    }

    private void Refresh()
    {
        m_tableView.ReloadTable();
        NForestRoot.Broadcast("_taskActivityCurrentState");
        NForestRoot.Broadcast("init_targetListBtn", NIntent.With(("_btnInd", 2)));
    }

    private void ShowProgress(NSysActivityList task, NManagerTask tasks)
    {
        // The manager caps the value at the target, so 7 of 5 shows as 5/5 and the slider stops at
        // 1.
        int value = tasks.TaskUICompleteState(task.ID), target = tasks.TaskUITarget(task.ID);
        // The cast makes 3 of 4 give 0.75, where whole numbers would give 0. A target of 0 leaves
        // the slider empty and avoids dividing by it.
        slider.Value = target > 0 ? (float)value / target : 0;
        sliderContent.SetActive(value > 0);
        // A text from the kind, such as the one for a card not bought yet, goes before the
        // numbers.
        m_number.Text = tasks.TaskUIText(task.ID) is { Length: > 0 } text ? text : $"{value}/{target}";
    }

    private void ShowLock(int function)
    {
        bool open = NGlobal.FunctionList.IsOpenByFunctionType(function);
        lockObj.SetActive(!open);
        if (open)
            return;

        // The lobby's own reason goes first. Without a lobby, or if its tip is empty, elite levels
        // get a key of their own and the rest share one. The feature's level is passed along for
        // the text.
        string why = NContainerLobby.Instance?.NotOpenTips(function) is { Length: > 0 } tip ? tip
            : function == (int)EFunctionType.PVEElite ? "TargetList_Function__OpenCondition1"
            : "TargetList_Diamond_limitationfactor1";
        lockTips.Text = NManagerLanguage.TextByKeyAndValue(why, NGlobal.FunctionList.FunctionLevelById(function));
    }
}
