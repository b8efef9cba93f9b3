/*
 * Loads a template by its path, makes an instance and hands on the node or one of its components.
 * Each overload leads to the one that takes only a path, which loads and creates; the others add a
 * place, the search for the component, or a callback that gets the awaited result.
 */
using System.Numerics;

namespace Client.Assets;

/// <summary>New instances of templates, at the top of the current scene. There is none, and nothing stays, when the template is missing.</summary>
public static partial class NManagerAssets
{
    public static async Task<Node?> CreatObject(string resName)
    {
        var template = await LoadAsset<NodeTemplate>(resName);
        if (template is null)
            LogMissing(GetAddressKey(resName));
        return template?.Create();
    }

    public static async Task<Node?> CreatObject(string resName, Vector3 position, Quaternion rotation)
    {
        var made = await CreatObject(resName);
        // Create has already run here, so until this line the instance stands where the template
        // put it.
        if (made != null)
            (made.Position, made.Rotation) = (position, rotation);
        return made;
    }

    /// <summary>The component that an instance is wanted for.</summary>
    public static async Task<T?> CreatObject<T>(string resName) where T : Component => Wanted<T>(resName, await CreatObject(resName));

    public static async Task<T?> CreatObject<T>(string resName, Vector3 position, Quaternion rotation) where T : Component =>
        Wanted<T>(resName, await CreatObject(resName, position, rotation));

    /// <summary>
    /// The callback gets null too, when the template is missing or has no such component.
    /// </summary>
    public static async void CreatObject<T>(string resName, Callback<T?> callBack) where T : Component => callBack(await CreatObject<T>(resName));

    public static async void CreatObject<T>(string resName, Vector3 position, Quaternion rotation, Callback<T?> callBack) where T : Component =>
        callBack(await CreatObject<T>(resName, position, rotation));

    public static async void CreatObject(string resName, Callback<Node?> callBack) => callBack(await CreatObject(resName));

    public static async void CreatObject(string resName, Vector3 position, Quaternion rotation, Callback<Node?> callBack) =>
        callBack(await CreatObject(resName, position, rotation));

    /// <summary>
    /// A missing template was logged by CreatObject, so only an instance without the component is
    /// reported here. It is destroyed because the caller gets null and couldn't remove it.
    /// </summary>
    private static T? Wanted<T>(string resName, Node? made) where T : Component
    {
        var component = made?.Get<T>();
        if (made != null && component is null)
        {
            LogMissing(GetAddressKey(resName));
            made.Destroy();
        }

        return component;
    }
}
