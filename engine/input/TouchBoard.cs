using System.Numerics;

namespace Engine;

/// <summary>Turns news about fingers into one phase a frame for each touch, so that the quickest tap is seen going down and up.</summary>
internal sealed class TouchBoard
{
    /// <summary>So many taps on one place wait for a picture that is too slow for them. Without an end to it they would go on long after the finger has stopped.</summary>
    private const int MostWaiting = 2;

    /// <summary>A tap farther away is meant for something else, and isn't one too many.</summary>
    private const float Reach = 25;

    private readonly List<(int Id, TouchPhase Phase, Vector2 Position)> _news = [];

    public TouchBoard() => Loop.Current.Every(Phase.Input, Update);

    public List<Touch> All { get; } = [];

    private Touch? Find(int id)
    {
        foreach (var touch in All)
        {
            if (touch.Id == id)
                return touch;
        }

        return null;
    }

    public void Tell(int id, TouchPhase phase, Vector2 position = default)
    {
        if (phase == TouchPhase.Began)
            MakeRoom(id, position);
        _news.Add((id, phase, position));
    }

    /// <summary>The last tap that waits goes, and not the new one: the finger may stay down.</summary>
    private void MakeRoom(int id, Vector2 place)
    {
        int waiting = 0, last = 0;
        for (int i = 0; i < _news.Count; i++)
        {
            if (_news[i].Id == id && _news[i].Phase == TouchPhase.Began && Vector2.Distance(_news[i].Position, place) < Reach)
                (waiting, last) = (waiting + 1, i);
        }

        if (waiting < MostWaiting)
            return;

        do
            _news.RemoveAt(last);
        while (last < _news.Count && _news[last].Id == id && _news[last].Phase != TouchPhase.Began);
    }

    private void Update()
    {
        All.RemoveAll(static t => !t.IsDown);
        foreach (var touch in All)
            touch.Rest();

        int left = 0;
        for (int i = 0; i < _news.Count; i++)
        {
            if (!Take(_news[i]))
                _news[left++] = _news[i];
        }

        _news.RemoveRange(left, _news.Count - left);
    }

    /// <summary>False for what must wait until the next frame.</summary>
    private bool Take((int Id, TouchPhase Phase, Vector2 Position) news)
    {
        var touch = Find(news.Id);
        if (touch is null)
        {
            if (news.Phase == TouchPhase.Began)
                All.Add(new(news.Id, news.Position));
            return true;
        }

        if (touch.Phase == TouchPhase.Began || !touch.IsDown)
            return false;

        if (news.Phase == TouchPhase.Moved)
            touch.MoveTo(news.Position);
        else if (news.Phase != TouchPhase.Began)
            touch.Phase = news.Phase;
        return true;
    }
}
