/*
 * Answers null to every call of the Java bridge, so that a test's phone can derive from it and
 * override only the calls that it wants to see.
 */
namespace Client.Tests.Platform;

/// <summary>A phone's Java side that has nothing to say.</summary>
internal abstract class JavaSide : IJavaBridge
{
    public virtual object? CallStatic(string javaClassName, string funName, object[] args) => null;

    public virtual object? CallInstance(string javaClassName, string funName, object[] args) => null;

    public virtual object? CallActivity(string funName, object[] args) => null;

    public virtual object? Create(string javaClassName) => null;

    public virtual object? Call(object target, string funName, string signature, object[] args) => null;
}
