/*
 * Gathers the makers' jobs into the one list that Builder runs. Stamps.Save deletes the recorded
 * files of jobs missing from it, so leaving out a maker removes its output.
 */
namespace Content;

/// <summary>Everything that the build makes.</summary>
public static class AllJobs
{
    public static Job[] Of(Art art) =>
    [
        .. TuneMaker.Jobs(art),
        .. SoundMaker.Jobs(art),
        SpriteMaker.Job(art),
        .. MarkMaker.Jobs(art), .. EffectMaker.Jobs(art), .. FigureMaker.Jobs(art),
        .. PictureMaker.Jobs(art), .. FilmMaker.Jobs(art),
        .. FontMaker.Jobs(),
        TableMaker.Job(art),
        ScriptMaker.Job(art),
        PanelCheck.Job(art),
        ServerMaker.Job(art),
    ];
}
