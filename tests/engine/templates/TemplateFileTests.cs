/*
 * Checks that only a .ui file counts as a template, although reading goes by the name without its
 * extension: lamp.tga finds whichever lamp was written.
 */
namespace Engine.Tests;

public sealed class TemplateFileTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("templates").FullName;

    public void Dispose()
    {
        // Files.Source is static, so it must stop pointing at the folder before that is deleted.
        Files.Source = new FolderFiles();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData("lamp.ui", true)]
    [InlineData("lamp.png", false)]
    [InlineData("lamp.bytes", false)]
    public void Only_a_template_counts_as_one(string file, bool counts)
    {
        File.WriteAllText(Path.Combine(_folder, file), "lamp");
        Files.Source = new FolderFiles(_folder);
        Assert.Equal(counts, Templates.Exist("lamp"));
        Assert.NotNull(Files.Read("lamp.tga"));
    }
}
