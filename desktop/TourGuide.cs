namespace Desktop;

/// <summary>Lets a tour use the program in its window.</summary>
internal static class TourGuide
{
    /// <summary>False if a step failed; a picture of that moment is saved as well.</summary>
    public static bool Play(GameWindow window, Loop loop, string file, string folder)
    {
        window.TakesInput = false;
        try
        {
            var tour = new Tour(file, File.ReadLines(file), Shot).Play();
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
}
