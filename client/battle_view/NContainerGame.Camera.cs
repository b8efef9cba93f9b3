using System.Numerics;

namespace Client.BattleView;

/// <summary>The world goes by, the camera turns and shakes.</summary>
public sealed partial class NContainerGame
{
    private double _stillFrom;

    public void FieldAdvances(FP distance, FP seconds)
    {
        // The battle stays where it is, and the world goes by: a whole piece of scenery for each phase.
        double depth = scenery.Depth, goal = -_phase * depth;
        if (_phase == 0)
            way.LocalPosition = new(0, 0, distance.AsDouble());
        else
            Node.Get<NTerrain>()?.MoveOn(seconds.AsFloat());
        scenery.NextVisibleBlock(new(0, 0, way.LocalPosition.Z - goal));
        Move.To(way, new(0, 0, goal), seconds.AsFloat(), Ease.QuadInOut, local: true);
    }

    public void CameraRotates(bool toAttack, FP seconds)
    {
        track.MoveNow(toAttack, room: Mode.IsRealTime);
        if (Mode.IsRealTime && !toAttack)
        {
            // Whoever watches from over there sees the same as the other one, and has the sun behind as well.
            scenery.Node.LocalEuler = new(0, 180, 0);
            eye.Node.Get<Camera>()!.Sun *= new Vector3(-1, 1, -1);
        }

        Invoke(track.MoveEnd, seconds.AsFloat());
    }

    public void ShakeCamera(TSVector amplitude, FP seconds) =>
        Shake(new(amplitude.x.AsFloat(), amplitude.y.AsFloat(), amplitude.z.AsFloat()), seconds.AsFloat());

    /// <summary>Lets a strong blow be felt, unless the table shakes already or somebody aims.</summary>
    public void Jolt()
    {
        if (Time.Now >= _stillFrom && NGlobal.MPhase.ActiveActor?.CurState != EActorState.EAS_Aim)
            Shake(new(0.06f, 0.02f, 0.06f), 0.2f);
    }

    public void FinalBlow() => eye.Do();

    private void Shake(Vector3 amount, float seconds)
    {
        _stillFrom = Time.Now + seconds;
        Move.Shake(eye.Node, amount, seconds);
    }
}
