using System.Collections;

namespace Client.BattleView;

/// <summary>A developer's way from a fresh start straight into the battle scene, in English. It stays when scenes change.</summary>
public sealed class TestLevel : Component
{
    public static TestLevel? Instance { get; set; }

    protected override void Awake()
    {
        Node.Keep();
        Instance = this;
    }

    protected override void Start() => StartRoutine(Launch());

    private static IEnumerator Launch()
    {
        while (LuaScriptMgr.Instance is null)
            yield return null;

        LuaScriptMgr.Instance.StartLuaVM();
        LuaScriptMgr.Instance.StartMain();
        NGameConfig.Borrow(ESystemLanguage.English);
        var texts = NGlobal.MLanguage.Init();
        while (!texts.IsCompleted)
            yield return null;

        texts.GetAwaiter().GetResult();
        NGlobal.MScene.OpenScene(NManagerScene.Battle);
    }
}
