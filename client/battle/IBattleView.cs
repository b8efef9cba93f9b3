namespace Client.Battle;

/// <summary>
/// What the battle tells the screen. The battle never reads anything back, except that a question is answered by
/// <c>finish</c>; it asks only while nothing pending can change the battle, so a slow answer changes nothing.
/// Whatever a view doesn't care for is done already.
/// </summary>
public interface IBattleView
{
    /// <summary>The scenery and the models of the phase are loaded.</summary>
    bool Ready => true;

    /// <summary>The units of a phase are about to be created; those of the next one follow later.</summary>
    void PreBake(NSysPhaseInfo phase, NSysPhaseInfo? next) { }

    /// <summary>The looks of a unit that has just been created.</summary>
    ActorLooks Dress(NActor actor) => ActorLooks.None;

    /// <summary>The looks of a bolt, ring or buff that starts now.</summary>
    ActionLooks Dress(NActionObj action) => ActionLooks.None;

    void UIGuideGameStart(Callback finish) => finish();
    void UIPhaseStart(Callback finish) => finish();
    void UIPhaseEnd(Callback finish) => finish();
    void UIGuideTurnMe(Callback finish) => finish();
    void UIGuildPlayMe(Callback finish) => finish();
    void UIGuideTurnEnemy(Callback finish) => finish();
    void UIGuideGameEnd(Callback finish) => finish();
    void SyncGuildBossBlood(Callback finish) => finish();

    /// <summary>The battle against the guild's boss is over; what the last launch has done to it is still to be told.</summary>
    void LeaveGuildBoss(Callback finish) => finish();

    /// <summary>What the members of a guild have done to its boss.</summary>
    void ShowRank(IReadOnlyList<GuildPvePlayerDamage> members) { }

    /// <summary>A launched hero is about to touch a friend, an enemy or a boss's soft side; it waits for the answer.</summary>
    void UIGuideCollideSame(Callback finish) => finish();
    void UIGuideCollideDiff(EMoveType how, Callback finish) => finish();
    void UIGuideCollideWeakPoint(Callback finish) => finish();

    /// <summary>The battle is decided, or given up.</summary>
    bool GameResult { set { } }

    /// <summary>Bonuses, a line each. A view that shows them answers true and, when it has, goes on by the field's next step.</summary>
    bool ShowInspire(IReadOnlyList<string> lines) => false;
    bool ShowTreasure(IReadOnlyList<string> lines) => false;

    void ChangeStageState(EStageState state) { }
    void TurnShowPhaseLabel(int phase, int phases) { }
    void PhaseBegins(bool last) { }
    void FieldAdvances(FP distance, FP seconds) { }
    void UpdateTurn(int bossTurns) { }
    void UpdateTurnCount(int turns) { }
    void InitTurn() { }

    /// <summary>Marks the hero whose turn it is, on the player's own or on the opponent's panel.</summary>
    void BeginTurn(int index, bool own) { }
    void ResetTurn() { }

    /// <summary>The player's turn begins: shows where the aim can be drawn.</summary>
    void InviteAim() { }
    void StartControl(TSVector2 position) { }
    void UpdateControl(TSVector2 position) { }
    void StopControl() { }

    void SetHeroAttack(int index, FP anger, bool own) { }
    void SyncUseSkill(int index, bool attack) { }
    void BloodUpdate(FP current, FP sum, bool own) { }
    void BloodShow() { }
    void BossHealth() { }
    void BossSkills(NActorBoss boss) { }

    /// <summary>What a boss has cast is over.</summary>
    void StopSkill() { }

    void PassPhaseShow() { }
    void AddCombo(FP damage) { }

    /// <summary>Coins and boxes that a fallen unit leaves, and sparks that fly to a hero. Only a real drop counts when its box is opened.</summary>
    void DropGold(NActor from, int count) { }
    void DropTreasure(NActor from, bool bRealDrop) { }
    void CollectTreasures() { }
    void DropAnger(TSVector from, NActor to) { }

    /// <summary>The enemy that has fallen last has left boxes.</summary>
    bool isdrop { set { } }

    /// <summary>Counts what was won: gold for the type 0, things for any other.</summary>
    void AddDrop(int count, int type) { }

    /// <summary>A hero feeds the beast of its side.</summary>
    void FeedBeast(NActorShenShou beast, NActor hero) { }
    void BeastAnger(NActorShenShou beast, int slot, FP anger, FP cost) { }

    void ShowHint(NActorHero hero, bool show) { }
    void ShowTrack(NActorHero hero, TSVector2 drag, bool full) { }
    void HideTrack(NActorHero hero) { }
    void ShakeCamera(TSVector amplitude, FP seconds) { }
    void FinalBlow() { }
    void PlaySound(string audio) { }

    /// <summary>The camera's ways at the beginning of a level, and a unit that arrives with it.</summary>
    void CameraRotates(bool toAttack, FP seconds) { }
    void Arrives(NActor actor) { }
    void Disappears(NActor actor) { }

    /// <summary>One of the arena's fights is about to begin, or has been decided.</summary>
    void ShowTrioFight(NIntent fight, bool decided) { }

    void InitPVPTimer(FP limit) { }
    void ShowPVPTimerLabel(FP left) { }
    void ClosePVPTimer() { }
    void ShowTip(string key) { }

    /// <summary>Tells the player something and goes on when it was read.</summary>
    void ShowMessage(string text, Callback? read) => read?.Invoke();

    /// <summary>The line to a room was lost, and with it the battle.</summary>
    void GameSocketCloseLocalPush(string? name, object? results) { }

    /// <summary>The line to a fair match was lost. Whoever signs in again can come back to it.</summary>
    void MatchLost(string text) { }

    /// <summary>Lets go of an aim that is under way.</summary>
    void CancelAim() { }

    /// <summary>What another player has called across the field, by the seat and the key of the text.</summary>
    void SetBarrageText(int seat, int text) { }

    /// <summary>Opens or closes the choice of what to call.</summary>
    void SetBarrageSelect(bool open) { }

    /// <summary>The player has both the faster battle and the automatic one on.</summary>
    bool SpedUp => false;

    void Ended(EBattleRes result, bool quit) { }
    void ReplayEnded() { }
    void BackToLobby(FP afterSeconds) { }
    void OpenMenu(bool withMenu) { }

    /// <summary>Shows an effect in the middle of the field.</summary>
    void ShowOnField(string effect) { }
    void ShowResult(LevelEndData? result) { }
}
