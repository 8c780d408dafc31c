using LanternStreet.Game.Career.Study;
using LanternStreet.Game.Exam.Games;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Social;
using LanternStreet.Game.Social.Rps;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.DevTools;

/// <summary>What the player does with a friend: chats, treats, dates, games and fund-raising.</summary>
sealed class FriendPages : IGalleryPageSet
{
    const int Hearts = 4;

    public IEnumerable<GalleryPage> Pages =>
    [
        new("friend-card", game => InLibrary(game)),
        new("friend-tasks", game => WithTasks(game)),
        new("friend-nearly-full", game => InLibrary(game, closenessMissing: 7)),
        new("friend-challenge", game => InLibrary(game, ActionName.Game)),
        new("friend-funds", game => InLibrary(game, ActionName.Fundraising)),
        new("friend-first-date", game => InLibrary(game, ActionName.Date)),
        new("friend-sums", FailedSums),
        new("friend-likes", SampleScenes.Room("library"), game => new LikingsPanel(game, Befriend(game, ContactId.Librarian))),
        new("friend-chat", game => Chat(game, answers: false)),
        new("friend-chat-reply", game => Chat(game, answers: true)),
        new("friend-treats", SampleScenes.Room("bar"),
            game => Choice(game, ContactId.Barkeeper, ActionName.Treat, [0, 1, 2, 3, 4])),
        new("friend-dates", SampleScenes.Room("library"), DatesBeforeWork),
        new("friend-outing-result", game => Outing(game, kind: 7, showsResult: true)),
        new("friend-rps", game => Match(game, _ => { })),
        new("friend-rps-round", game => Match(game, PlayRound)),
        new("friend-rps-result", game => Match(game, PlayToTheEnd)),
        new("friend-rps-rules", game => Match(game, screen => screen.After(0, screen.ShowRules))),
        .. OutingRules.KindsOf(ActionName.Treat).Concat(OutingRules.KindsOf(ActionName.Date))
            .Select(kind => new GalleryPage($"outing-{kind}", game => Outing(game, kind))),
    ];

    static Npc Befriend(GameStage game, int contactId)
    {
        var player = game.PlayerData;
        player.money = 2000;
        player.press = 50;
        player.propList = [new Prop { propId = GoodsId.Jasmine, propHeld = 1 }];
        var contact = game.DataManager.GetContactById(contactId)!;
        var npc = game.DataManager.GetNpcById(contactId)!;
        npc.sayHello = true;
        npc.Level = Hearts;
        npc.close = 120;
        npc.unlockTopics = [.. contact.likeId.Take(2)];
        npc.knownGifts = [.. contact.giftID];
        npc.knownOutings = [.. contact.datePres.Take(4)];
        npc.declinedOutings = [8];
        return npc;
    }

    static MapScene InLibrary(GameStage game, ActionName? chosen = null, int closenessMissing = 0)
    {
        var npc = Befriend(game, ContactId.Librarian);
        if (closenessMissing > 0) npc.close = game.DataManager.Closeness.HeartSize(npc) - closenessMissing;
        game.DataManager.changePlayerPoint(20);
        var library = new LibraryPanel(game);
        library.Open();
        if (chosen != null) library.After(.7f, () => (library.Find($"host.{chosen}") as ActionCard)?.Pressed?.Invoke());
        return new MapScene(game);
    }

    /// <summary>In the morning of a work day: two tasks ask for an action, and a chat may cost pay.</summary>
    static MapScene WithTasks(GameStage game)
    {
        var life = game.DataManager;
        life.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobType == JobLine.Bank));
        game.PlayerData.hour = game.PlayerData.job!.StartWorkHour;
        game.PlayerData.myTaskDaily = new MyTaskDaily { id = game.GameData.AllTaskDailies.First(task => task.npcId == ContactId.Librarian).id };
        game.PlayerData.myWeekTasks = [new MyWeekTask { id = TaskId.Week.GivePresents, maxValue = 2 }];
        return InLibrary(game);
    }

    static OneSecondGame FailedSums(GameStage game)
    {
        var examiner = new SumsExaminer(ContactAppearance.Of(ContactId.Librarian), "library");
        var sums = new OneSecondGame(game, FundraisingRules.SumsToPass, examiner)
        {
            TimeScale = 4,
            ShowsRulesAtFirstPlay = false,
        };
        var run = sums.Subtree().OfType<QuickSumsView>().Single();
        sums.After(0, () => run.check(!run.sum.IsTrue));
        return sums;
    }

    static ChatPanel Chat(GameStage game, bool answers)
    {
        var npc = Befriend(game, ContactId.Librarian);
        var opening = game.DataManager.Chats.Preview(npc)!;
        var liked = game.DataManager.GetContactById(npc.id)!.likeId;
        npc.dullTopics.Add(opening.Topics.First(topic => !liked.Contains(topic)));
        var panel = new ChatPanel(game, "library", npc, opening);
        if (answers) panel.After(0, () => panel.OptionBtn(npc.unlockTopics[0]));
        return panel;
    }

    static OutingChoicePanel Choice(GameStage game, int contactId, ActionName action, int[] kinds) =>
        new(game, Befriend(game, contactId), action, kinds) { Chosen = _ => { } };

    static OutingChoicePanel DatesBeforeWork(GameStage game)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs[0]);
        return Choice(game, ContactId.Librarian, ActionName.Date, [5, 8, 10, 13, 22]);
    }

    /// <summary>The scene of a kind, with the first contact who accepts it.</summary>
    static contactPanel Outing(GameStage game, int kind, bool showsResult = false)
    {
        var life = game.DataManager;
        var liking = new Liking(LikingKind.Outing, kind);
        var npc = Befriend(game, game.PlayerData.npcs.First(npc => life.Likings.AllOf(npc, liking.Kind).Contains(liking)).id);
        var panel = new contactPanel(game, npc, (FinishedOuting)life.Outings.Choose(npc, kind), Light.Noon);
        if (showsResult) panel.After(0, panel.showAttr);
        return panel;
    }

    /// <summary>A match of a player with a high job, whose result has the most to say.</summary>
    static MapScene Match(GameStage game, Action<RPSGame> prepare)
    {
        game.DataManager.Hiring.Employ(game.GameData.AllJobs.First(job => job.jobLevel == 4));
        var match = game.DataManager.FriendGames.GameStart(Befriend(game, ContactId.Coach));
        var screen = new RPSGame(game, "gym", match)
        {
            ShowsRulesAtFirstPlay = false,
            Challenge = game.DataManager.FriendGames.Game(match.Npc).Words,
        };
        screen.Open();
        prepare(screen);
        return new MapScene(game);
    }

    static void PlayToTheEnd(RPSGame screen)
    {
        screen.TimeScale = 100;
        screen.Tick(10, () => screen.ClickBtn(RpsHand.Rock));
    }

    /// <summary>Fast-forwards through the countdown and a round, and stops when both hands are shown.</summary>
    static void PlayRound(RPSGame screen)
    {
        screen.TimeScale = 4;
        screen.After(1.3f, () => screen.ClickBtn(RpsHand.Scissors));
        screen.After(3.1f, () => screen.TimeScale = 0);
    }
}
