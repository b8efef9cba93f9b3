namespace Client.Config;

/// <summary>Adds up what the steps of a thing's growth give, by the numbers of the stats.</summary>
public sealed class PropertySum
{
    private static readonly FP Noticed = FP.FromFloat(0.09f);

    private readonly FP[] _sums = new FP[NConstValue.ToFightNumParams.Length];
    private readonly List<int> _types = [];
    private readonly List<FP> _values = [];

    /// <summary>The stats with something to speak of.</summary>
    public IEnumerable<(int Type, FP Value)> Gains => _sums.Select((sum, i) => (i + 1, sum)).Where(gain => gain.sum > Noticed);

    /// <summary>What the gains are worth in a hero's fighting strength.</summary>
    public FP Power => Gains.Aggregate(FP.Zero, (power, gain) => power + gain.Value * NConstValue.ToFightNumParams[gain.Type - 1]);

    public PropertySum Add(NDataAllProperty? properties, FP times)
    {
        if (properties is null || times <= FP.Zero)
            return this;

        properties.GetValidProperty(_types, _values);
        foreach (var (type, value) in _types.Zip(_values))
            _sums[type - 1] += value * times;
        return this;
    }

    /// <summary>Adds what another sum has to speak of.</summary>
    public PropertySum Add(PropertySum other)
    {
        foreach (var (type, value) in other.Gains)
            _sums[type - 1] += value;
        return this;
    }

    /// <summary>Hands the gains to a script.</summary>
    public void Fill(List<int> types, List<FP> values)
    {
        types.Clear();
        values.Clear();
        foreach (var (type, value) in Gains)
        {
            types.Add(type);
            values.Add(value);
        }
    }
}
