namespace Client.Lua;

/// <summary>What scripts often do with nodes, each in one call.</summary>
public static class NLuaToEngine
{
    /// <summary>The first active node of this name or path in all scenes.</summary>
    public static Node? FindGameObject(string goName) => Node.Find(goName);

    /// <summary>The node at a path such as "row/icon" below another.</summary>
    public static Node? FindGameObject(string goName, Node? parentGO, bool mustExist = false)
    {
        if (parentGO is null)
        {
            Log.Error($"Can't find gameObject, because the parentGO is null, input gameObject name = {goName}");
            return null;
        }

        var found = parentGO.Child(goName);
        if (found is null && mustExist)
            Log.Error($"Can't find gameobject ( name : {goName} ) under parent gameObject {parentGO.Name}");
        return found;
    }

    /// <summary>A copy below another node, or beside the original, in the same place.</summary>
    public static Node CloneGameObject(Node go, Node? parentGO = null)
    {
        var copy = go.Clone(parentGO ?? go.Parent);
        (copy.LocalPosition, copy.LocalRotation, copy.LocalScale) = (go.LocalPosition, go.LocalRotation, go.LocalScale);
        return copy;
    }

    /// <summary>The component of a class on a node below another.</summary>
    public static Component? FindNodeAsComponent(string goName, string componentType, Node? parentGO = null) =>
        FindGameObject(goName, parentGO)?.Get(componentType);

    public static void DestroyGameObject(Node go) => go.Destroy();

    public static void AddUiButtonClickEventHandler(Node go, ScriptFunction? luaFunc)
    {
        Check(luaFunc, "Click");
        EventListener.Get(go).Click += _ => luaFunc?.Invoke(go);
    }

    public static void AddUiButtonPressEventHandler(Node go, ScriptFunction? luaFunc)
    {
        Check(luaFunc, "Press");
        EventListener.Get(go).Press += (_, pressed) => luaFunc?.Invoke(go, pressed);
    }

    public static void AddUiButtonDragStartEventHandler(Node go, ScriptFunction? luaFunc)
    {
        Check(luaFunc, "DragStart");
        EventListener.Get(go).DragStart += _ => luaFunc?.Invoke(go);
    }

    public static void AddUiButtonDragEndEventHandler(Node go, ScriptFunction? luaFunc)
    {
        Check(luaFunc, "DragEnd");
        EventListener.Get(go).DragEnd += _ => luaFunc?.Invoke(go);
    }

    public static void AddUiButtonDragOverEventHandler(Node go, ScriptFunction? luaFunc)
    {
        Check(luaFunc, "DragOver");
        EventListener.Get(go).DragOver += _ => luaFunc?.Invoke(go);
    }

    public static void AddUiButtonDragOutEventHandler(Node go, ScriptFunction? luaFunc)
    {
        Check(luaFunc, "DragOut");
        EventListener.Get(go).DragOut += _ => luaFunc?.Invoke(go);
    }

    /// <summary>The function also learns whether the content lies within its bounds.</summary>
    public static void AddUiScrollViewDragStateEventHandler(Node go, ScriptFunction? luaFunc)
    {
        if (luaFunc is null)
            Log.Error("The uiScrollViewDragStateEvent callback function is not exist!");
        if (go.Get<ScrollView>() is { } view)
            view.DragState += within => luaFunc?.Invoke(go, within);
        else
            Log.Error($"{go.Name} has no scroll view, so nothing can be told of its drags.");
    }

    /// <summary>What encloses all widgets of a node and below, as it sees them.</summary>
    public static Rect CalculateRelativeWidgetBounds(Node go) => Widget.Bounds(go);

    private static void Check(ScriptFunction? function, string notice)
    {
        if (function is null)
            Log.Error($"The uiButton{notice}Event callback function is not exist!");
    }
}
