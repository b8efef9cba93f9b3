/*
 * Draws the rune page of one hero and leads on to the windows for its places. OpenPanel fills
 * _heroes and picks _hero; a click on an icon or the _lineChosen event changes _hero or _line, and
 * Show then draws the page from these three and the rune package. Awake hooks up the clicks and
 * the listeners that redraw the page when runes change. A click on a place goes through Open,
 * which picks the window by the state of that place.
 */
namespace Client.Features;

/// <summary>The runes of a hero: a line for each quality, what the line is to reach, and what all of them give.</summary>
public sealed class UILuaMainRune : NViewBase
{
    private const string Hero = "_cardId";

    /// <summary>Told when runes have been put on, replaced, improved or identified.</summary>
    private static readonly string[] Changes = ["_runePutSuccess", "_runeCoverSuccess", "_runeLevelUp", "_runeCheckup"];

    /// <summary>
    /// Card ids in the order of the icons: entry i belongs to heroes[i] and heroPoints[i], so there
    /// are never more entries than icons.
    /// </summary>
    private readonly List<int> _heroes = [];
    /// <summary>
    /// 0 while the player has no hero to show; RefreshPanel and the _lineChosen listener draw
    /// nothing then.
    /// </summary>
    private int _hero;
    /// <summary>
    /// An index into NDataRunePackage.Lines, not a quality; Quality translates it.
    /// </summary>
    private int _line;

    [Authored] public NActorIcon[] heroes { get; set; } = [];
    [Authored] public Node[] heroPoints { get; set; } = [];
    [Authored] public Node chosen { get; set; } = null!;
    [Authored] public Node[] tabLocks { get; set; } = [];
    [Authored] public Node[] tabPoints { get; set; } = [];
    [Authored] public RuneSlot[] runes { get; set; } = [];

    /// <summary>The way from each place to the next one; it lights up between two runes.</summary>
    [Authored] public Sprite[] roads { get; set; } = [];
    [Authored] public Sprite[] cards { get; set; } = [];
    [Authored] public Label[] goals { get; set; } = [];
    [Authored] public Label[] reached { get; set; } = [];
    [Authored] public Label[] more { get; set; } = [];
    [Authored] public Label[] gains { get; set; } = [];
    [Authored] public Button identify { get; set; } = null!;
    [Authored] public Node point { get; set; } = null!;

    private static NDataRunePackage Runes => NGlobal.MGame.RunePackage;

