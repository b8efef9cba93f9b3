using Client.BattleView;

namespace Desktop;

/// <summary>Lets a tour use the program in its window.</summary>
internal static class TourGuide
{
    private static readonly TimeSpan Begin = TimeSpan.FromHours(10);

    /// <summary>Where it is ten in the morning now. Much ends with the day or is open at certain hours, but tours go the same way at any hour.</summary>
    public static TimeZoneInfo Morning =>
        TimeZoneInfo.CreateCustomTimeZone(nameof(Morning), TimeSpan.FromMinutes((int)(Begin - DateTime.UtcNow.TimeOfDay).TotalMinutes), null, null);

    /// <summary>False if a step failed; a picture of that moment is saved as well.</summary>
    public static bool Play(GameWindow window, Loop loop, string file, string folder)
    {
        window.TakesInput = false;
        try
        {
            var tour = new Tour(file, File.ReadLines(file), Shot, () => Rests(window)).Play();
            window.Run(loop, () => !tour.IsCompleted);
            if (!tour.IsCompleted)
                throw new TourFault($"{file}: the window was closed");

            tour.GetAwaiter().GetResult();
            return true;
        }
        catch (Exception e) when (e is TourFault or IOException)
        {
            Console.Error.WriteLine(e.Message);
            var last = Shot("failed");
            window.Run(loop, () => !last.IsCompleted);
            return false;
        }

        Task Shot(string name) => window.TakeShot(Path.Combine(folder, name + ".png"));
    }

    /// <summary>Nothing is on its way in or out. A battle goes on: its pictures show the moment that was waited for.</summary>
    public static bool Rests(GameWindow window) => NContainerGame.Instance is { GameEnd: false } battle && battle.TopViewName() is null
        || Stillness.Holds && window.IsSettled && NGlobal.MNet.NetMessageList.All(static line => line.Count == 0);
}
