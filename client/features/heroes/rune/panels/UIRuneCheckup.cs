/*
 * Lists the kinds of unidentified runes and starts identifying one or up to ten of a kind. Show
 * fills the rows, and the buttons hooked up in Awake go through Identify, which shows the way to a
 * kind that the bag lacks.
 */
namespace Client.Features;

/// <summary>Finds out what runes are. They come green, blue and purple.</summary>
public sealed class UIRuneCheckup : NViewBase
{
    private const int MostAtOnce = 10;

    [Authored] public UnknownRune[] rows { get; set; } = [];

    private static NDataStuffPackage Bag => NGlobal.MGame.StuffInfoPackage;

    private static List<NSysItemInfo> Kinds => NGlobal.SysItemInfoList.ElementList.FindAll(static item => item.Type == (int)EItemType.EST_NoCheckupRune);

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Show();
    }

    public override void RefreshPanel() => Show();

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < rows.Length; i++)
        {
            // Row i takes kind i, the same pairing as Zip in Show, so a button acts on the kind
            // its row displays. There must be at least as many kinds as rows.
            int kind = Kinds[i].ID;
            EventListener.Get(rows[i].one.Node).Click += _ => Identify(kind, 1);
            EventListener.Get(rows[i].many.Node).Click += _ => Identify(kind, MostAtOnce);
        }
    }

    private void Identify(int kind, int most)
    {
        if (!Bag.IsExistItem(kind))
        {
            PriceThing.ShowWayTo(kind);
            return;
        }

        UIGetCheckupResult.Identify(kind, most);
    }

    private void Show()
    {
        if (!this.Alive())
            return;

        foreach (var (row, kind) in rows.Zip(Kinds))
            row.Show(kind);
    }
}
