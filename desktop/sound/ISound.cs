namespace Desktop;

/// <summary>One playing of a clip.</summary>
internal interface ISound : IDisposable
{
    /// <summary>Called at the start and then in every frame.</summary>
    void Follow(Voice voice);
}
