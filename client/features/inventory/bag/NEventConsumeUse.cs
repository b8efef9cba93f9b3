/*
 * Decides what a tap on the use button does: after the script's check, the item's consume type
 * leads to a panel, to the script alone, or to a request followed by the script.
 */
namespace Client.Features;

/// <summary>Uses the chosen thing. The scripts may refuse, and open what chests bring.</summary>
public sealed class NEventConsumeUse : BagButton
{
    private const string Script = "Game.CSharp.NConsumeItem";

    public void ButtonUse()
    {
        int id = Chosen;
        if (NGlobal.MGame.StuffInfoPackage.GetStuffInfo(id) is not { } stack || NGlobal.SysItemInfoList[stack.ItemId] is not { } item
            || LuaScriptMgr.Instance is not { } scripts)
            return;

        // The class is loaded before the check, which is called by its bare name.
        scripts.LoadLuaClass(Script);
        if (!scripts.CallLuaFunction<bool>("CheckCanConsumeItem", stack.ItemId))
            return;

        switch ((EConsumeType)item.ConsumeType)
        {
            case EConsumeType.ECT_Exp:
                Open("UIAddExp");
                break;
            // Chests send no request here; the script takes over at once.
            case EConsumeType.ECT_Random_Chest or EConsumeType.ECT_Optional_Chest or EConsumeType.ECT_AllItems_Chest:
                CallLua(stack);
                break;
            default:
                // Uses one piece with hero id 0, and runs the script only when the reply calls
                // back.
                NRequest.RequestUseConsumeItem(id, 1, 0, () => CallLua(stack));
                break;
        }
    }

    public void CallLua(StuffInfo stuffInfo)
    {
        LuaScriptMgr.Instance?.CallLuaFunction("UseConsumeItem", stuffInfo.ItemId);
        NForestRoot.Broadcast("_stuffUpdate");
    }
}
