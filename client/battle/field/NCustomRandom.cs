namespace Client.Battle;

/// <summary>
/// The battle's chance. Whatever changes how a battle goes draws from one of 18 streams, each for one purpose,
/// so that the battle can be repeated from a seed, or from the values that both ends exchange once a turn.
/// </summary>
public sealed class NCustomRandom
{
    public const int StreamCount = 18;

    private const int Dir = 7, StartDirection = 17;

    private readonly SubtractiveRandom[] _streams = new SubtractiveRandom[StreamCount];
    private readonly FP[] _frozen = new FP[StreamCount];
    private TSVector2 _frozenDir;
    private int _seed;

    public NCustomRandom() => Seed = Environment.TickCount;

    /// <summary>True draws a new value at every read; false gives the exchanged value again and again.</summary>
    public bool RealCalc { get; set; } = true;

    /// <summary>Starts all streams anew. Below 20, streams can coincide.</summary>
    public int Seed
    {
        get => _seed;
        set => Sow(_seed = value);
    }

    public FP MedicKitWeightRnd => Read(0);
    public FP BoostShoesWeightRnd => Read(1);
    public FP OffShieldWeightRnd => Read(2);
    public FP AngerKitWeightRnd => Read(3);
    public FP ThunderBoltWeightRnd => Read(4);
    public FP FSkillDirRnd => Read(5);
    public FP SelectActorRnd => Read(6);
    public FP PDamageCritRatioRnd => Read(8);
    public FP MDamageCritRatioRnd => Read(9);
    public FP IDamageCritRatioRnd => Read(10);
    public FP BuffOddRnd => Read(11);
    public FP StunRatioRnd => Read(12);
    public FP SilenceRatioRnd => Read(13);
    public FP GroundedRatioRnd => Read(14);
    public FP CharmRatioRnd => Read(15);
    public FP TauntRatioRnd => Read(16);

    /// <summary>Both parts from -1 to 1; seldom of length one.</summary>
    public TSVector2 AIDirRnd
    {
        get
        {
            if (!RealCalc)
                return _frozenDir;

            var x = Range(-1, 1, _streams[Dir]);
            return new(x, Range(-1, 1, _streams[Dir]));
        }
    }

    /// <summary>In degrees.</summary>
    public FP AIStartDirectionRnd => RealCalc ? Range(0, 360, _streams[StartDirection]) : _frozen[StartDirection];

    /// <summary>
    /// One value of every stream as text. Who writes it must read it back too,
    /// since the text can lose the last bit of a value.
    /// </summary>
    public string SyncRandom
    {
        get
        {
            var fields = new string[StreamCount];
            for (int i = 0; i < StreamCount; i++)
                fields[i] = Field(i);
            return string.Join('_', fields);
        }
        set
        {
            string[] fields = value.Split('_');
            for (int i = 0; i < StreamCount; i++)
                Apply(i, i < fields.Length ? fields[i] : "");
        }
    }

    /// <summary>What tells two runs of a battle apart: the draws of a stream, or its value while it is frozen.</summary>
    public long Mark(int stream) =>
        RealCalc ? _streams[stream].Draws :
        stream == Dir ? _frozenDir.x.Raw << 32 ^ _frozenDir.y.Raw : _frozen[stream].Raw;

    /// <summary>For looks only: it differs on every device.</summary>
    public FP Value() => FP.FromFloat(Random.Shared.NextSingle() * 0.99f);

    /// <inheritdoc cref="Value"/>
    public float Range(float min, float max) => (max - min) * Value().AsFloat() + min;

    /// <inheritdoc cref="Value"/>
    public FP Range(FP min, FP max) => min + (max - min) * Value();

    private static FP Draw(SubtractiveRandom stream) => FP.FromDouble(stream.NextDouble());

    private static FP Range(FP min, FP max, SubtractiveRandom stream) => min + (max - min) * Draw(stream);

    private void Sow(int seed)
    {
        // The direction takes the seed itself, and the streams behind it close the gap.
        for (int i = 0; i < StreamCount; i++)
            _streams[i] = new(i < Dir ? seed - i - 1 : i == Dir ? seed : seed - i);
    }

    private FP Read(int stream) => RealCalc ? Draw(_streams[stream]) : _frozen[stream];

    private string Field(int stream)
    {
        if (stream != Dir)
            return (stream == StartDirection ? AIStartDirectionRnd : Read(stream)).ToString();

        var dir = AIDirRnd;
        return $"{dir.x},{dir.y}";
    }

    private void Apply(int stream, string field)
    {
        string[] parts = field.Split(',');
        // Some choose from a list by it, which has nothing beyond its end.
        if (!FP.TryParse(parts[0], out var first) || stream is not (Dir or StartDirection) && (first < 0 || first >= 1))
            throw Broken();

        if (stream != Dir)
            _frozen[stream] = first;
        else if (parts.Length > 1 && FP.TryParse(parts[1], out var second))
            _frozenDir = new(first, second);
        else
            throw Broken();

        FormatException Broken() => new($"The battle's random values can't have \"{field}\" in field {stream}.");
    }
}
