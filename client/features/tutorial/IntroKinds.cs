using static Client.Features.EIntroType;

namespace Client.Features;

/// <summary>The types of steps, in the order in which they are looked through.</summary>
internal static class IntroKinds
{
    public static readonly IntroKind[] All =
    [
        Lobby(Normal),
        Lobby(EIntroType.Task) with { IsDue = step => IsInLobby && Tasks.TaskIsComplete(step.IntroTypeParam) && !Tasks.TaskIsGetAward(step.IntroTypeParam) },
        Lobby(CallCard) with { IsDue = step => IsInLobby && CanCall(step.IntroTypeParam) },
        // These show once, and one at a time. A new level is told first, as its page would hide them.
        Lobby(LobbyStatus) with { IsDue = _ => IsInLobby && !NContainerLobby.Instance!.IntroIsOpen() && !NEventLevelUp.IsWaiting, WillIntro = id => Intro.CompleteIntro(id) },
        Game(GameEnd) with { IsDue = step => Battle is { GameEnd: true } && step.IntroTypeParam == NGlobal.MGame.SelectLevelID, WillIntro = GoOn },
        Game(GameStatus) with { WillIntro = GoOn },
        Game(TurnStart) with { IsDue = TurnHasBegun, WillIntro = SeeTurn },
        new(Agian, InGame: false) { ComingIntro = id => Intro.UndoCompleteIntro(id) },
        Game(GameNormal),
        Game(GameCondition) with { WillIntro = Release },
    ];

    private static NManagerIntro Intro => NGlobal.MIntro!;
    private static NManagerTask Tasks => NGlobal.MTask!;
    private static NContainerGame? Battle => NContainerGame.Instance;
    private static bool IsInLobby => NContainerLobby.Instance is { LoadFinish: true };

    public static IntroKind? Of(EIntroType type) => Array.Find(All, kind => kind.Type == type);

    private static IntroKind Lobby(EIntroType type) => new(type, InGame: false) { IsDue = _ => IsInLobby };

    private static IntroKind Game(EIntroType type) => new(type, InGame: true) { IsDue = _ => Battle != null };

    private static bool CanCall(int actorId) =>
        actorId != 0 ? NGlobal.MGame.CardInfoPackage.CanCallCard(actorId) : NGlobal.MGame.CardInfoPackage.CanCallCard();

    /// <summary>Once in each of the player's turns.</summary>
    private static bool TurnHasBegun(NIntroInfo step) =>
        Battle is { IsPlayersTurn: true } battle
        && (step.IntroTypeParam == -1 || step.IntroTypeParam == battle.GamePhase)
        && battle.GameTurnStartCount != battle.GameRound;

    private static void SeeTurn(int introId)
    {
        Battle?.GameTurnStartCount = Battle.GameRound;
        GoOn(introId);
    }

    private static void GoOn(int introId)
    {
        Intro.CompleteIntro(introId);
        Battle?.CompleteIntro();
    }

    /// <summary>The step has only waited for its moment, to let the step in its parameter show.</summary>
    private static void Release(int introId)
    {
        int next = NGlobal.IntroInfo[introId]!.IntroTypeParam;
        Intro.CompleteIntroWithNoBroad(introId);
        if (Intro.IntroIsShowCondition(next))
            Intro.TriggerInGameIntro();
        else
            Intro.CompleteIntro(next);
    }
}
