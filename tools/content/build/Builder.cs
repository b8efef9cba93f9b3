using System.Collections.Concurrent;

namespace Content;

/// <summary>Does the jobs whose inputs changed, side by side. A fault is told and stops only its own job.</summary>
public static class Builder
{
    public sealed record Result(int Made, IReadOnlyCollection<string> Faults);

    /// <param name="folder">Where the files are made.</param>
    /// <param name="jobs">What is to be made.</param>
    /// <param name="sources">The code of the jobs, which are done again when it changes.</param>
    public static Result Run(string folder, IReadOnlyCollection<Job> jobs, params string[] sources)
    {
        var stamps = new Stamps(folder, sources);
        var faults = new ConcurrentBag<string>();
        var stale = jobs.Select(job => (Job: job, Key: stamps.Key(job))).Where(pair => !stamps.IsFresh(pair.Job, pair.Key)).ToArray();
        foreach (var (job, _) in stale)
            stamps.Doubt(job);
        stamps.Save(jobs);
        Parallel.ForEach(Partitioner.Create(stale, EnumerablePartitionerOptions.NoBuffering), pair =>
        {
            var output = new Output(folder);
            try
            {
                pair.Job.Make(output);
                stamps.Done(pair.Job, pair.Key, output);
            }
            catch (Exception e)
            {
                var all = (e as AggregateException)?.Flatten().InnerExceptions ?? [e];
                faults.Add(string.Join('\n', all.Select(fault => fault is RecipeException or IOException ? fault.Message : $"{pair.Job.Name}: {fault}").Distinct()));
                stamps.Forget(pair.Job);
            }
        });

        stamps.Save(jobs);
        return new Result(stale.Length - faults.Count, faults);
    }
}
