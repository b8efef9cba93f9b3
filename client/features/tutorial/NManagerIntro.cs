using System.Collections;
using System.Globalization;

namespace Client.Features;

/// <summary>
/// Leads newcomers through the game step by step. Whenever something on the screen changes, it looks which steps are due and
/// tells the panels, which know what a step points at. The server remembers which chains of steps were done.
/// </summary>
public sealed class NManagerIntro : Component
{
    private readonly List<SIntroList> _chains = [];
    private readonly Dictionary<int, SIntroList> _chainOf = [];
    private readonly HashSet<int> _completed = [];

    /// <summary>Those that were done once, in that order. They stay done if they begin anew.</summary>
    private readonly List<SIntroList> _recorded = [];
    private string m_serverIntroData = "";

    /// <summary>A chain was done that the server doesn't know of.</summary>
    private bool m_introNewPoint;

    /// <summary>How often a look through the steps was asked for.</summary>
    private int _asked;

    private static NContainerGame? Battle => NContainerGame.Instance;

    /// <summary>Makes it, unless it is there.</summary>
    public static void Initialize() => NGlobal.MIntro ??= NGlobal.Persistent<NManagerIntro>("IntroMgr");

    /// <summary>Takes the progress that the login has brought.</summary>
    public void InitServerData(string userGuide) => m_serverIntroData = userGuide;

    /// <summary>Begins with the chains of the table, as far as the server knows them done.</summary>
    public void Init()
    {
        _chains.Clear();
        _chainOf.Clear();
        _completed.Clear();
        _recorded.Clear();
        foreach (var kind in IntroKinds.All)
        {
            foreach (int first in NGlobal.IntroInfo.IntroFirstIdsByType(kind.Type))
                Add(new(first, kind.Type));
        }

        Decompress(m_serverIntroData);
        m_introNewPoint = false;
    }

    /// <summary>The last steps of the chains that were done, with one more comma after each type: "1010,1020,,2050,,".</summary>
    public string Compress() => string.Concat(IntroKinds.All.Select(kind => _recorded.FindAll(chain => chain.IntroType == kind.Type)).Where(type => type.Count > 0)
        .Select(type => string.Concat(type.Select(chain => string.Create(CultureInfo.InvariantCulture, $"{chain.CompletePoint},"))) + ","));

    public void Decompress(string userGuide)
    {
        foreach (string part in userGuide.Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            if (int.TryParse(part, CultureInfo.InvariantCulture, out int id))
                CompleteIntroWithNoBroad(id);
        }
    }

    /// <summary>The player has left out the whole tutorial.</summary>
    public bool IgnoreIntro() => m_serverIntroData.Contains($"{NConstValue.IgnoreIntroId}");

    /// <summary>Whether a newcomer has yet to fight the opening battle. Then nothing else was done either.</summary>
    public bool CheckDreamIntro()
    {
        if (m_serverIntroData.Contains($"{NConstValue.DreamIntroId}") || IgnoreIntro())
            return false;

        m_serverIntroData = "";
        return true;
    }

    /// <summary>Asks for a look through all steps, after something on the screen has changed.</summary>
    public void TriggerIntro()
    {
        if (IgnoreIntro())
            Log.Info("server ignore Intro");
        else
            StartRoutine(Look(++_asked));
    }

    /// <summary>Looks through all steps at once.</summary>
    public void TriggerInGameIntro()
    {
        foreach (var type in _chains.GroupBy(chain => chain.IntroType))
        {
            // What one step does can make those of the next types due, and others no longer.
            foreach (int id in DueSteps(type).ToArray().Where(IntroIsShowCondition))
            {
                NForestRoot.Broadcast(NEventForestIntro.Notice, new SIntroData(id, EIntroState.Open));
                Battle?.SetIntroRound(id);
                WillIntro(id);
            }
        }
    }

    /// <summary>Whether a step waits for the present moment of a battle.</summary>
    public bool HasInGameIntro() => !IgnoreIntro() && DueSteps(_chains).Any(id => KindOf(id)!.InGame);

    public bool IsInGameIntro(int introId) => NGlobal.IntroInfo[introId] != null && KindOf(introId) is { InGame: true };

    /// <summary>The player has done what a step asks for.</summary>
    public void CompleteIntro(int introId)
    {
        if (LuaScriptMgr.IsStarted && NGlobal.IntroInfo[introId] is { DoLua.Length: > 0 } step)
            LuaScriptMgr.Instance?.CallLuaFunction(step.DoLua, introId, step.LuaParam);

        if (CompleteIntroWithNoBroad(introId))
            NForestRoot.Broadcast(NEventForestIntro.Notice, new SIntroData(introId, EIntroState.Close));
        TriggerIntro();

        // What was done in a battle goes with its end.
        if (m_introNewPoint && Battle is null)
        {
            m_introNewPoint = false;
            NRequest.UpdateUserGuide(Compress());
        }
    }

