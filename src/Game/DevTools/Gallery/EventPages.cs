using LanternStreet.Game.Events;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>The three presenters of events with their prompts, and the people who wait in the street.</summary>
sealed class EventPages : IGalleryPageSet
{
    const int DadMeetsLandlady = 10003;
    const int FatherAtTheStall = 200009;
    const int RoofSupper = 300015;
    const int FirstColleagueOffer = 32001;
    const int LastDeskOffer = 32301;
    const int SingingKettle = 500012;
    const int CartWithSails = 500014;
    const int FallOverDoormat = 900001;
    const int CompanyNaming = 500020;
    const int PickleOffer = 700010;
    const int EndlessNoodle = 11101;
    const int TortoiseCrossing = 69201;
    const int NoodlesToTakeHome = 11104;
    const int RadioOnStairs = 12101;
    const int LampWithName = 16001;
    const int FirstFestival = 50001;
    const int WinterFestival = 50041;
    const int ParcelNotice = 80101;
    const int NightCall = 80201;
    const int NinthFloor = 82060;
    const int AuntLosesHerWay = 400022;
    const int AuntInspectsCafe = 400019;
    const int InvestorDrawsFuture = 52004;
    const int ListingOffer = 54001;
    const int Fireworks = 82700;
    const int StreetSupper = 82710;

    /// <summary>Lets a long line finish before the screenshot is taken.</summary>
    const float TypingSpeedUp = 5;

