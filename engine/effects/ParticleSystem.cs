/*
 * Sends, moves and draws particles that it keeps in one array. Play sets the clock; from then on
 * LateUpdate first moves what flies and then sends what has become due, until the duration is over
 * or Stop is called. Draw hands the living particles to ParticleQuads. Places and speeds are in
 * the node's space if Local is set and in the world's otherwise, and moving, sending and drawing
 * must agree on that.
 */
using System.Numerics;

namespace Engine;

/// <summary>Sends out small pictures. What it sends is set once; it starts by itself unless told otherwise.</summary>
public sealed class ParticleSystem : Renderer
{
    /// <summary>
    /// At this count Send drops what is too much; it isn't made up for later.
    /// </summary>
    private const int Most = 1000;

    /// <summary>
    /// Systems without materials of their own share this one, so a change to it shows in all of
    /// them.
    /// </summary>
    private static readonly Material Plain = new("Particle/Blend") { MainTexture = EffectPictures.Find("dot") };

    /// <summary>
    /// The first _count entries are alive, in no lasting order; what lies behind them is left over.
    /// </summary>
    private Particle[] _all = [];
    private int _count;
    /// <summary>
    /// Seconds since the start of this round, below zero during the delay.
    /// </summary>
    private float _time;
    /// <summary>
    /// The fraction of a particle that Rate has earned but that is not sent yet.
    /// </summary>
    private float _due;

    public ParticleSystem() => SharedMaterials = [Plain];

    /// <summary>Seconds before the first particle.</summary>
    [Authored] public float StartDelayMultiplier { get; set; }

    /// <summary>Particles are sent for this long, then again if it <see cref="Loops"/>.</summary>
    [Authored] public float Duration { get; set; } = 1;

    [Authored] public bool Loops { get; set; }
    [Authored] public bool PlayAutomatically { get; set; } = true;

    /// <summary>Particles a second.</summary>
    [Authored] public float Rate { get; set; }

    /// <summary>Particles at once, <see cref="BurstAt"/> seconds after the start.</summary>
    [Authored] public int Burst { get; set; }
    [Authored] public float BurstAt { get; set; }

    [Authored] public Source Source { get; set; }

    /// <summary>The size of the source; a box takes all three.</summary>
    [Authored] public Vector3 Extent { get; set; }

    /// <summary>The opening of a cone in degrees.</summary>
    [Authored] public float Angle { get; set; } = 30;

    [Authored] public Between Life { get; set; } = 1;
    [Authored] public Between Speed { get; set; }
    [Authored] public Between Size { get; set; } = 1;
    [Authored] public Between Turn { get; set; }

    /// <summary>Degrees a second.</summary>
    [Authored] public Between Spin { get; set; }

    [Authored] public Fade SizeOverLife { get; set; } = 1;
    [Authored] public ColorFade Color { get; set; } = Engine.Color.White;

    /// <summary>Speed gained downwards each second.</summary>
    [Authored] public float Gravity { get; set; }

    /// <summary>The part of the speed that is lost each second.</summary>
    [Authored] public float Drag { get; set; }

    /// <summary>Speed along the node's y that is added to all.</summary>
    [Authored] public float Rise { get; set; }

    /// <summary>Particles move along with the node.</summary>
    [Authored] public bool Local { get; set; }

    [Authored] public Facing Facing { get; set; }

    /// <summary>How much longer than wide stretched particles are.</summary>
    [Authored] public float Stretch { get; set; } = 3;

    /// <summary>Pictures in the texture, side by side, that a particle shows one after the other.</summary>
    [Authored] public int Frames { get; set; } = 1;

    /// <summary>Only the node's own scale counts, not those above it.</summary>
    [Authored] public bool LocalScaling { get; set; }

    public bool Emitting { get; private set; }
    public int Count => _count;

    public override bool IsBlank => _count == 0 || SharedMaterials.Length == 0;

    private Vector3 Scale => LocalScaling ? Node.LocalScale : Node.Scale;

    /// <summary>
    /// Starts the clock anew, even in the middle of a round. Particles that already fly stay.
    /// </summary>
    public void Play()
    {
        Emitting = true;
        _time = -StartDelayMultiplier;
        _due = 0;
    }

    /// <summary>Sends no more; what flies lives on.</summary>
    public void Stop() => Emitting = false;

    public void Clear() => _count = 0;

    public bool IsAlive(bool children = true)
    {
        if (Emitting || _count > 0)
            return true;

        return children && AnyAliveBelow(Node);

        static bool AnyAliveBelow(Node node)
        {
            foreach (var child in node.Children)
            {
                // The child answers only for itself, because the walk goes on below it anyway.
                if (child.Get<ParticleSystem>() is { } system && system.IsAlive(children: false) || AnyAliveBelow(child))
                    return true;
            }

            return false;
        }
    }

    protected internal override void OnEnable()
    {
        if (PlayAutomatically)
            Play();
    }

    protected internal override void OnDisable()
    {
        Stop();
        // Stop alone would leave particles that show up again when the system is enabled.
        Clear();
    }

    protected internal override void LateUpdate()
    {
        float delta = Time.Delta;
        // Moving comes first, so that new particles are drawn once at their start with age 0.
        Move(delta);
        if (Emitting)
            Emit(delta);
    }

    public override void Draw(ICanvas canvas)
    {
        var place = Matrix4x4.Identity;
        if (Local)
        {
            // Local particles are scaled, turned and then shifted at each draw, and so follow the
            // node. The others are in world space already and need the identity.
            place = Matrix4x4.CreateScale(Scale) * Matrix4x4.CreateFromQuaternion(Node.Rotation);
            place.Translation = (Vector3)Node.Position;
        }

        ParticleQuads.Draw(canvas, this, _all.AsSpan(0, _count), place, Scale.X);
    }

