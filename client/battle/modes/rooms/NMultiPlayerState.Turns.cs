using System.Globalization;

namespace Client.Battle;

/// <summary>The turns: aims and launches that go to the others, those that come from them, and the time there is for each.</summary>
public abstract partial class NMultiPlayerState
{
    /// <summary>How often the others hear of an aim, in seconds of real time.</summary>
    private const double AimBeat = 0.5;

    /// <summary>The seconds that a launch of the last moment may take to the host, also on a slow line.</summary>
    private const int LongestWay = 4;

    private const int LongestDrag = 100_000;

    private static readonly FP SmoothAimTime = FP.FromFloat(0.5f);

    private readonly LaunchCountdown _countdown = new();

    private TSVector2 _lastDir;
    private TSVector2 _curDir;
    private FP? _aimed;

    /// <summary>Where the player here aims, until the others are told.</summary>
    private TSVector2? _untold;
    private int _aimBeats;

    /// <summary>
    /// What others have launched, until the hero here is ready for it too. Everybody launches only heroes of their own, and only until all
    /// meet again. The server hands on all that is said in one order, so everybody agrees on what came in time.
    /// </summary>
    private readonly List<(NMultiPlayer By, TSVector2 Direction, bool Skill)> _launches = [];

    /// <summary>The place of the launch for the hero whose turn it is; negative while there is none.</summary>
    private int Launched => _launches.FindIndex(static launch => launch.By.Has(Phase.ActiveActor));

    /// <summary>
    /// The host, or whose turn it is, has gone on to where all meet. If there is no launch by then, none will come: its word was lost or made no sense,
    /// or somebody keeps it back.
    /// </summary>
    private bool IsTurnOver
    {
        get
        {
            foreach (var player in m_pMultiPlayerDict.Values)
            {
                if (player.SyncData && (player.PlayerID == HostID || player.Has(Phase.ActiveActor)))
                    return true;
            }

            return false;
        }
    }

    public override void BeginTurn(NActor pActor)
    {
        _untold = null;
        _countdown.Begin(pActor);
        if (MyTurn())
        {
            Field.ClearControlState(EControlState.ECS_GAME);
            // It would lie over the heroes, and the time runs.
            View.SetBarrageSelect(false);
            if (!IsRealTime)
                View.ChangeStageState(EStageState.ESS_MPVEMyTurn);
        }
        else
        {
            Field.SetControlState(EControlState.ECS_GAME);
        }

        base.BeginTurn(pActor);
    }

    /// <summary>Nobody plays for a player here.</summary>
    public override TSVector2 AutoBattle(NActor pActor) => TSVector2.zero;

    public override void Aim(TSVector2 vDir) => _untold = vDir;

    public override void Attack(TSVector2 vDir, bool bRun)
    {
        if (MyTurn() && Phase.ActiveActor is NActorHero hero)
            Relay(EGameDataType.EAttack, string.Join(';', PlayerID, Text(vDir), hero.CanASkill, bRun));
        if (bRun)
            EndFinalCountdown();
    }

    public override TSVector2 AsTold(TSVector2 direction) => Direction(Text(direction));

    /// <summary>The player has armed a hero's skill, or disarmed it.</summary>
    public void RequestPushUseSkill() =>
        Relay(EGameDataType.EUIUseSkill, (Phase.ActiveActor as NActorHero)?.ActorIndex.AsText() ?? "-1");

    /// <summary>Calls a phrase to the others; <paramref name="called"/> hears when they have it.</summary>
    /// <param name="text">The key of its text.</param>
    public void Call(string text, Callback called)
    {
        int seat = m_pMultiPlayerDict[PlayerID].PlayerIndex;
        Relay(EGameDataType.EBarrage, string.Create(CultureInfo.InvariantCulture, $"{seat};{text}"), _ =>
        {
            View.SetBarrageText(seat, text.AsInt() ?? 0);
            called();
        });
    }

    /// <summary>The others also see an aim that rests. On a slow line the launch would come too late behind all the aims before it.</summary>
    protected override void Update()
    {
        int beats = (int)(Time.Unscaled / AimBeat);
        if (beats == _aimBeats)
            return;

        _aimBeats = beats;
        if (_untold is not { } direction || Net.GameSending || !MyTurn() || Phase.ActiveActor is not { CurState: EActorState.EAS_Aim })
            return;

        _untold = null;
        Relay(EGameDataType.EAim, Text(direction));
    }

