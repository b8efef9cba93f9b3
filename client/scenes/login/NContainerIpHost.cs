/*
 * Registers the background and the name input by their prefab paths, then calls GameInit and opens
 * only the background, with IsLogin set so that it shows its moving picture instead of a progress
 * bar.
 */
namespace Client.Scene;

/// <summary>Where a developer signs in on any server by a mere name.</summary>
public sealed class NContainerIpHost : NViewContainerBase
{
    public static new NContainerIpHost? Instance => NViewContainerBase.Instance as NContainerIpHost;

    protected override void Prepare()
    {
        base.Prepare();
        RegisterViewBaseByPerfabPath("UILoginBG", "UI/Login/UILoginBG");
        RegisterViewBaseByPerfabPath("UIInputName", "UI/Login/UIInputName");
    }

    protected override void Start()
    {
        base.Start();
        NGlobal.MBehavior.GameInit();
        OverLayerView("UILoginBG", NIntent.With(("IsLogin", true)));
    }
}
