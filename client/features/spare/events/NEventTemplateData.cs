namespace Client.Features;

/// <summary>Shows the template that the events of a type have.</summary>
public sealed class NEventTemplateData : NTreeLeaf
{
    /// <summary>In the order of the templates' ids, which begin with 1.</summary>
    [Authored] public Node[] m_obj { get; set; } = [];

    protected override void TreeData(string? eventKey, object? data)
    {
        if (NGlobal.MGame.ActivityPackage.GetPlayerEventListByType(data.AsInt() ?? 0).FirstOrDefault() is not { } first
            || NGlobal.SysEvent.GetItemById(first.EventId) is not { } row)
        {
            return;
        }

        m_obj.ShowOnly(row.Template_Id - 1);
        Push("_eventType", row.type);
        Push("_eventId", first);
    }
}
