namespace Client.Ui;

/// <summary>Base of leaves whose value is the number of one of several presets.</summary>
public abstract class PresetLeaf<T> : NTreeLeaf
{
    protected abstract T[] Presets { get; }

    /// <summary>What is reported when there are fewer: {0} is the number asked for, {1} how many there are.</summary>
    protected abstract string Lacking { get; }

    protected sealed override void TreeData(string? eventKey, object? data)
    {
        if (data.AsInt() is not (>= 0 and var index))
            return;

        if (index < Presets.Length)
            Take(Presets[index]);
        else
            Log.Info(string.Format(Lacking, index, Presets.Length));
    }

    protected abstract void Take(T preset);
}
