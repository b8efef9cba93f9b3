namespace Client.BattleView;

/// <summary>Lets time run faster for the rest of a launch that has won already: nothing is left to see but the victory.</summary>
public sealed class RollOut : Component
{
    private const double Faster = 3;

    /// <summary>Seconds of the battle in which the last blow is seen.</summary>
    private const float LastBlow = 0.5f;

    private float _sinceWon;
    private bool _hurries;
    private double _usual;

    public required NCameraEffect Eye { get; init; }

    protected override void Update()
    {
        bool won = NGlobal.MBattleField is { BattleFieldState.IsWon: true } && NGlobal.BFTurnState.BFTState == EBFTState.EBFTS_Attack;
        _sinceWon = won ? _sinceWon + Time.Delta : 0;
        bool hurries = _sinceWon > LastBlow && !Eye.IsSlow;
        if (hurries == _hurries)
            return;

        _hurries = hurries;
        if (hurries)
            Time.Scale = Faster * (_usual = Time.Scale);
        // The end of the battle may have set it already.
        else if (Time.Scale == Faster * _usual)
            Time.Scale = _usual;
    }
}
