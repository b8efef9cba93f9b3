using System.Collections.Concurrent;
using System.Security.Cryptography;
using System.Text;

namespace Content;

/// <summary>Remembers from which inputs each job made which files, and how long these were: some end early, as after a power failure.</summary>
public sealed class Stamps
{
    private readonly string _folder;
    private readonly string[] _sources;
    private readonly string _path;
    private readonly ConcurrentDictionary<string, byte[]> _inputs = new();
    private readonly ConcurrentDictionary<string, (string Key, (string Name, long Length)[] Files)> _jobs = new();

    /// <param name="folder">Where the files are made.</param>
    /// <param name="sources">The code of the jobs. Its builds differ, so they say nothing about whether it has changed.</param>
    public Stamps(string folder, string[] sources)
    {
        _folder = folder;
        _sources = sources;
        _path = Path.Combine(folder, ".stamps");
        if (!File.Exists(_path))
            return;

        foreach (var line in File.ReadLines(_path))
        {
            var cells = line.Split('\t');
            _jobs[cells[0]] = (cells[1], Array.ConvertAll(cells[2..], ReadFile));
        }
    }

    /// <summary>What the job's result depends on: its inputs and the code. It stays the same when the project moves.</summary>
    public string Key(Job job)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var input in _sources.Concat(job.Inputs))
        {
            hash.AppendData(Encoding.UTF8.GetBytes(Path.GetRelativePath(_folder, input)));
            hash.AppendData(_inputs.GetOrAdd(input, path => File.Exists(path) ? SHA256.HashData(File.ReadAllBytes(path)) : []));
        }

        return Convert.ToHexString(hash.GetHashAndReset(), 0, 16);
    }

    public bool IsFresh(Job job, string key) =>
        _jobs.TryGetValue(job.Name, out var known) && known.Key == key && known.Files.All(file => LengthOf(file.Name) == file.Length);

    /// <summary>The job's files are about to change. If the build is broken off, nobody knows what they are.</summary>
    public void Doubt(Job job) => _jobs[job.Name] = ("", _jobs.GetValueOrDefault(job.Name).Files ?? []);

    public void Done(Job job, string key, Output output) => _jobs[job.Name] = (key, [.. output.Files.Select(file => (file, LengthOf(file)))]);

    public void Forget(Job job) => _jobs.TryRemove(job.Name, out _);

    /// <summary>Writes the memory and removes files that no job makes any more.</summary>
    public void Save(IEnumerable<Job> jobs)
    {
        var names = jobs.Select(job => job.Name).ToHashSet();
        foreach (var gone in _jobs.Keys.Where(name => !names.Contains(name)))
            _jobs.TryRemove(gone, out _);

        var wanted = _jobs.Values.SelectMany(job => job.Files).Select(file => file.Name).ToHashSet();
        var before = File.Exists(_path) ? File.ReadAllLines(_path) : [];
        foreach (var file in before.SelectMany(line => line.Split('\t')[2..]).Select(cell => ReadFile(cell).Name).Where(file => !wanted.Contains(file)))
            File.Delete(Path.Combine(_folder, file));

        Directory.CreateDirectory(_folder);
        // Cut off itself, it would end every build from then on.
        File.WriteAllLines(_path + ".new",
            from job in _jobs
            orderby job.Key
            select string.Join('\t', [job.Key, job.Value.Key, .. job.Value.Files.Select(static file => $"{file.Name}:{file.Length}")]));
        File.Move(_path + ".new", _path, overwrite: true);
    }

    private static (string Name, long Length) ReadFile(string cell) => cell.Split(':') is [var name, var length] ? (name, long.Parse(length)) : (cell, 0);

    /// <summary>-1 if there is no such file.</summary>
    private long LengthOf(string file) => new FileInfo(Path.Combine(_folder, file)) is { Exists: true } found ? found.Length : -1;
}