    /// <summary>When the picture that pops up at the start of an event is fully visible.</summary>
    const float SecondsUntilPopup = .8f;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("story-visit", game => Show(game, EventKind.Main, MainEventId.DadFirstVisit, page => page.ContactId != 0)),
        new("story-shout", game => Show(game, EventKind.Company, BaseEventId.Eviction, HasGesture(SpeechGestures.Shout))),
        new("story-whisper", game => Show(game, EventKind.Company, BaseEventId.Eviction, HasGesture(SpeechGestures.Whisper))),
        new("story-picture", game => Show(game, EventKind.Main, MainEventId.DadGivesCart, HasPicture)),
        new("story-answers", game => Show(game, EventKind.Main, MainEventId.PhoneStall, HasPrompt)),
        new("story-invest", game => Show(game, EventKind.Main, MainEventId.MonkeyFirstVisit, HasPrompt)),
        new("story-insurance", game => Show(game, EventKind.Main, MainEventId.InsuranceOffer, HasPrompt)),
        new("story-name", game => Show(game, EventKind.Main, CompanyNaming, HasPrompt)),
        new("story-skip", SkipQuestion),
        new("story-forward", FastForward),
        new("story-street", game => Show(game, EventKind.Story, StoryEventId.FirstQueue, HasPrompt)),
        new("story-morning", game => Show(game, EventKind.Story, StoryEventId.FirstQueue, HasPrompt, hour: 8)),
        new("story-rain", InRain),
        new("story-child", game => Show(game, EventKind.Story, StoryEventId.Kite, page => page.ContactId != 0)),
        new("story-radio", game => Show(game, EventKind.Story, RadioOnStairs, HasPicture)),
        new("story-lamp", game =>
        {
            foreach (var npc in game.PlayerData.npcs) npc.Level = ClosenessRules.MaxHearts;
            return Show(game, EventKind.Story, LampWithName, HasPicture);
        }),
        new("story-duck", game => Show(game, EventKind.Main, DadMeetsLandlady, HasPicture)),
        new("story-kettle", game => Show(game, EventKind.Main, SingingKettle, HasPicture)),
        new("story-noodle", game => Show(game, EventKind.Story, EndlessNoodle, HasPicture)),
        new("story-tortoise", game => Show(game, EventKind.Story, TortoiseCrossing, HasPrompt)),
        new("story-lost-pay", game =>
        {
            game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
            return Show(game, EventKind.Story, TortoiseCrossing, HasPrompt);
        }),
        new("story-sails", game => Show(game, EventKind.Main, CartWithSails, HasPicture)),
        new("story-doormat", game => Show(game, EventKind.Main, FallOverDoormat, HasPicture)),
        new("story-night", game => Show(game, EventKind.Main, FatherAtTheStall, page => page.IsAtNight)),
        new("story-supper", game => Show(game, EventKind.Main, RoofSupper, page => page.IsAtNight && !HasPicture(page))),
        new("story-fireworks", game => Show(game, EventKind.Story, Fireworks, page => page.ContactId != 0)),
        new("story-street-supper", game => Show(game, EventKind.Story, StreetSupper, _ => true)),
        new("story-dad", game => Show(game, EventKind.Main, MainEventId.DadFirstVisit, HasPicture)),
        new("story-rent", game => Show(game, EventKind.Company, BaseEventId.HomeRentDue, page => page.IsLastOfStep)),
        new("story-colleague", game => OfferOfColleague(game, LastDeskOffer)),
        new("story-colleagues", game => OfferOfColleague(game, FirstColleagueOffer)),
        new("story-phone-offer", game => Show(game, EventKind.Main, PickleOffer, HasPrompt)),
        new("story-narration", game => Show(game, EventKind.Story, FirstFestival, _ => true, hour: 17)),
        new("story-festival", game => Show(game, EventKind.Story, WinterFestival, HasPrompt, hour: 17)),
        new("story-aside", game => Show(game, EventKind.Main, AuntLosesHerWay, page => page.Line.IsAside)),
        new("story-cafe", game => Show(game, EventKind.Main, AuntInspectsCafe, HasPlace)),
        new("story-cafe-offer", game =>
        {
            SampleStudio.New(game);
            return Show(game, EventKind.Company, InvestorDrawsFuture, HasPrompt);
        }),
        new("story-money-or-fans", game => Show(game, EventKind.Company, BaseEventControlId.KnocksForSale, HasPrompt)),
        new("story-listing", ListingWithHungryPet),
        new("story-office", OfficeThatLeavesTooLittle),
        new("story-call", game => Show(game, EventKind.Story, NightCall, HasPrompt, hour: 21)),
        new("story-evening", game => Show(game, EventKind.Story, NinthFloor, HasPrompt, hour: 18)),
        new("story-popup", WithPopup),
        new("story-gift", WithGift),
        new("story-investors", WithInvestors),
        new("quit-settlement", WithQuitSettlement),
    ];

    static bool HasPrompt(EventPage page) => page.Prompt != null;

    static bool HasPlace(EventPage page) => page.Place != "";

    static bool HasPicture(EventPage page) => page.Picture != "";

    static Func<EventPage, bool> HasGesture(string gesture) => page => page.Line.Gesture == gesture;

    /// <summary>Shows the first line of an event that meets a condition, or else the last line of its first step.</summary>
    static Node Show(GameStage game, EventKind kind, int stepId, Func<EventPage, bool> isWanted, int hour = 10)
    {
        var report = Start(game, kind, stepId, hour);
        var events = game.DataManager.Events;
        while (events.CurrentPage is { IsLastOfStep: false } page && !isWanted(page)) events.Advance();

        var screen = new EventScreen(game) { TimeScale = TypingSpeedUp };
        screen.After(0, () => screen.Begin(report, announces: false));
        return screen;
    }

    static Node ListingWithHungryPet(GameStage game)
    {
        SampleStudio.Mature(game);
        game.PlayerData.pet_dog = new MyPet { id = GoodsId.DumplingTheDog, type = GoodsKind.Dog, hp = 3, status = PetStatus.Hungry };
        return Show(game, EventKind.Company, ListingOffer, HasPrompt);
    }

    static Node OfferOfColleague(GameStage game, int offer)
    {
        SampleStudio.Mature(game).stationList = [7];
        return Show(game, EventKind.Company, offer, HasPrompt);
    }

    static Node OfficeThatLeavesTooLittle(GameStage game)
    {
        SampleStudio.New(game).funds = 250_000;
        return Show(game, EventKind.Company, BaseEventId.OfferOfSecondStudio, HasPrompt);
    }

    static Node SkipQuestion(GameStage game)
    {
        var screen = Show(game, EventKind.Main, MainEventId.DadFirstVisit, page => page.ContactId != 0);
        screen.After(.2f, () => game.KeyPressed(new KeyPress(Key.Escape)));
        return screen;
    }

    /// <summary>Fast-forwards to a question, which then shows the line before it, too.</summary>
    static Node FastForward(GameStage game)
    {
        var screen = (EventScreen)Show(game, EventKind.Main, MainEventId.MonkeyFirstVisit, page => page.LineIndex == page.Step.Lines.Count - 2);
        game.Popups.Open(screen, darkness: 0);
        screen.Run(Press());
        return new Node();

        IEnumerable<Wait> Press()
        {
            yield return Wait.Until(() => screen.AwaitsInput);
            game.Click(screen.Find("event.forward")!);
        }
    }

    static Node InRain(GameStage game)
    {
        SampleScenes.AnnounceRain(game);
        return Show(game, EventKind.Story, StoryEventId.FirstQueue, HasPrompt);
    }

    static EventScreen WithPopup(GameStage game)
    {
        var report = Start(game, EventKind.Story, ParcelNotice, hour: 10);
        var screen = new EventScreen(game);
        screen.After(0, () => screen.Begin(report, announces: false));
        screen.After(SecondsUntilPopup, () => screen.TimeScale = 0);
        return screen;
    }

    /// <summary>Reads an event up to its gift, whose caption stands in place of the line.</summary>
    static EventScreen WithGift(GameStage game)
    {
        var screen = (EventScreen)Show(game, EventKind.Story, NoodlesToTakeHome, page => page.IsLastOfStep);
        screen.Run(Take());
        return screen;

        IEnumerable<Wait> Take()
        {
            yield return Wait.Until(() => screen.AwaitsInput);
            screen.Subtree().OfType<FullScreenTalk>().Single().FinishLine();
            game.KeyPressed(new KeyPress(Key.Enter));
        }
    }

    static EventReport Start(GameStage game, EventKind kind, int stepId, int hour)
    {
        var player = game.PlayerData;
        player.hour = hour;
        player.money = 1250;
        player.myHouse.id = HouseId.BoxRoom;
        game.DataManager.AddProp2(GoodsId.BrickPhone, 1);
        game.DataManager.AddProp2(GoodsId.AlarmClock, 1);
        game.DataManager.senceNow = game.GameData.AllSences.Find(PlaceId.Street)!;
        return game.DataManager.Events.Start(new EventStart(kind, stepId));
    }

    static Node WithQuitSettlement(GameStage game)
    {
        var player = game.PlayerData;
        player.quitSettlement = new QuitSettlement { money = 3000 };
        return new MapScene(game);
    }

    static Node WithInvestors(GameStage game)
    {
        var player = game.PlayerData;
        player.mode = Mode.平民;
        int[] tasks = [TaskId.Week.MeetAngler, TaskId.Week.MeetTeaLady, TaskId.Week.FindWindmill];
        player.myWeekTasks = [.. tasks.Select(id => new MyWeekTask { id = id, maxValue = 1 })];
        return new MapScene(game);
    }
}
