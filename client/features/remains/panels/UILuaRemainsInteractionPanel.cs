/*
 * Shows an element's name, picture and text with a button for each event it offers. Choose hands
 * the picked event to the map; if that leads to more talk, "_newTalkEvent" brings the next
 * sentence and GoOn asks again in the same window. What the talk leaves behind waits in _result
 * and _tip until Finish applies it, on closing or before the next choice is carried out.
 */
namespace Client.Features;

/// <summary>Lets the player choose what to do with whatever stands there, and talks with those who can.</summary>
public sealed class UILuaRemainsInteractionPanel : NViewBase
{
    private const string Leave = "remains_go_on";

    private const int Row = 80;

    /// <summary>What the window is high without buttons.</summary>
    private const int Rest = 216;

    /// <summary>What a talk leaves behind once it is over, and what it has given.</summary>
    private NDataRemainsEventInfo? _result;
    private string? _tip;

    /// <summary>
    /// The event ids behind the buttons, in the same order; empty when there is only the button to
    /// leave.
    /// </summary>
    private IReadOnlyList<int> _choices = [];

    [Authored] public Button[] choices { get; set; } = [];

    /// <summary>The window, which ends below the last button.</summary>
    [Authored] public Sprite bg { get; set; } = null!;

    /// <summary>Figures have a portrait, things a sprite.</summary>
    [Authored] public Picture portrait { get; set; } = null!;
    [Authored] public Sprite thing { get; set; } = null!;

    private static NManagerRemainsTerrain? Map => NGlobal.MRemainsTerrain;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        (_result, _tip) = (null, null);
        Push("_name", data?.Value<string>("name"));
        string icon = data?.Value<string>("icon") ?? "";
        // A figure's icon is its number in the monster list; an icon that finds no row there is
        // taken as a sprite's name.
        var figure = NGlobal.MonsterInfoList[icon.AsInt() ?? 0];
        portrait.Node.SetActive(figure != null);
        thing.Node.SetActive(figure is null);
        thing.SpriteName = icon;
        if (figure != null)
            NManagerGame.LoadHeroIcon(figure.UIIcon, texture => portrait.Texture = texture);
        Ask(data?.Value<string>("panelInfo") ?? "", data?.Value<int[]>("eventId") ?? []);
    }

    public override void KeyBack() => Close();

    /// <summary>Goes away without doing anything, or ends the talk.</summary>
    public void Close()
    {
        Views.Back();
        Finish();
    }

    protected override void Start()
    {
        TreeRoot?.AddListener("_newTalkEvent", (_, data) => GoOn(data as NIntent));
        for (int i = 0; i < choices.Length; i++)
        {
            // Each handler needs its own copy, as the loop's variable is shared and would have run
            // to the end by the time of a click.
            int choice = i;
            choices[i].Click.Add(() => Choose(choice));
        }
    }

    private void Ask(string text, IReadOnlyList<int> events)
    {
        Push("_text", NManagerLanguage.TextByKeyAndValue(text));
        _choices = events;
        // At least one button stays for leaving, and no more are shown than the window has.
        int shown = Math.Clamp(events.Count, 1, choices.Length);
        // Taken before the height changes, so the window grows downwards. From height 296 at Y 0
        // the top is 148; three choices make it 216 + 240 = 456 high and move it to Y -80.
        double top = bg.Node.LocalPosition.Y + bg.Height / 2.0;
        bg.Height = Rest + shown * Row;
        bg.Node.LocalPosition = new(0, top - bg.Height / 2.0, 0);
        for (int i = 0; i < choices.Length; i++)
        {
            choices[i].Node.SetActive(i < shown);
            choices[i].Node.GetBelow<Label>(alsoInactive: true)!.Text = NManagerLanguage.TextByKeyAndValue(
                i < events.Count ? NGlobal.NDataRemainsEventInfoList[events[i]]?.Info ?? "" : Leave);
        }
    }

    private void Choose(int choice)
    {
        // With no events, the one button shown is the one to leave.
        if (choice >= _choices.Count)
        {
            Close();
            return;
        }

        // The last talk's result goes onto the map before the next event starts, which may bring a
        // new one.
        Finish();
        Map?.TriggerEventHandle(_choices[choice], isTriggerStart: false);
    }

    /// <summary>The talk has another sentence.</summary>
    private void GoOn(NIntent? talk)
    {
        if (talk is null || NGlobal.NDataRemainsEventInfoList[talk.Value<int>("eventId")] is not { } sentence)
            return;

        (_result, _tip) = (talk.Value<NDataRemainsEventInfo>("eventInfo"), talk.Value<string>("tipStr"));
        Ask(sentence.TalkStr, NGlobal.NDataRemainsEventInfoList.GetNextEventIds(sentence.ID));
    }

    private void Finish()
    {
        // Taken out and cleared first, so a result is applied only once even if Finish is called
        // again.
        var (result, tip) = (_result, _tip);
        (_result, _tip) = (null, null);
        Map?.EventResultHandle(result);
        if (tip is { Length: > 0 })
            Views.Say(tip);
    }
}
