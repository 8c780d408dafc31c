using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.Street.Hud;

/// <summary>Shows the player's reminders as notes on a cork board.</summary>
public sealed class RemindPanel : HeaderSheet
{
    const int MaxNotes = 10;

    static readonly SKColor[] PaperColors = [Colors.Rgb(0xffefe3), Colors.Rgb(0xcbe8f8)];

    readonly GameStage game;

    public RemindPanel(GameStage game) : base(null, game.Text(Txt.Title), "", Colors.Rgb(0x96592f))
    {
        this.game = game;
        FixedWidth = 1200;
        ClosesOutside = true;
        Body.Surface = DrawCorkBoard;
        Body.Padding = Gap.Wide;
        var notes = game.DataManager.CurrentReminders.Take(MaxNotes)
            .Select(remind => (Text: TextOf(remind), Icon: IconOf(remind.type), Cost: CostOf(remind.type), Place: PlaceOf(remind.type), Good: GoodFor(remind.type))).ToList();
        if (game.DataManager.TaskRewards.DailyTaskWithinReach is { } task) notes.Add((DailyTask(), "list", null, Reachable(task.senceId), game.DataManager.TaskRewards.GoodForDailyTask));
        if (notes.Count == 0) notes.Add((game.Text(Txt.NoReminders), "smile", null, null, null));
        Add(new Grid(Math.Min(notes.Count, 2), Gap.Edge).WithChildren(notes.Select((note, index) =>
            new NoteCard(note.Text, note.Icon, PaperColors[index % PaperColors.Length], index)
            {
                note.Cost,
                note.Place is { } placeId ? WayTo(placeId, note.Good) : null,
            })));
    }

    /// <summary>The boss's task of the day, and what it brings.</summary>
    string DailyTask()
    {
        var life = game.DataManager;
        var gain = string.Format(game.Text(StreetTxt.PerformanceGain), life.TaskPerformance);
        return $"{game.Text(StreetTxt.TodaysTask)}\n{life.GetTaskDailyDesById()}\n{gain}";
    }

    Chip? CostOf(int type) => type == RemindType.Work ? DayPlanText.PressureOfDayOff(game) : null;

    /// <summary>The building to which a reminder leads, or null if it names none, or if the player is there or may not enter today.</summary>
    int? PlaceOf(int type) => Reachable(type switch
    {
        RemindType.Pet when !game.DataManager.Sleep.HasBed => PlaceId.EstateAgent,
        RemindType.Pet when game.DataManager.Pets.RefusalOfSaving != null => PlaceId.Shop,
        RemindType.SellingTip or RemindType.Pet => PlaceId.Home,
        RemindType.Illness when !game.DataManager.Sleep.IsTooLateToGoOut => PlaceId.Hospital,
        RemindType.Rent => PlaceId.EstateAgent,
        RemindType.Salaries => PlaceId.OnlineShop,
        RemindType.Loan => PlaceId.Bank,
        RemindType.AnnualMeeting => PlaceId.GameCompany,
        _ => null,
    });

    /// <summary>What the player needs from the shop for a reminder, or null.</summary>
    Shop? GoodFor(int type) => type == RemindType.Pet ? game.DataManager.Pets.MissingFood : null;

    int? Reachable(int? placeId) =>
        placeId is { } id && id != game.DataManager.senceNow.id && game.DataManager.Entry.RefusalOf(id) == null ? id : null;

    /// <param name="placeId">The building.</param>
    /// <param name="good">The good that the shop then offers first, or null.</param>
    Column WayTo(int placeId, Shop? good) => new(Gap.Tiny)
    {
        new Button(game.Text(StreetTxt.GoThere), small: true)
        {
            Name = $"reminder.go.{placeId}",
            Kind = ButtonKind.Secondary,
            IsCostly = true,
            RefusalText = MapNavigation.HoursIfClosed(game, placeId),
            Pressed = () =>
            {
                game.DataManager.Purchases.Goal = good;
                Close();
                MapNavigation.GoTo(game, placeId);
            },
        },
        new FareView(game, placeId),
    };