    protected override void FixedUpdate()
    {
        SmoothAim();
        if (Phase.ActiveActor is NActorHero { CurState: EActorState.EAS_Idle or EActorState.EAS_Aim } hero)
        {
            if (Launched is >= 0 and var place)
            {
                var (_, direction, skill) = _launches[place];
                _launches.RemoveAt(place);
                Arm(hero, skill);
                Phase.Dir(direction);
                if (Phase.Run(direction, bImmediate: false))
                    EndFinalCountdown();
            }
            else if (IsTurnOver)
            {
                EndFinalCountdown();
                Pass(hero);
            }
        }

        CountDown();
    }

    private static string Text(TSVector2 dir) => $"{dir.x},{dir.y}";

    private static TSVector2 Direction(string text) =>
        text.Split(',') is [var x, var y] && FP.TryParse(x, out var right) && FP.TryParse(y, out var up) && IsDrag(right) && IsDrag(up) ? new(right, up) : TSVector2.zero;

    /// <summary>The battle can't reckon with longer ones.</summary>
    private static bool IsDrag(FP part) => part > -LongestDrag && part < LongestDrag;

    private static void Arm(NActorHero hero, bool skill)
    {
        if (hero.CanASkill == skill)
            return;

        hero.ClickASkill = skill;
        hero.PrepareASkill();
    }

    private void PushAim(string sData)
    {
        (_lastDir, _curDir) = (_curDir, Direction(sData));
        _aimed = FP.Zero;
    }

    private void SmoothAim()
    {
        if (_aimed is not { } elapsed || MyTurn())
            return;

        elapsed += FP.DeltaTime;
        _aimed = elapsed > SmoothAimTime ? null : elapsed;
        Phase.Dir(TSVector2.Lerp(_lastDir, _curDir, elapsed / SmoothAimTime));
    }

    private void PushAttack(string sData)
    {
        if (sData.Split(';') is not [var from, var direction, var skill, var run] || !m_pMultiPlayerDict.TryGetValue(from, out var player))
            return;

        _aimed = null;
        if (!bool.Parse(run))
        {
            if (player.Has(Phase.ActiveActor))
                Phase.Run(TSVector2.zero, bImmediate: false);
        }
        else if (!player.DirtyAttack)
        {
            player.DirtyAttack = true;
            _launches.Add((player, Direction(direction), bool.Parse(skill)));
        }
    }

    /// <summary>
    /// The host waits longer than the player has, so that a launch of the last moment is under way everywhere
    /// before the turn would end.
    /// </summary>
    private void CountDown()
    {
        if (_countdown.Show() is not { } left || left >= 0)
            return;

        Field.SetControlState(EControlState.ECS_GAME);
        if (!IsHost || !MyTurn() && left >= -LongestWay)
            return;

        _countdown.Stop();
        string step = $"{PlayerID};{Phase.ActiveIndex.AsText()}";
        // The others carry out what was launched before the server hands this on. It may still be on its way here, so this device waits as well.
        Relay(EGameDataType.EStepActor, step, reply => PushStepActor(reply.Data));
        if (MyTurn())
            PushStepActor(step);
    }

    private void EndFinalCountdown()
    {
        _countdown.Stop();
        ShowState(EMulitiPlayerState.E_Idle);
    }

    /// <summary>The time for a launch is over.</summary>
    private void PushStepActor(string sData)
    {
        if (sData.Split(';') is not [var from, var index] || !m_pMultiPlayerDict.TryGetValue(from, out var player) || player.DirtyStepActor)
            return;

        player.DirtyStepActor = true;
        EndFinalCountdown();
        if (Launched >= 0 || int.Parse(index, CultureInfo.InvariantCulture) != Phase.ActiveIndex
            || Phase.ActiveActor is not NActorHero { CurState: EActorState.EAS_Idle or EActorState.EAS_Aim } hero)
        {
            return;
        }

        Pass(hero);
    }

    /// <summary>The hero's turn ends without a launch.</summary>
    private void Pass(NActorHero hero)
    {
        View.CancelAim();
        hero.CancelAction(hero.ActorSide == EActorSide.EAS_Attack);
        hero.CalculateTurn();
    }
}
