using System.Numerics;

namespace Client.Ui;

/// <summary>Throws the pictures below it through the air like scraps of paper, each in a way of its own, whenever it shows.</summary>
public sealed class PaperScraps : Component
{
    private Flight[] _flights = [];
    private float _time;

    /// <summary>Seconds before a scrap flies.</summary>
    [Authored] public Between Delay { get; set; }

    /// <summary>How far beside its place a scrap begins.</summary>
    [Authored] public Between Aside { get; set; }

    /// <summary>Speed towards the middle of the screen, and upwards.</summary>
    [Authored] public Between Inwards { get; set; }
    [Authored] public Between Upwards { get; set; }

    /// <summary>Speed gained downwards each second.</summary>
    [Authored] public float Gravity { get; set; }

    /// <summary>Degrees a second.</summary>
    [Authored] public Between Spin { get; set; }

    protected override void Awake() =>
        _flights = [.. Node.Children.Select(scrap => new Flight(scrap, (Vector3)scrap.LocalPosition))];

    protected override void OnEnable()
    {
        _time = 0;
        for (int i = 0; i < _flights.Length; i++)
        {
            var place = _flights[i].Place;
            _flights[i] = _flights[i] with
            {
                Delay = Delay.Draw(Random.Shared),
                Start = place with { X = place.X + Aside.Draw(Random.Shared) },
                Speed = new(-MathF.Sign(place.X) * Inwards.Draw(Random.Shared), Upwards.Draw(Random.Shared), 0),
                Spin = Spin.Draw(Random.Shared),
            };
        }

        Update();
    }

    protected override void Update()
    {
        _time += Time.Delta;
        foreach (var (scrap, _, delay, start, speed, spin) in _flights)
        {
            float flown = Math.Max(0, _time - delay);
            scrap.LocalPosition = start + speed * flown - new Vector3(0, Gravity * flown * flown / 2, 0);
            scrap.LocalEuler = new(0, 0, spin * flown);
        }
    }

    private readonly record struct Flight(Node Scrap, Vector3 Place, float Delay = 0, Vector3 Start = default, Vector3 Speed = default, float Spin = 0);
}
