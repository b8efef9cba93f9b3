/*
 * Once due, Finish completes Task; if the owner isn't alive, awaiters never resume.
 */
namespace Engine;

internal sealed class Delay(Node? owner)
{
    private readonly TaskCompletionSource _done = new();

    public Task Task => _done.Task;

    public void Finish()
    {
        if (owner is null || owner.Alive())
            _done.SetResult();
    }
}