    /// <summary>The same without telling anybody; true if the step wasn't done before.</summary>
    public bool CompleteIntroWithNoBroad(int introId)
    {
        if (IsCompleted(introId) || !_chainOf.TryGetValue(introId, out var chain))
            return false;
        if (chain.IsEmpty)
        {
            Log.Warning($"Intro {introId} Complete Failed!");
            return true;
        }

        _completed.Add(introId);
        chain.CompleteIntroId(introId);
        if (!chain.IsEmpty)
        {
            ComingIntro(chain.TopIntroId);
        }
        else
        {
            if (!_recorded.Contains(chain))
                _recorded.Add(chain);
            MarkIntroNewPoint();
        }

        foreach (int id in NGlobal.IntroInfo[introId]!.CompleteIds)
            CompleteIntroWithNoBroad(id);
        return true;
    }

    /// <summary>A step has been told to the panels.</summary>
    public void WillIntro(int introId) => KindOf(introId)?.WillIntro(introId);

    /// <summary>A step has become the next of its chain.</summary>
    public void ComingIntro(int introId) => KindOf(introId)?.ComingIntro(introId);

    /// <summary>Lets the next request carry the progress of a battle.</summary>
    public void GameEndUpdateUserGuide(Callback? callback)
    {
        if (m_introNewPoint)
            NManagerNet.Instance.UpdateGuidData(Compress());
        m_introNewPoint = false;
        callback?.Invoke();
    }

    public bool IsCompleted(int introId) => _completed.Contains(introId);

    public bool IntroIsShowCondition(int introId)
    {
        var game = NGlobal.MGame;
        return KindOf(introId) is { } kind && NGlobal.IntroInfo[introId] is { } step && !IsCompleted(introId)
            && (step.PrevIntroId == 0 || IsCompleted(step.PrevIntroId))
            && (NGlobal.IntroInfo.IntroPrevIndex(introId) is var before && (before == 0 || IsCompleted(before)))
            && game.playerInfo.Level >= step.PlayerRank
            && (step.LevelId == 0 || game.LevelIsComplete(step.LevelId))
            && (step.PageType == EPageType.None || LobbyPanels.Of(NViewContainerBase.Instance?.TopViewName())?.IntroPage == step.PageType)
            && step.CondtionData.TrueForAll(condition => NIntroCondition.CheckCondition(introId, condition))
            && kind.IsDue(step);
    }

    /// <summary>The server will be told of the progress with the next step that is done.</summary>
    public void MarkIntroNewPoint() => m_introNewPoint = true;

    /// <summary>Forgets that a step was done; its chain stays where it is.</summary>
    public void UnCompleteIntro(int introId) => _completed.Remove(introId);

    /// <summary>Some victories are followed by a film.</summary>
    public void CanPopOutVideo(int nlevelid) => IntroFilms.ShowAfterLevel(nlevelid);

    /// <summary>Lets a chain begin anew.</summary>
    public void UndoCompleteIntro(int introId)
    {
        if (!_chainOf.TryGetValue(introId, out var chain))
        {
            Log.Warning($"Again Intro Failed : {introId}");
            return;
        }

        chain.AgainIntro();
        _completed.ExceptWith(chain.AllIntro);
        Battle?.SetIntroRound(chain.TopIntroId);
        Log.Info($"Undo CompleteIntro : {introId}");
    }

    protected override void Awake() => NGlobal.MIntro = this;

    private static IntroKind? KindOf(int introId)
    {
        if (NGlobal.IntroInfo[introId] is { } step)
            return IntroKinds.Of(step.IntroType);

        Log.Error($"IntroIsShow {introId} == null");
        return null;
    }

    /// <summary>Looks only for the last who has asked, since a panel that has just opened hears nothing yet. In a battle each moment is looked at for itself.</summary>
    private IEnumerator Look(int asked)
    {
        yield return null;
        // The player may only be passing through, and what shows now would be over before it was seen.
        var lobby = NContainerLobby.Instance;
        while (asked == _asked && lobby is { AwaitsPanel: true })
            yield return null;
        if (lobby == NContainerLobby.Instance && (asked == _asked || Battle != null))
            TriggerInGameIntro();
    }

    private IEnumerable<int> DueSteps(IEnumerable<SIntroList> chains) =>
        chains.Select(chain => chain.TopIntroId).Where(id => id != 0 && IntroIsShowCondition(id));

    /// <summary>A step that stands in chains of two types belongs to the later one.</summary>
    private void Add(SIntroList chain)
    {
        _chains.Add(chain);
        foreach (int id in chain.AllIntro)
        {
            var earlier = _chainOf.GetValueOrDefault(id);
            if (earlier != null)
                Log.Warning($"IntroRegister : {id} has exit!");
            if (earlier?.IntroType == chain.IntroType)
                Log.Error($"introId {id} has exist!");
            else
                _chainOf[id] = chain;
        }
    }
}
