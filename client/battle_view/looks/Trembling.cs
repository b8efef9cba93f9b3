using System.Numerics;

namespace Client.BattleView;

/// <summary>Lets a figure tremble while its hero takes aim.</summary>
internal sealed class Trembling : Component
{
    public float Amplitude { get; set; }

    protected override void Update()
    {
        float away = Amplitude * (2 * Random.Shared.NextSingle() - 1);
        Node.LocalPosition = new Vector3(away, 0, away);
    }
}
