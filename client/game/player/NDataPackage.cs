namespace Client.Game;

/// <summary>
/// Mirrors one area of what the server knows. Ask with <see cref="GetData"/>: it answers the data, or requests it
/// and calls back once when it is there.
/// </summary>
public class NDataPackage
{
    private object? m_pStaticData;

    public delegate void NoParaDelegate();

    public object? m_pData { get; private set; }

    /// <summary>Waits for the data; called once.</summary>
    public NoParaDelegate? m_pDataComplete { get; set; }

    /// <summary>Called whenever the second data object is set.</summary>
    public NoParaDelegate? m_pStaticDataComplete { get; set; }

    public object? GetData(NoParaDelegate? pDataComplete = null)
    {
        if (m_pData is null)
        {
            m_pDataComplete = pDataComplete;
            RequestData();
        }

        return m_pData;
    }

    /// <summary>Goes on when the data is there, which may be at once.</summary>
    public void LoadData(Callback nextCallback)
    {
        if (m_pData != null)
            nextCallback();
        else
            GetData(() => nextCallback());
    }

    /// <summary>Stores what the server sent. Packages sort it first.</summary>
    public virtual void SetData(object? pData)
    {
        m_pData = pData;
        var complete = m_pDataComplete;
        m_pDataComplete = null;
        complete?.Invoke();
    }

    public virtual void ClearData()
    {
        m_pData = null;
        m_pDataComplete = null;
    }

    /// <summary>Asks the server; the answer ends in <see cref="SetData"/>.</summary>
    public virtual void RequestData() { }

    public void SetStaticData(object? pData)
    {
        m_pStaticData = pData;
        m_pStaticDataComplete?.Invoke();
    }

    public object? GetStaticData() => m_pStaticData;
}
