/*
 * Lets the player arrange the heroes of a team and saves the result. OpenPanel takes over the
 * saved places or works out the usual ones, taps go through Take and Put, and Keep writes the
 * places as text, either to the local preferences or through the request for the team. _stances
 * runs parallel to _cards: the entry at a hero's index is the number of his place, and no two
 * heroes share one. Show draws from _stances and _taken, so it has to follow a change to either.
 */
using System.Numerics;

namespace Client.Features;

/// <summary>Where the heroes of a team stand when a fight with other players begins. A tap takes a hero, another one puts him down.</summary>
public sealed class UICardStance : NViewBase
{
    private const int Nobody = -1;

    private List<int> _cards = [];
    private int[] _stances = [];
    /// <summary>
    /// The hero's index in _cards, not his id; Nobody while none is taken.
    /// </summary>
    private int _taken = Nobody;
    private int _team;
    private bool _isFair;

    /// <summary>The places by their numbers, from the front row on.</summary>
    [Authored] public Node[] places { get; set; } = [];
    [Authored] public NActorIcon[] heroes { get; set; } = [];

    /// <summary>Lies around the hero who is taken.</summary>
    [Authored] public Node ring { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        (_isFair, _team) = (data!.Value<bool>("isFairTest"), data.Value<int>("teamIndex"));
        _cards = data.Value<List<int>>("cardIds") ?? [];
        List<int> saved = _isFair ? NManagerGame.ParsePlayerTeam(Preferences.GetText(NRequest.FairStance)) : Game.GetPlayerTeamStance(_team);
        // Saved places are used only if there is one for each hero, none twice and all within
        // places. For three heroes, 4;4;1 is dropped in favour of the usual places.
        _stances = saved.Count == _cards.Count && saved.Distinct().Count() == saved.Count && saved.TrueForAll(place => place >= 0 && place < places.Length) ? [.. saved] : Usual();
        _taken = Nobody;
        for (int i = 0; i < heroes.Length; i++)
        {
            heroes[i].Node.SetActive(i < _cards.Count);
            if (i < _cards.Count && Game.CardInfoPackage.GetOwnedCardInfoById(_cards[i]) is { } card)
                heroes[i].SetActorInfo(card);
        }

        Show();
    }

    public void Reset()
    {
        _stances = Usual();
        _taken = Nobody;
        Show();
    }

    public void Keep()
    {
        string positions = NDataTeamPackage.Write(_stances);
        if (_isFair)
        {
            Preferences.Set(NRequest.FairStance, positions);
            Preferences.Save();
            Leave();
        }
        else
        {
            NToLuaInterface.RequestUpdateTeamStance((PlayerTeamIndex)_team, positions, Leave);
        }
    }

    protected override void Awake()
    {
        base.Awake();
        for (int i = 0; i < places.Length; i++)
        {
            // The handler needs its own copy: i is shared by the whole loop and would equal
            // places.Length by the time of a tap.
            int place = i;
            EventListener.Get(places[i]).Click += _ => Put(place);
        }

        for (int i = 0; i < heroes.Length; i++)
        {
            int hero = i;
            heroes[i].SetClickDelegate(() => Take(hero));
        }
    }

    private static void Leave() => Views.Back();

    /// <summary>Two heroes who are taken one after the other change places.</summary>
    private void Take(int hero)
    {
        if (_taken != Nobody && _taken != hero)
        {
            (_stances[_taken], _stances[hero]) = (_stances[hero], _stances[_taken]);
            _taken = Nobody;
        }
        else
        {
            _taken = _taken == hero ? Nobody : hero;
        }

        Show();
    }

    private void Put(int place)
    {
        // A place is a little larger than the hero on it.
        if (Array.IndexOf(_stances, place) is >= 0 and var hero)
        {
            Take(hero);
            return;
        }

        if (_taken == Nobody)
            return;

        _stances[_taken] = place;
        _taken = Nobody;
        Show();
    }

    private void Show()
    {
        for (int i = 0; i < _stances.Length; i++)
            heroes[i].Node.LocalPosition = places[_stances[i]].LocalPosition;
        // Comes after the heroes are moved, since the ring copies the position of the one who is
        // taken.
        ring.SetActive(_taken != Nobody);
        if (_taken != Nobody)
            ring.LocalPosition = heroes[_taken].Node.LocalPosition;
    }

    /// <summary>The free places that are nearest to where heroes stand in other battles.</summary>
    private int[] Usual()
    {
        var free = Game.AttackPos.ToDictionary(static place => place.Key, static place => new Vector2(place.Value.x.AsFloat(), place.Value.z.AsFloat()));
        return [.. _cards.Select((_, i) =>
        {
            var usual = NGlobal.ParameterInfo.AttackPoss[i];
            // Heroes choose in team order: if the first two are both nearest to place 3, the first
            // gets it and the second takes the nearest that is left. There must be a place for
            // each hero, as MinBy throws once none is free.
            int nearest = free.MinBy(place => Vector2.Distance(place.Value, new(usual.x.AsFloat(), usual.y.AsFloat()))).Key;
            free.Remove(nearest);
            return nearest;
        })];
    }
}
