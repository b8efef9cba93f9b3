[assembly: AssemblyFixture(typeof(Client.Tests.DemoTables))]

namespace Client.Tests;

/// <summary>Loads the demo's tables before any test has put something in the way.</summary>
public sealed class DemoTables
{
    public DemoTables() => GameData.Load();
}
