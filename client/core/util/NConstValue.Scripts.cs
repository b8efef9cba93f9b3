/*
 * Names script modules by dotted paths that start at Game. Each is written out in full, so
 * renaming a parent such as Game.Data means changing the errors, intro and chat modules with it.
 */
namespace Client.Core;

/// <summary>The modules of scripts.</summary>
public static partial class NConstValue
{
    public const string LuaPath = "Game";
    public const string LuaPanelPath = "Game.Panel";
    public const string LuaTablePath = "Game.Table";
    public const string LuaWidgetPath = "Game.Widget";
    public const string LuaDataPath = "Game.Data";
    public const string LuaErrorPath = "Game.Data.NErrorImpl";
    public const string LuaMainPath = "Game.Main";
    public const string LuaIntroPath = "Game.Data.NIntro";
    public const string LuaCSharpPath = "Game.CSharp";
    public const string LuaTaskPath = "Game.CSharp.NTask";
    public const string LuaChatPath = "Game.Data.NDataChatPackage";
}