    string TextOf(Remind remind)
    {
        if (remind.type == RemindType.Salaries) return game.DataManager.ShopReports.SalaryWarning;
        if (remind.type == RemindType.Illness && DayPlanText.CureBeforeMonday(game) is { } advice) return advice;
        if (remind.type == RemindType.AnnualMeeting && AnnualMeetingNotice.Of(game) is { } meeting) return meeting;
        if (remind.type == RemindType.OfficeRent && game.DataManager.StudioCalendar.RentNotice is { } officeRent) return officeRent;
        if (remind.type == RemindType.Pet && game.DataManager.Pets is { } pets)
            return $"{pets.WarningOfLoss(midnights: 1)}\n{(game.DataManager.Sleep.HasBed ? game.Text(pets.RefusalOfSaving) : pets.NeedOfHome)}".Trim();
        var (homes, trips) = (game.DataManager.Homes, game.DataManager.Trips);
        if (remind.type == RemindType.Rent && homes.IsLostIn(trips.MidnightsUntil(PlaceId.EstateAgent))) return game.Text(Txt.TooLateForRent);
        if (remind.type == RemindType.Loan && game.DataManager.Bank.MissesInstalmentIn(trips.MidnightsUntil(PlaceId.Bank)))
            return game.Text(AbsenceLosses.Txt.MissedInstalment);
        var text = game.Text(remind.infoID);
        if (remind.type == RemindType.Loan) return string.Format(text, game.DataManager.Bank.LoanDue, BankRules.CreditLossForMissing);
        if (remind.type == RemindType.Partner) return string.Join('\n', game.PlayerData.npcs.Where(ClosenessRules.IsNeglected).Select(Describe));
        if (remind.type == RemindType.Rent) return string.Format(text, $"{homes.PriceOfCurrentHome:#,0}", homes.DaysLeftToPay);
        if (remind.type != RemindType.Work || game.PlayerData.job is not { } job) return text;
        var company = game.DataManager.getCompanyByJobType(job.jobType);
        var shift = string.Format(game.Text(Txt.PlaceAndHours), company, job.StartWorkHour, job.EndWorkHour);
        return $"{DayPlanText.DayOff(game) ?? text}\n{shift}";

        string Describe(Npc partner) =>
            string.Format(text, game.DataManager.GetContactNameById(partner.id), ClosenessRules.DaysUntilPartnerLeaves(partner));
    }

    static string IconOf(int type) => type switch
    {
        RemindType.Work => "case",
        RemindType.Promotion => "rise",
        RemindType.SellingTip => "news",
        RemindType.Illness => "bandage",
        RemindType.Energy => "bolt",
        RemindType.Story => "chat",
        RemindType.Rent or RemindType.OfficeRent => "key",
        RemindType.Company => "box",
        RemindType.Salaries => "warn",
        RemindType.Loan => "coin",
        RemindType.AnnualMeeting => "bank",
        RemindType.Partner => "heart",
        RemindType.Pet => "paw",
        _ => "lantern",
    };

    static void DrawCorkBoard(SKCanvas canvas, Element element)
    {
        canvas.Save();
        canvas.ClipRect(element.Bounds);
        // The board starts above the clip, so that only its lower corners are round.
        var board = new SKRect(0, -Corner.Panel, element.Width, element.Height);
        canvas.ClipRoundRect(new SKRoundRect(board, Corner.Panel), antialias: true);
        canvas.GradientBox(0, -Corner.Panel, element.Width, element.Height + Corner.Panel,
            Colors.Rgb(0xe3b182), Colors.Rgb(0xcf9867));
        for (var i = 0; i < element.Width * element.Height / 900; i++)
            canvas.Dot(i * 97 % element.Width, i * 61.7f % element.Height, 1.5f + i % 3, Colors.Rgb(0x8a5a3a, .16f));
        canvas.Restore();
    }

    /// <summary>One reminder: a slightly rotated note with a pin.</summary>
    sealed class NoteCard : Row
    {
        public NoteCard(string text, string icon, SKColor paper, int index) : base(Gap.Block)
        {
            Padding = new Padding(Gap.Edge, Gap.Wide, Gap.Edge, Gap.Edge);
            MinHeight = 130;
            Rotation = index % 3 - 1;
            Surface = (canvas, element) =>
            {
                canvas.Shadow(0, 0, element.Width, element.Height, 4, 6, .28f, 5);
                canvas.GradientBox(0, 0, element.Width, element.Height, paper.Lighten(.35f), paper, 4);
                canvas.Dot(element.Width / 2 + 2, 13, 9, Theme.Shadow.Fade(.2f));
                canvas.Dot(element.Width / 2, 10, 9, Theme.Bad);
                canvas.Dot(element.Width / 2 - 3, 7, 3, SKColors.White.Fade(.6f));
            };
            Add(new Icon(icon, 36, Theme.Price));
            Add(new Label(text, TextStyle.Body.Strong).Grow());
        }
    }

    public static class Txt
    {
        public const int Title = 68254;
        public const int NoReminders = 68255;
        public const int PlaceAndHours = 68263;
        public const int TooLateForRent = 755009;
    }
}
