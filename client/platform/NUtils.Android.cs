/*
 * Forwards calls by class and method name to the bridge held in Java. The public methods differ in
 * what they call and in how they word a fault; all of them go through the private Call, which
 * checks for the bridge, catches what is thrown and logs it. A caller can't tell a failed call
 * from one that returned nothing, since both give the default value.
 */
namespace Client.Core;

/// <summary>Calls to Java never fail outwards: without an Android device, or when Java throws, they answer with nothing.</summary>
public static partial class NUtils
{
    /// <summary>
    /// NManagerPlatform.PlatformImpl looks at this when it is first read and keeps its choice, so a
    /// bridge set later serves these calls but doesn't change the platform.
    /// </summary>
    public static IJavaBridge? Java { get; set; }

    public static void CallAndroidStaticFunc(string javaClassName, string funName, params object[] args) =>
        CallAndroidStaticFunc<object>(javaClassName, funName, args);

    public static T? CallAndroidStaticFunc<T>(string javaClassName, string funName, params object[] args) => Call<T>(
        java => java.CallStatic(javaClassName, funName, args),
        fault => $"CallAndroidStaticFunc Error : {fault.Message}, javaClassName : {javaClassName}, funcName : {funName}");

    public static void CallAndroidInstanceFunc(string javaClassName, string funName, params object[] args) => Call<object>(
        java => java.CallInstance(javaClassName, funName, args), fault => $"CallAndroidInstanceFun Error! {javaClassName}, {funName}, {fault}");

    public static T? CallAndroidInstanceFunc<T>(string javaClassName, string funName, params object[] args) => Call<T>(
        java => java.CallInstance(javaClassName, funName, args), fault => $"CallAndroidInstanceFun<T> Error {javaClassName}, {funName},! {fault}");

    public static void CallAndroidActivityFunc(string funName, params object[] args) =>
        Call<object>(java => java.CallActivity(funName, args), fault => $"CallAndroidActivityFunc Error! {funName}, {fault}");

    public static T? CallAndroidActivityFunc<T>(string funName, params object[] args) =>
        Call<T>(java => java.CallActivity(funName, args), static fault => $"CallAndroidActivityFunc<T> Error! {fault}");

    public static object? CreateAndroidObject(string javaClassName) =>
        Call<object>(java => java.Create(javaClassName), fault => $"{javaClassName} can't be made: {fault.Message}");

    public static void CallAndroidObjectFunc(object target, string funName, string signature, params object[] args) =>
        Call<object>(java => java.Call(target, funName, signature, args), fault => $"The call of {funName} failed: {fault.Message}");

    /// <summary>
    /// For a value type the default isn't null: a failed call for an int gives 0, and for a bool
    /// false.
    /// </summary>
    private static T? Call<T>(Func<IJavaBridge, object?> call, Func<Exception, string> report)
    {
        if (Java is null)
            return default;

        try
        {
            // The cast stands inside the try, so a result of another type, or null for a value
            // type, is logged and answered with the default too.
            return (T?)call(Java);
        }
        catch (Exception fault)
        {
            Log.Error(report(fault));
            return default;
        }
    }
}
