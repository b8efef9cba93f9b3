/*
 * Answers two requests: one shows the events that are on, the other takes a step of one. State
 * picks a field of the reply by the kind of event and lets EventMessages, LuckyCatGame,
 * ShareRequests or HeroDrawRequests fill it. Reward lets TakeStep find and count the step, then
 * checks what was earned, takes the price, gives the gain and sends the step back as it now
 * stands. Offers of heroes are kept in the player's run, where OfferHeroes sets them and IsOffered
 * reads them.
 */
using static Server.EventKind;

namespace Server;

/// <summary>The events at which something is bought, swapped or drawn.</summary>
internal static class EventRequests
{
    public static void Add(RequestTable table)
    {
        table.Add(Rpcs.SyncEvent, (call, _) =>
        {
            // Must come before State, which shows a HeroPurchase only if the run already says that
            // it is offered or its mark is reached.
            OfferHeroes(call);
            return State(call);
        });
        table.Add(Rpcs.EventReward, Reward);
    }

    private static SyncEventResponse State(Call call)
    {
        var state = new SyncEventResponse { OperLimitTimerActivity = HeroDrawRequests.State(call), MonthPacket = { call.MonthPackets() } };
        foreach (var e in call.EventsNow())
        {
            // Kinds with a single field hold one event, so a later one of the same kind replaces
            // the former; the others are added to lists. Goals, Month and HeroDraw have no case
            // here, and a hero that isn't offered is left out.
            switch (e.Kind)
            {
                case DayPurchase: state.DayPurchase = EventMessages.OfDays(call, e); break;
                case DayDiscount: state.DayDiscount = EventMessages.OfDays(call, e); break;
                case TimeDiscount: state.TimeDiscount.Add(EventMessages.OfThings(call, e)); break;
                case ItemExchange: state.ItemExchange.Add(EventMessages.OfThings(call, e)); break;
                case MedalExchange: state.MedalExchange.Add(EventMessages.OfThings(call, e)); break;
                case DiscountExchange: state.DiscountExchange.Add(EventMessages.OfThings(call, e)); break;
                case WeekPurchase: state.WeekContinuePurchase = EventMessages.OfAmounts(call, e); break;
                case DiamondsSpent: state.DiamondConsume = EventMessages.OfAmounts(call, e); break;
                case HeroPurchase when IsOffered(call, e): state.PurchaseGetHero = EventMessages.OfDays(call, e); break;
                case EventKind.Double: state.DoubleEvents.Add(EventMessages.OfLoot(call, e)); break;
                case Share: state.FacebookShare = ShareRequests.State(call, e); break;
                case Notice: state.LobbyNotice.Add(EventMessages.Page(e)); break;
                case LuckyCat: state.ZhaoCaiMao = LuckyCatGame.State(call, e); break;
            }
        }

        // An event of 0 days never begins, yet Next would still name a day for it, so it is left
        // out here.
        var others = call.Rules.Events.Where(e => e.Days > 0 && e.Begun(call.Today) == null && e.Draw == null && e.Kind is not (Month or Share or Notice));
        // MinBy gives null when nothing is to come, and then there is no announcement.
        if (others.MinBy(e => e.Next(call.Today)) is { } next)
            state.Ads.Add(EventMessages.Announcement(call, next));
        return state;
    }

    private static EventRewardResponse Reward(Call call, EventRewardRequest request)
    {
        var (e, step) = call.TakeStep(request.EventId);
        var response = new EventRewardResponse();
        if (e.Kind == LuckyCat)
        {
            LuckyCatGame.Draw(call, e, step);
        }
        else
        {
            // Goals, months and shares can't be taken by this request. What is merely sold has an
            // amount of 0 and passes if its target is 0 too.
            if (e.Kind is Goals or Month or Share || !EventProgress.HasEarned(call, e, call.RunOf(e), step))
                throw new RefusedException(ErrorCode.CLIENT_REQUEST_PARAM_ERROR, $"step {step.Id} isn't reached");

            // The price of a HeroPurchase is a mark and isn't charged: at a price of 500 diamonds,
            // HasEarned wants 500 bought during the event, and the player keeps them.
            if (e.Kind != HeroPurchase)
                call.Pay(step.Price);
            call.Give(step.Gain);
        }

        // The reply uses the same shape of step in which State showed the event. The three kinds
        // named last get only their gains back.
        if (e.Kind is DayPurchase or DayDiscount)
            response.ContinueDayItems = EventMessages.OfDay(call, e, step);
        else if (e.Kind is not (WeekPurchase or DiamondsSpent or HeroPurchase))
            response.Items = EventMessages.OfThing(call, e, step);
        response.RewardRes = call.Gains();
        return response;
    }

    /// <summary>
    /// The first diamonds bring a hero of their own; the next one follows him, unless that one is there already. An offer once made stands: players buy
    /// diamonds for it, and may then draw him at a wheel.
    /// </summary>
    private static void OfferHeroes(Call call)
    {
        if (LastingEventRequests.IsOn(call, PlayerEventType.FirstPurchase))
            return;

        foreach (var e in call.EventsNow().Where(static e => e.Kind == HeroPurchase))
        {
            var heroes = e.Steps.SelectMany(static step => step.Gain).Where(static gain => gain.Type == CommonAwardType.ACTOR);
            // Only ever turns the offer on, so getting the hero later, by whatever way, doesn't
            // withdraw it.
            call.RunOf(e).IsOffered |= !heroes.Any(gain => call.Player.Heroes.Exists(hero => hero.Kind == gain.Id));
        }
    }

    /// <summary>Whoever has bought enough can take the hero in any case.</summary>
    private static bool IsOffered(Call call, CalendarEvent e) =>
        call.RunOf(e) is var run && e.Steps.Any(step => !run.Taken.ContainsKey(step.Id) && (run.IsOffered || EventProgress.HasEarned(call, e, run, step)));
}
