namespace Client.Battle;

/// <summary>As the trial of heroes, but the player launches both sides.</summary>
public sealed class NHeroDemoPVPTestState : NHeroDemoState
{
    protected override bool IsPlayed(NActor actor) => Field.AutoBattle;
}
