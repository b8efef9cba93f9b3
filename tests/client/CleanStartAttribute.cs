using System.Reflection;
using Xunit.v3;

[assembly: Client.Tests.CleanStart]

namespace Client.Tests;

/// <summary>Keeps the scripts, tables and settings of one test out of the next, since the order of tests differs from folder to folder.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class CleanStartAttribute : BeforeAfterTestAttribute
{
    public override void After(MethodInfo methodUnderTest, IXunitTest test)
    {
        Scripts.Forget();
        GameData.Restore();
        Preferences.Open(null);
    }
}