    private void Move(float delta)
    {
        // Local particles get their scale from the matrix in Draw, so scaling the pull here would
        // count it twice. Their pull also goes down the node's y, not the world's.
        var pull = new Vector3(0, -Gravity * (Local ? 1 : Scale.Y) * delta, 0);
        // With a Drag of 2 and 0.1 seconds, 0.8 of the speed stays. In a very long frame the
        // result would be negative and turn the flight around, hence the limit.
        float keep = MathF.Max(0, 1 - Drag * delta);
        for (int i = 0; i < _count;)
        {
            ref var p = ref _all[i];
            p.Age += delta;
            if (p.Age >= p.Life)
            {
                // The last particle fills the gap, and i stays where it is, since that one hasn't
                // been moved in this frame yet.
                p = _all[--_count];
                continue;
            }

            p.Speed = p.Speed * keep + pull;
            p.Place += p.Speed * delta;
            p.Turn += p.Spin * delta;
            i++;
        }
    }

    private void Emit(float delta)
    {
        float before = _time;
        _time += delta;
        if (_time < 0)
            return;

        // True only in the frame that passes BurstAt. With BurstAt 0 and no delay, that is the
        // first frame whose delta is above zero.
        if (before <= BurstAt && _time > BurstAt)
            Send(Burst);
        // In the frame that ends the delay only the time after it counts: from -0.01 with a delta
        // of 0.03, that is 0.02 seconds.
        _due += Rate * MathF.Min(delta, _time);
        Send((int)_due);
        // A Rate of 30 over 0.05 seconds makes 1.5 due: one is sent and 0.5 waits for the next
        // frame.
        _due -= (int)_due;

        // A system that only bursts and doesn't loop is done once the burst is out, without
        // waiting for Duration.
        bool more = Rate > 0 || Loops || _time <= BurstAt;
        if (_time < Duration && more)
            return;

        if (!Loops)
        {
            Stop();
            return;
        }

        // What runs over counts for the next round, so that loops don't drift.
        _time -= Duration;
        // If the new round is past BurstAt already, the test above would miss it in the next
        // frame. With Duration 1 and BurstAt 0, a time of 1.02 becomes 0.02 and the burst goes out
        // now.
        if (_time > BurstAt)
            Send(Burst);
    }

    private void Send(int count)
    {
        count = Math.Min(count, Most - _count);
        if (count <= 0)
            return;

        if (_count + count > _all.Length)
            Array.Resize(ref _all, Math.Max(_count + count, _all.Length * 2));

        var random = Loop.Current.Part<EffectRandom>();
        var scale = Scale;
        var turn = Node.Rotation;
        var middle = (Vector3)Node.Position;
        for (int i = 0; i < count; i++)
        {
            var (from, along) = Start(random);
            float speed = Speed.Draw(random);
            // Rise is added before the turn below, which is why it follows the node's y.
            var flight = along * speed + new Vector3(0, Rise, 0);
            // Without Local, place and speed are taken into the world here, once, so later moves
            // of the node don't touch them.
            _all[_count++] = new()
            {
                Place = Local ? from : middle + Vector3.Transform(from * scale, turn),
                Speed = Local ? flight : Vector3.Transform(flight * scale, turn),
                Life = MathF.Max(0.01f, Life.Draw(random)),
                Size = Size.Draw(random),
                Turn = Turn.Draw(random),
                Spin = Spin.Draw(random),
            };
        }
    }

    /// <summary>
    /// Gives a place in the node's space, stretched by Extent, and a direction of length 1 that
    /// Send multiplies by the speed.
    /// </summary>
    private (Vector3 From, Vector3 Along) Start(Random random)
    {
        switch (Source)
        {
            case Source.Ring:
                var (x, z) = MathF.SinCos(random.NextSingle() * MathF.Tau);
                return (new Vector3(x, 0, z) * Extent, new(x, 0, z));
            case Source.Cone:
                var (side, ahead) = MathF.SinCos(random.NextSingle() * MathF.Tau);
                // The root spreads places evenly over the disc: a quarter of them fall within half
                // the radius. The same number tilts the flight, from straight up in the middle to
                // half of Angle at the edge.
                float open = MathF.Sqrt(random.NextSingle());
                var (out_, up) = MathF.SinCos(float.DegreesToRadians(Angle / 2) * open);
                return (new Vector3(side, 0, ahead) * open * Extent, new(side * out_, up, ahead * out_));
            case Source.Box:
                // Each axis runs from -1 to 1, so Extent is half the box's side.
                return ((new Vector3(random.NextSingle(), random.NextSingle(), random.NextSingle()) * 2 - Vector3.One) * Extent, Vector3.UnitY);
            default:
                float height = random.NextSingle() * 2 - 1;
                var (s, c) = MathF.SinCos(random.NextSingle() * MathF.Tau);
                // The circle's radius at this height, such as 0.8 at 0.6. Even heights give even
                // directions over the whole ball.
                float around = MathF.Sqrt(1 - height * height);
                var direction = new Vector3(s * around, height, c * around);
                // The cube root fills the ball evenly instead of crowding its middle. A point
                // starts at zero and uses only the direction.
                return (Source == Source.Ball ? direction * Extent * MathF.Cbrt(random.NextSingle()) : default, direction);
        }
    }
}
