namespace Client.Core;

/// <summary>Calls to Java never fail outwards: without an Android device, or when Java throws, they answer with nothing.</summary>
public static partial class NUtils
{
    public static IJavaBridge? Java { get; set; }

    public static void CallAndroidStaticFunc(string javaClassName, string funName, params object[] args) =>
        CallAndroidStaticFunc<object>(javaClassName, funName, args);

    public static T? CallAndroidStaticFunc<T>(string javaClassName, string funName, params object[] args) =>
        Call<T>($"{javaClassName}.{funName}", java => java.CallStatic(javaClassName, funName, args));

    public static void CallAndroidInstanceFunc(string javaClassName, string funName, params object[] args) =>
        CallAndroidInstanceFunc<object>(javaClassName, funName, args);

    public static T? CallAndroidInstanceFunc<T>(string javaClassName, string funName, params object[] args) =>
        Call<T>($"{javaClassName}.Instance().{funName}", java => java.CallInstance(javaClassName, funName, args));

    public static void CallAndroidActivityFunc(string funName, params object[] args) => CallAndroidActivityFunc<object>(funName, args);

    public static T? CallAndroidActivityFunc<T>(string funName, params object[] args) =>
        Call<T>(funName, java => java.CallActivity(funName, args));

    public static object? CreateAndroidObject(string javaClassName) => Call<object>(javaClassName, java => java.Create(javaClassName));

    public static void CallAndroidObjectFunc(object target, string funName, string signature, params object[] args) =>
        Call<object>(funName, java => java.Call(target, funName, signature, args));

    private static T? Call<T>(string what, Func<IJavaBridge, object?> call)
    {
        if (Java is null)
            return default;

        try
        {
            return (T?)call(Java);
        }
        catch (Exception e)
        {
            Log.Error($"The call of {what} failed: {e.Message}");
            return default;
        }
    }
}
