namespace Client.Scene;

/// <summary>The player's switches. The server hears of them when the panel closes, if anything has changed.</summary>
public sealed class UIPlayerSetting : NViewBase
{
    private int? m_setValue;

    public override void OpenPanel(NIntent? data)
    {
        m_setValue = NGlobal.MGame.AllSetValue();
        base.OpenPanel(data);
    }

    public override void ClosePanel()
    {
        base.ClosePanel();
        if (m_setValue is { } before && before != NGlobal.MGame.AllSetValue())
            NRequest.SetRequest(null);
        m_setValue = null;
    }
}
