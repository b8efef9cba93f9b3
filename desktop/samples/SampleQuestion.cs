namespace Desktop;

/// <summary>Asks the player something and repeats the answer as a tip.</summary>
internal sealed class SampleQuestion : Component
{
    internal void OnClick() => Views.Ask(
        "Is anybody in?", EMessageType.EMT_TWOBTN, static () => Tell("Somebody is in."), static () => Tell("Nobody is in."));

    private static void Tell(string answer) => Views.Say(answer);
}