    private int Quality => NDataRunePackage.Lines[_line];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        _heroes.Clear();
        _heroes.AddRange(NGlobal.MGame.CardInfoPackage.GetOwnedCardIdsBySort().Take(heroes.Length));
        // A hero named by the caller wins, then the first listed one with a point, then the first
        // of the list. Find and FirstOrDefault give 0 when there is none, which is why the tests
        // ask for more than 0.
        _hero = data?.Value<int>(Hero) is > 0 and var hero ? hero : _heroes.Find(Runes.HasPoint) is > 0 and var busy ? busy : _heroes.FirstOrDefault();
        Push("_line", 0);
        RefreshPanel();
    }

    public override void RefreshPanel()
    {
        if (this.Alive() && _hero != 0)
            Show();
    }

    public void ShowPartners() => Views.Over("UILuaRuneFetterTips", NIntent.With(("actorId", _hero)));

    public void Identify() => Views.Over("UIRuneCheckup");

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < heroes.Length; i++)
        {
            // The handler needs its own copy: the loop variable is shared, and by the time of a
            // click it would equal heroes.Length.
            int place = i;
            EventListener.Get(heroes[i].Node).Click += _ =>
            {
                _hero = _heroes[place];
                Show();
            };
        }

        for (int i = 0; i < runes.Length; i++)
        {
            // Places count from 1 while the array counts from 0: runes[0] is place 1.
            int place = i + 1;
            EventListener.Get(runes[i].Node).Click += _ => Open(place);
        }

        foreach (var change in Changes)
            TreeRoot?.AddListener(change, (_, _) => RefreshPanel());
        // This event is also among Changes, so a replacement both redraws the page and opens the
        // window with its result.
        TreeRoot?.AddListener("_runeCoverSuccess", (_, cover) => Views.Over("UILuaRuneCover", cover as NIntent));
        TreeRoot?.AddListener("_lineChosen", (_, line) =>
        {
            _line = line.AsInt() ?? 0;
            if (_hero != 0)
                Show();
        });
    }

    private void Open(int place)
    {
        var state = Runes.StateOf(_hero, Quality, place);
        var slot = NIntent.With(("actorId", _hero), ("quality", Quality), ("sequence", place));
        switch (state)
        {
            case ERuneSloyState.HasPut:
                Views.Over("UILuaRuneInfo", slot);
                break;
            case ERuneSloyState.CanPut:
                Views.Over("UILuaRunePut", slot);
                break;
            case ERuneSloyState.HasNoCheckupRune:
                Identify();
                break;
            case ERuneSloyState.LackRune:
                // Leads to the unidentified runes of the same quality as the chosen line; the id
                // is 0 if the item table has none.
                PriceThing.ShowWayTo(NGlobal.SysItemInfoList.ElementList.Find(item => item.Type == (int)EItemType.EST_NoCheckupRune && item.Quality == Quality)?.ID ?? 0);
                break;
            default:
                Views.Over("UILuaRuneUnlockTips", slot);
                break;
        }
    }

    private void Show()
    {
        // The way back from a partner opens the page anew.
        PushOfPanelData(Hero, _hero);
        for (int i = 0; i < heroes.Length; i++)
        {
            bool here = i < _heroes.Count;
            heroes[i].Node.SetActive(here);
            heroPoints[i].SetActive(here && Runes.HasPoint(_heroes[i]));
            if (here && NGlobal.MGame.CardInfoPackage.GetOwnedCardInfo(_heroes[i]) is { } hero)
                heroes[i].SetActorInfo(hero);
        }

        // IndexOf gives -1 for a hero who isn't among the icons; Max turns that into 0, so the
        // mark goes to the first icon.
        chosen.LocalPosition = heroes[Math.Max(0, _heroes.IndexOf(_hero))].Node.LocalPosition;
        for (int i = 0; i < tabLocks.Length; i++)
        {
            // Tab i stands for line i whichever line is chosen, so the quality comes from Lines
            // here and not from Quality.
            int quality = NDataRunePackage.Lines[i];
            tabLocks[i].SetActive(!Runes.IsUnlockOneQualityRuneSlot(_hero, quality));
            tabPoints[i].SetActive(Runes.HasPoint(_hero, quality));
        }

        for (int i = 0; i < runes.Length; i++)
            runes[i].Show(_hero, Quality, i + 1);
        // Road i joins places i + 1 and i + 2: roads[0] turns white only when places 1 and 2 both
        // hold a rune.
        for (int i = 0; i < roads.Length; i++)
            roads[i].Color = Runes.GetRuneInfo(_hero, Quality, i + 1) != null && Runes.GetRuneInfo(_hero, Quality, i + 2) != null ? Color.White : new(111, 143, 146);
        ShowTargets();

        var total = Runes.GetOneActorAllPutRuneEffect(_hero);
        // The totals are read from index 1 on, so gains[0] shows total[1]. The invariant culture
        // keeps the decimal point the same in every language.
        for (int i = 0; i < gains.Length; i++)
            gains[i].Text = FormattableString.Invariant($"{total[i + 1]:0.#}");
        bool any = NDataRunePackage.Lines.Any(NGlobal.MGame.StuffInfoPackage.HasNoCheckupRuneByQuality);
        identify.ShowReady(any);
        point.SetActive(any);
    }

    private void ShowTargets()
    {
        for (int i = 0; i < goals.Length; i++)
        {
            if (NGlobal.SysRuneTargetList.GetOneRuneTarget(_hero, Quality, i + 1) is not { } target)
                continue;

            goals[i].Text = NManagerLanguage.TextByKeyAndValue($"rune_target_{target.Condition}", target.Param1, target.Param2);
            // Nothing reached may come as null and counts as 0; with two reached and a Param1 of 3
            // the label reads 2/3.
            reached[i].Text = $"{Runes.Reached(_hero, Quality, i + 1)?.Count ?? 0}/{target.Param1}";
            more[i].Text = $"+{target.AttrParam}%";
            cards[i].SpriteName = Runes.IsReachGoal(_hero, Quality, i + 1) ? "card_gold" : "card";
        }
    }
}
