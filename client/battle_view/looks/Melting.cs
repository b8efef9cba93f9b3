/*
 * Lowers _Melt on the model's materials from 1 towards 0 over Seconds, then destroys its own node.
 */
namespace Client.BattleView;

/// <summary>Lets a fallen figure dissolve and takes it away.</summary>
internal sealed class Melting : Component
{
    private float _elapsed;

    public NModel? Model { get; init; }
    public float Seconds { get; init; }

    protected override void Update()
    {
        _elapsed += Time.Delta;
        foreach (var renderer in Model?.Renderers ?? [])
        {
            // With Seconds at 2, half a second gives 0.75; the last frame may fall below 0.
            foreach (var material in renderer.Materials)
                material.Set("_Melt", 1 - _elapsed / Seconds);
        }

        if (_elapsed >= Seconds)
            Node.Destroy();
    }
}
