namespace Client.Features;

/// <summary>Offers the runes of the bag that fit a place: all for an empty one, better ones for another.</summary>
public sealed class UILuaRunePut : NViewBase
{
    private readonly List<int> _items = [];
    private int _hero;
    private int _line;
    private int _place;

    [Authored] public RuneChoice[] rows { get; set; } = [];

    private static NDataRunePackage Runes => NGlobal.MGame.RunePackage;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        (_hero, _line, _place) = (data!.Value<int>("actorId"), data.Value<int>("quality"), data.Value<int>("sequence"));
        int kind = NGlobal.SysRuneOpenSlotList.GetSlotInfo(_hero, _line, _place)?.SubType ?? 0;
        _items.Clear();
        _items.AddRange(NGlobal.MGame.StuffInfoPackage.GetAllRuneByQualityAndSubType(_line, kind, Runes.GetPutRuneStar(_hero, _line, _place))
            .Select(stack => stack.ItemId).OrderDescending().Take(rows.Length));
        for (int i = 0; i < rows.Length; i++)
        {
            rows[i].Node.SetActive(i < _items.Count);
            if (i < _items.Count)
                rows[i].Show(_items[i]);
        }
    }

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < rows.Length; i++)
        {
            int row = i;
            EventListener.Get(rows[i].put.Node).Click += _ => Choose(_items[row]);
        }
    }

    /// <summary>A rune that makes way is gone, with much of what it has learnt, so that isn't done unasked.</summary>
    private void Choose(int item)
    {
        if (Runes.GetRuneInfo(_hero, _line, _place) is null)
            Put(item, NRequest.RequestPutRune);
        else
            Views.Ask(NManagerLanguage.TextByKeyAndValue("rune_replace_ask"), EMessageType.EMT_TWOBTN, () => Put(item, NRequest.RequestCoverRune));
    }

    private void Put(int item, Action<int, int, int, int, Callback> request)
    {
        Views.Back();
        request(_hero, _line, _place, item, static () => NManagerSoundEffect.Instance?.PlaySound("hero_promote"));
    }
}
