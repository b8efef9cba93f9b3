/*
 * Draws one tab from its type number and, on a tap, pushes that type and its first event to the
 * tree root. Both paths go through SwitchTemplate, which fetches the type's events anew into
 * playerEvent. The selected mark compares m_type with the root's _eventType, so it changes only
 * when HandleDraw runs.
 */
namespace Client.Features;

/// <summary>The tab of a type of events. A tap opens the first of them.</summary>
public sealed class NActivityBtnTabelCell : NTableCell2
{
    [Authored] public NTreeRoot m_treeRoot { get; set; } = null!;
    [Authored] public Picture m_btnBg { get; set; } = null!;
    [Authored] public Label m_btnName { get; set; } = null!;
    [Authored] public Sprite m_objectSelect { get; set; } = null!;

    public int m_type { get; private set; }

    public List<PlayerEvent> playerEvent { get; private set; } = [];

    public override void DrawCell(int index, object? data)
    {
        m_type = data.AsInt() ?? 0;
        HandleDraw();
    }

    public void HandleDraw()
    {
        SwitchTemplate();
        m_objectSelect.Alpha = m_type == m_treeRoot.Value<int>("_eventType") ? 1 : 0;
    }

    protected override void OnClick()
    {
        playerEvent = NGlobal.MGame.ActivityPackage.GetPlayerEventListByType(m_type);
        m_treeRoot.Push("_eventType", m_type);
        m_treeRoot.Push("_eventId", playerEvent.FirstOrDefault());
        m_treeRoot.Push("_activityBtnTabel", m_type);
        m_treeRoot.Push("_TemplateIdData", m_type);
        if (SwitchTemplate() is { } template)
            Open(template, playerEvent[0]);
    }

    /// <summary>Shows the name and the ground of the type; answers which template its events have.</summary>
    private int? SwitchTemplate()
    {
        playerEvent = NGlobal.MGame.ActivityPackage.GetPlayerEventListByType(m_type);
        // With no events the lookup uses id 0. If no row is found, the label and picture keep what
        // they had, and null makes OnClick open nothing.
        if (NGlobal.SysEvent.GetItemById(playerEvent.FirstOrDefault()?.EventId ?? 0) is not { } row)
            return null;

        m_btnName.Text = row.Event_Name;
        m_btnBg.Load($"UITexture/{row.Resource_Name}.png", overseas: false);
        return row.Template_Id;
    }

    private void Open(int template, PlayerEvent first)
    {
        // Each template takes its own kind of value: for template 4, an event with id 7 pushes 7
        // under _template_4. Other templates give null, which pushes nothing.
        object? data = template switch
        {
            1 or 3 => first,
            2 => m_type,
            4 => first.EventId,
            _ => null,
        };
        if (data != null)
            m_treeRoot.Push($"_template_{template}", data);
    }
}
