namespace Client.Platform;

/// <summary>The Java side of an Android device. Operations throw what Java threw.</summary>
public interface IJavaBridge
{
    object? CallStatic(string javaClassName, string funName, object[] args);

    /// <summary>Calls the object that the class's static method "Instance" returns.</summary>
    object? CallInstance(string javaClassName, string funName, object[] args);

    /// <summary>Calls the activity that the game runs in.</summary>
    object? CallActivity(string funName, object[] args);

    /// <summary>A new Java object, to be used with <see cref="Call"/>.</summary>
    object? Create(string javaClassName);

    /// <param name="signature">Java's own notation of the parameters and the result, which tells methods of one name apart.</param>
    object? Call(object target, string funName, string signature, object[] args);
}
