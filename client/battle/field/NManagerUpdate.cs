using System.Collections;

namespace Client.Battle;

/// <summary>
/// The clock of a battle. It counts fixed steps of <see cref="FP.DeltaTime"/> and never measures time,
/// so both ends of a match and a replay see the same events in the same order.
/// A step runs timers, tweens, entities and last the battle's own flow.
/// </summary>
public sealed class NManagerUpdate : Component
{
    private readonly List<NUpdateParent> _updateList = [];
    private readonly List<NUpdateParent> _fixedUpdateList = [];
    private readonly List<NCoroutine> _coroutineList = [];
    private readonly List<NCoroutine> _viewTimers = [];
    private readonly List<NITween> _iTweenList = [];
    private readonly List<FlowRoutine> _flows = [];
    private readonly List<NCoroutine> _pass = [];

    /// <summary>Steps since the battle began.</summary>
    public int Step { get; private set; }

    /// <summary>How many things are on their way that no timer counts, such as flying bolts.</summary>
    public int UnderWay { get; set; }

    /// <summary>
    /// Nothing pending can change the battle any more. Whatever lasts unpredictably (player, network, loading, models)
    /// may be waited for only now, so that a slow player or peer never reorders events.
    /// </summary>
    public bool Quiet => _coroutineList.Count == 0 && _iTweenList.Count == 0 && UnderWay == 0;

    /// <summary>Neither is anything pending nor does the battle's flow wait for anything.</summary>
    public bool Idle => Quiet && _flows.Count == 0;

    public void AddUpdateList(NUpdateParent p) => _updateList.Add(p);

    public void AddFixedUpdateList(NUpdateParent p) => _fixedUpdateList.Add(p);

    public void AddBothUpdateList(NUpdateParent p)
    {
        AddUpdateList(p);
        AddFixedUpdateList(p);
    }

    public void RemoveUpdateList(NUpdateParent p) => _updateList.Remove(p);

    public void RemoveFixedUpdateList(NUpdateParent p) => _fixedUpdateList.Remove(p);

    public void RemoveBothUpdateList(NUpdateParent p)
    {
        RemoveUpdateList(p);
        RemoveFixedUpdateList(p);
    }

    public void RemoveBothUpdateList(Node p)
    {
        if (p.Get<NUpdateParent>() is { } entity)
            RemoveBothUpdateList(entity);
    }

    /// <summary>Calls back after fixed seconds, on the next step at the earliest.</summary>
    /// <param name="needStop">Whether <see cref="StopNeedCoroutine"/> may cancel it.</param>
    public void StartCoroutine(FP waitTime, Callback? callback, bool needStop = false)
    {
        if (callback is null)
            Log.Error("Callback is null");
        else
            _coroutineList.Add(new(waitTime, callback, needStop));
    }

    /// <summary>As <see cref="StartCoroutine"/>, for looks only: the battle doesn't wait for it.</summary>
    public void StartViewTimer(FP waitTime, Callback callback) => _viewTimers.Add(new(waitTime, callback, needStop: false));

    public void StopNeedCoroutine() => _coroutineList.RemoveAll(static c => c.NeedStop);

    public void AddITweenList(NITween tween) => _iTweenList.Add(tween);

    /// <summary>
    /// Runs a part of the battle's flow in fixed steps, up to its first wait at once. It yields null for one step,
    /// an <see cref="FP"/> for seconds, <see cref="Flow.Quiet"/>, a condition, or another sequence to run first.
    /// </summary>
    public void StartFlow(IEnumerator routine)
    {
        var flow = new FlowRoutine(routine, this);
        if (flow.Advance())
            _flows.Add(flow);
    }

    /// <summary>What the battle waits for, for messages about a battle that stands still.</summary>
    public string Pending() =>
        $"{_coroutineList.Count} timers, {_iTweenList.Count} tweens, {UnderWay} under way, "
        + $"flows: {string.Join(", ", _flows.Select(static f => f.ToString()))}";

    protected override void Awake() => NGlobal.ManagerUpdate = this;

    protected override void Update()
    {
        for (int i = 0; i < _updateList.Count; i++)
        {
            if (_updateList[i].Node.ActiveSelf)
                _updateList[i].GameUpdate();
        }
    }

    protected override void FixedUpdate()
    {
        Step++;
        RunTimers(_viewTimers);
        RunTimers(_coroutineList);
        RunTweens();
        for (int i = 0; i < _fixedUpdateList.Count; i++)
        {
            if (_fixedUpdateList[i].Node.ActiveSelf)
                _fixedUpdateList[i].GameFixedUpdate();
        }

        RunFlows();
    }

    protected override void OnDestroy()
    {
        _updateList.Clear();
        _fixedUpdateList.Clear();
        _coroutineList.Clear();
        _viewTimers.Clear();
        _iTweenList.Clear();
        _flows.Clear();
    }

    private void RunTimers(List<NCoroutine> timers)
    {
        if (timers.Count == 0)
            return;

        // A timer that a callback starts waits for the next step, one that a callback stops has its turn in this one.
        _pass.AddRange(timers);
        try
        {
            foreach (var timer in _pass)
            {
                timer.Time += FP.DeltaTime;
                if (timer.Time >= timer.WaitTime)
                    timer.Callback();
            }
        }
        finally
        {
            // A callback that fails mustn't come again with every step.
            _pass.Clear();
            timers.RemoveAll(static t => t.Time >= t.WaitTime && t.Time > FP.Zero);
        }
    }

    private void RunTweens()
    {
        int count = _iTweenList.Count;
        for (int i = 0; i < count; i++)
            _iTweenList[i].Advance();
        if (count > 0)
            _iTweenList.RemoveAll(static t => t.Finished);
    }

    private void RunFlows()
    {
        int count = _flows.Count;
        for (int i = 0; i < count; i++)
        {
            if (_flows[i].Due())
                _flows[i].Advance();
        }

        if (count > 0)
            _flows.RemoveAll(static f => f.Finished);
    }
}
