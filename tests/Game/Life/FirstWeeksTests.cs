using LanternStreet.Tests.Bench.Lives;
using LanternStreet.Tests.Bench.Lives.Actions;

namespace LanternStreet.Tests.Life;

/// <summary>Plays the first four weeks of a new life by the rules, with its own money, energy and time.</summary>
public class FirstWeeksTests
{
    const int KiteStory = 11;
    const int NoodleStory = 13;
    const int Weeks = 4;
    const int Decline = 1;
    const int MinEnergy = 20;
    const int PresentBudget = 150;

    static readonly int[] LastTasksOfDay = [TaskId.Week.HandInManuscript, TaskId.Week.OpenStall];

    static readonly (int Place, int ContactId)[] Hosts =
    [
        (PlaceId.Library, ContactId.Librarian), (PlaceId.Cinema, ContactId.Projectionist), (PlaceId.Bar, ContactId.Barkeeper),
    ];

    DataManager life = null!;

    PlayerData Player => life.PlayerData;

    IEnumerable<int> OpenTasks =>
        Player.myWeekTasks.Select(task => task.id).Where(id => !life.CheckMyWeekTaskFinished(id));

    [Theory]
    [InlineData(Mode.平民, 0)]
    [InlineData(Mode.平民, 700)]
    [InlineData(Mode.富人, 0)]
    [InlineData(Mode.富人, 700)]
    public void Every_week_task_can_be_finished_in_its_week(Mode birth, int examScore)
    {
        life = DataManager.NewLife(TestGame.Tables, new SilentShell(), new StoppedClock(), new Random(examScore));
        NewLifeActions.Begin(life, examScore, birth);
        SleepActions.Sleep(life);
        while (Player.weeks < Weeks)
        {
            LiveDay();
            if (Player.week == 7) Assert.True(!OpenTasks.Any(), $"Week {Player.weeks} leaves {string.Join(", ", OpenTasks)}.");
            SleepActions.Sleep(life);
        }
        Assert.True(life.checkPhone());
    }

    void LiveDay()
    {
        PlayStories();
        ReadNewspaper();
        if (Player.isSick && Visit(PlaceId.Hospital)) VenueActions.BeCured(life);

        // A novel needs days off work.
        if (!OpenTasks.Contains(TaskId.Week.HandInManuscript)) Work();
        else life.Trips.WaitAtDoor(OpeningHours.GetWaitTime(life.GameData.AllSences.Find(PlaceId.Library)!, Player));
        foreach (var task in OpenTasks.OrderBy(task => Array.IndexOf(LastTasksOfDay, task)).ToArray())
        {
            if (Player.energy > MinEnergy) WorkOn(task);
        }
    }

    void Work() => WorkActions.Work(life, levels: 0, skill: 0, answer: _ => 0);

    /// <summary>Plays the due stories, and declines what they offer.</summary>
    void PlayStories() => EventActions.PlayDue(life, prompt => Math.Min(Decline, prompt.TextIds.Count - 1));

    void ReadNewspaper()
    {
        var paper = life.Newspaper;
        if (paper.RefusalOfReading() != null) return;
        paper.Read();
        if (OpenTasks.Contains(TaskId.Week.InvestFromNewspaper) && paper.Offer != null && paper.RefusalOfOffer() == null)
        {
            paper.VisitOffer();
            Assert.True(paper.buyInvestSuccess());
        }
        if (OpenTasks.Contains(TaskId.Week.SellInvestment) && paper.Wanted.Count > 0 && paper.RefusalOfSale() == null)
            InvestmentSeller.Sell(life, paper.VisitBuyer()[0], LampAim.Blind, wantsToPay: _ => false);
    }

    void WorkOn(int task)
    {
        switch (task)
        {
            case KiteStory or NoodleStory:
                Visit(PlaceId.Shop);
                break;
            case TaskId.Week.Greet or TaskId.Week.Chat or TaskId.Week.GivePresents:
                MeetHosts(task);
                break;
            case TaskId.Week.ReadThreeHours:
                ReadUntil(() => life.CheckMyWeekTaskFinished(task));
                break;
            case TaskId.Week.SeeFilms:
                Order(PlaceId.Cinema);
                break;
            case TaskId.Week.DrinkAtCafe:
                Order(PlaceId.Cafe);
                break;
            case TaskId.Week.BuyStallGoods:
                if (life.StallStock.IsUnlocked) StallActions.Restock(life, life.Stall.Goods.Sum(good => good.propHeld) + 1);
                break;
            case TaskId.Week.OpenStall:
                OpenStall();
                break;
            case TaskId.Week.BuyDevice:
                BuyPhone();
                break;
            case TaskId.Week.PlayMatch3:
                PastimeActions.PlayMatch3(life);
                break;
            case TaskId.Week.HandInManuscript:
                WriteNovel();
                break;
        }
    }

    /// <summary>Rides to a building if it lets the player in. A story in the street comes first.</summary>
    bool Visit(int place, int hours = 0)
    {
        var isRefused = life.BuildingLocks.IsLocked(place) || life.Entry.RefusalOf(place) != null;
        if (isRefused || !TripActions.CanArriveInTime(life, place, hours)) return false;
        TripActions.GoTo(life, place);
        PlayStories();
        return true;
    }

    void MeetHosts(int task)
    {
        foreach (var (place, contactId) in Hosts)
        {
            if (!life.CheckMyWeekTaskFinished(task) && Visit(place)) Meet(contactId);
        }
    }

    /// <summary>Uses the day's meeting with a contact: for a first hello, a present if one is possible, or a chat.</summary>
    void Meet(int contactId)
    {
        var npc = life.GetNpcById(contactId)!;
        var budget = OpenTasks.Contains(TaskId.Week.GivePresents) ? PresentBudget : 0;
        if (!npc.Interacted) FriendActions.Meet(life, npc, budget, knowsTastes: false);
    }

    void ReadUntil(Func<bool> isEnough)
    {
        if (isEnough() || !Visit(PlaceId.Library, hours: 1)) return;
        var book = life.Reading.LibraryBooks.MinBy(book => Math.Abs(book.energy))!;
        while (!isEnough() && Player.energy > MinEnergy && StudyActions.CanRead(life, book)) life.Reading.ReadInLibrary(book);
    }

    void Order(int place)
    {
        var service = life.Services.At(place).First();
        if (Visit(place, service.costTime) && life.Services.RefusalOf(service) == null) life.Services.Serve(service);
    }

    void OpenStall()
    {
        StallActions.Restock(life, maxPieces: 1);
        life.ChangeDate(0, 0, 0, Math.Max(0, StallActions.OpeningHour(life) - Player.hour), 0);
        StallActions.Sell(life, StallBot.Blind, StallRules.HighestPriceTimes, maxRounds: 1);
    }

    void BuyPhone()
    {
        if (!Visit(PlaceId.Shop)) return;
        var phone = life.GameData.AllGoods.Find(GoodsId.BrickPhone)!;
        if (Player.Diamonds < phone.costDiamonds) life.changeDiamonds(DataManager.DiamondsForClip);
        life.Purchases.Buy(phone);
    }

    void WriteNovel()
    {
        ReadUntil(() => Player.libraryHour >= ManuscriptRules.ReadingHoursForCommission);
        if (!Visit(PlaceId.Library)) return;
        Meet(ContactId.Librarian);
        WritingActions.VisitEditor(life);
        if (Player.energy > MinEnergy + WritingRules.EnergyOf(1)) WritingActions.Write(life, units: 1, TileBot.Casual);
    }
}
