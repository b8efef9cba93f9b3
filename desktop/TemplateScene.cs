/*
 * Builds the stage from the template Frame/Interface and shows one other template in its middle. A
 * file name that starts with UI means a panel, which is opened through a view container once
 * managers and scripts are ready. Any other name means a piece, which is created directly and
 * handed to Fill for sample values. LoadTables comes before both ways, and TemplateReport calls it
 * too before it checks templates.
 */
using Client.BattleView;
using Client.Features;
using Client.Lua;

namespace Desktop;

/// <summary>Shows one template by itself, for whoever writes it. Panels are opened, those of every scene with something to say.</summary>
internal static class TemplateScene
{
    private const string Sample = "Corin Flint has come back from the quarry with all that he could carry. Shall he go again?";

    /// <summary>All is there before the first picture is drawn.</summary>
    public static void LoadTables()
    {
        NGameConfig.InitConfig();
        // The wait holds this thread until the tables are there. Task.Run starts the loading on a
        // pool thread, so that nothing in it has to come back to the thread that waits, which
        // would block both for good.
        Task.Run(static () => NLoadResource.LoadAsync(static _ => { })).Wait();
    }

    public static void Open(string address)
    {
        Sprites.ShowMissing = true;
        Classes.Add(typeof(TemplateScene).Assembly);
        // Tested before the tables are loaded, so that a mistyped address fails without that wait.
        if (!Templates.Exist(address))
            throw new IOException($"There is no template {address}.");

        LoadTables();
        var stage = Templates.Create("Frame/Interface")!;
        var middle = stage.Child("middle")!;
        string name = Path.GetFileName(address);
        // Only the last part of the address decides, and case counts. Pieces return here, before
        // managers, scripts or a view container exist.
        if (!name.StartsWith("UI", StringComparison.Ordinal))
        {
            Fill(Templates.Create(address, middle));
            return;
        }

        NGlobal.InitManager();
        // Panels of scripts show what these find without a player.
        var scripts = new Node("scripts").Add<LuaScriptMgr>();
        // The scripts have to be loaded before a panel opens, so this waits as LoadTables does.
        Task.Run(scripts.Preload).Wait();
        // It is there only where somebody leads through the game.
        if (name == "UIGuidePanel")
            stage.Add<NManagerIntro>();
        var views = stage.Add(new NViewContainerBase { _panelParent = middle, _panelTopParent = stage.Child("top"), _panelBottomParent = stage.Child("bottom") });
        switch (name)
        {
            case "UIMessageBox":
                views.CreateInfo(Sample, EMessageType.EMT_TWOBTN);
                break;
            case "UITips":
                var tips = views.m_tips!;
                tips.m_timeShow = float.MaxValue;
                tips.Text = Sample;
                // Held while it is fully there.
                (tips.m_animation["Show"]!.Time, tips.m_animation["Show"]!.Speed) = (0.5f, 0);
                break;
            case "UIWaiting":
                views._uiWait!.AllShow = true;
                views.RunWait();
                break;
            case "UIWaiting2":
                views._uiWait2!.AllShow = true;
                views.RunWait2();
                break;
            case "UILoading":
                NGlobal.MGame.SelectLevelID = TrialGame.FirstLevel;
                views.OpenLoading(null);
                break;
            case "UIGuidePanel":
                // Takes the first step of the kind WeakText; First throws if the tables hold none.
                views.OpenIntro(NGlobal.IntroInfo.ElementList.First(step => step.IntroShowType == EIntroShowType.WeakText).ID, null);
                break;
            default:
                // OverLayerView gets the name alone, so the name has to be tied to its address
                // first.
                views.RegisterViewBaseByPerfabPath(name, address);
                views.OverLayerView(name);
                break;
        }
    }

    /// <summary>Gives pieces that panels share something to show.</summary>
    private static void Fill(Node? piece)
    {
        const int hero = 110001;
        // Read before the kind of piece is known, so the item table needs at least one entry even
        // for a piece that shows no item.
        int item = NGlobal.SysItemInfoList.ElementList[0].ID;
        // A null piece, or a component of a kind not listed, matches no case and stays as its
        // template made it.
        switch (piece?.Get<Component>())
        {
            case NActorIcon icon: icon.GetActorInfoByCustom(hero, 42, 4, 12); break;
            case NPlayerInfoGroup info: info.SetActor(hero, 30, 0); break;
            case PlayerHeadIcon head: head.SetPlayerHeadIcon($"{hero}", "c2bgq40", 12, 1); break;
            case NUIWidgetStuff stuff: stuff.SetItemId(item, 3); break;
            case NCommonObject slot: slot.StuffObject(item, 3); break;
            case NEventItemInfo card:
                var data = new NIntent();
                data.Push("tipObjectId", item);
                card.Data(data);
                break;
        }
    }
}
