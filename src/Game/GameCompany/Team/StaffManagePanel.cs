using LanternStreet.Game.Companies;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Street.Hud;
using LanternStreet.Game.Street.Map;

namespace LanternStreet.Game.GameCompany.Team;

/// <summary>
/// The people of the game company. Its first page compares them; a click leads to the file of one, and from there to the courses.
/// </summary>
public sealed partial class StaffManagePanel : OfficeSheet
{
    const float PayWidth = 120;

    readonly Column people = new(Gap.Tight);

    /// <summary>Stays, so that it keeps how far it is scrolled.</summary>
    readonly ScrollArea list;

    /// <summary>The employee whose file is open, or null on the first page.</summary>
    GameCompanyStaff? chosen;

    bool showsCourses;

    /// <param name="game">The stage.</param>
    /// <param name="staff">The employee whose file to open at once, or null.</param>
    public StaffManagePanel(GameStage game, GameCompanyStaff? staff = null)
        : base(game, "people", Colors.Rgb(0x2f8f83), "")
    {
        chosen = staff;
        FitsContents = true;
        list = new ScrollArea(people) { FitsContents = true };
    }

    /// <summary>Opens the courses of an employee at once.</summary>
    public static StaffManagePanel WithCourses(GameStage game, GameCompanyStaff staff) => new(game, staff) { showsCourses = true };

    GameCompanyBase Company => Game.PlayerData.gameCompanyBase;

    protected override IEnumerable<Element?> Fill()
    {
        if (chosen != null && !Company.staffs.Contains(chosen)) chosen = null;
        showsCourses &= chosen != null;
        Title = chosen == null ? Game.StudioText(GameCommonTxt.Title) : Life.Staff.getStaffName(chosen.Id);
        GoBack = chosen == null ? null : LeavePage;
        return chosen == null ? FillList() : showsCourses ? FillCourses(chosen) : FillFile(chosen);
    }

    void Open(GameCompanyStaff staff)
    {
        chosen = staff;
        Refresh();
    }

    void LeavePage()
    {
        if (!showsCourses) chosen = null;
        showsCourses = false;
        Refresh();
    }

    IEnumerable<Element?> FillList()
    {
        var desks = StaffMarketRules.DesksOf(Company.officeLevel);
        if (!Life.Studio.CheckStaffJob()) yield return new RequiredJobsView(Game);
        var raise = Life.Personnel.RaiseForUnderpaid;
        yield return new Row(Gap.Tight)
        {
            raise > 0 ? null : new Chip(string.Format(Game.Text(Txt.Desks), Company.staffs.Count, desks), Theme.Info, "chair"),
            new Chip(string.Format(Game.Text(Txt.Salaries), Life.Personnel.MonthlyPay), Theme.Price, CompanyStyle.FundsIcon),
            new Space(),
            raise > 0 ? new Chip($"{Game.StudioText(StaffGameCommonTxt.Salary)} +{raise:N0}", Theme.Price, CompanyStyle.FundsIcon) : null,
            raise > 0 ? RaiseButton(raise) : null,
        };

        // The people of a full office and the hint below them are higher than the screen.
        people.Clear();
        people.WithChildren(Company.staffs.Select(CreateCard));
        yield return list;
        if (Life.Training.FirstToTrain is { } pupil) yield return FirstCourseRow(pupil);
        if (Life.StaffMarket.RefusalOfHiring() is not { } refusal) yield return MarketRow();
        else if (Company.staffs.Count < desks) yield return new Label(Game.Text(refusal), TextStyle.Note, Theme.Soft);
    }

    StaffCard CreateCard(GameCompanyStaff staff)
    {
        var isUnderpaid = PersonnelRules.IsUnderpaid(staff);
        var pay = new CaptionedNumber(PayWidth)
            .Show(Game.StudioText(StaffGameCommonTxt.Salary), $"{staff.salary:N0}", isUnderpaid ? Theme.Bad : Theme.Price);
        return new StaffCard(
            Game.PersonOf(staff), Life.Staff.getStaffName(staff.Id), staff.jobId, Game.StudioText(staff.jobId),
            StaffNumbers.Of(Game, staff), pay, CreateStatus(staff))
        {
            Name = $"staff.{staff.Id}",
            Pressed = () => Open(staff),
        };
    }

    /// <summary>What the player should know about an employee first, or null.</summary>
    Badge? CreateStatus(GameCompanyStaff staff)
    {
        if (!staff.onWork) return new Badge(string.Format(Game.Text(Txt.OnLeave), staff.leaveDays), Theme.Soft);
        if (StaffTalkRules.BubbleOf(staff) != null) return new Badge(Game.Text(Txt.WantsToTalk), Theme.Gold);
        if (staff.devDays > 0) return new Badge(string.Format(Game.Text(Txt.OnCourse), staff.devDays), Theme.Info);
        return PersonnelRules.IsUnderpaid(staff) ? new Badge(Game.Text(Txt.Underpaid), Theme.Bad) : null;
    }

    /// <summary>Gives everybody who earns too little what they expect, but asks first if the next pay day would take too much.</summary>
    Button RaiseButton(long raise)
    {
        return new Button(Game.Text(Txt.RaiseAll), small: true)
        {
            Name = "staff.raise-all",
            IsCostly = true,
            Pressed = () =>
            {
                if (DuesCheck.WarningOf(Game, raise) is { } warning) Game.GlobalTip.ShowOffer(warning, cost: null, RaiseAll, Txt.RaiseAll);
                else RaiseAll();
            },
        };

        void RaiseAll()
        {
            Life.Personnel.RaiseUnderpaid();
            Game.Sound.Play(Sfx.Cash);
            Refresh();
        }
    }

    /// <summary>Leads to the courses until the player has found them.</summary>
    Row FirstCourseRow(GameCompanyStaff pupil) => new Row(Gap.Block)
    {
        new IconTile("book", 56, Theme.Info),
        new Label(string.Format(Game.Text(Txt.NobodyTrained), Life.Staff.getStaffName(pupil.Id)), TextStyle.Body).Grow(),
        new Button(Game.Text(Txt.Train), small: true)
        {
            Name = "staff.first-course",
            Pressed = () =>
            {
                chosen = pupil;
                ShowCourses();
            },
        },
    }.WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));

    Row MarketRow() => new Row(Gap.Block)
    {
        new IconTile("people", 56, Theme.Gold),
        new Label(Game.Text(Txt.HireAtMarket), TextStyle.Body).Grow(),
    }.WithChildren(Life.StaffMarket.RefusalOfRecruiting() == null ? WayToMarket() : []).WithSurface(Surfaces.Warm, (Gap.Block, Gap.Inner));

    Element[] WayToMarket() =>
    [
        new FareView(Game, PlaceId.JobMarket),
        new Button(Game.Text(Txt.ShowWay), small: true)
        {
            Name = "staff.market",
            Kind = ButtonKind.Secondary,
            Icon = "map",
            IsCostly = true,
            RefusalText = MapNavigation.HoursIfClosed(Game, PlaceId.JobMarket),
            Pressed = GoToMarket,
        },
    ];

    /// <summary>Leaves as through the office's door, so that an idea is heard first.</summary>
    void GoToMarket()
    {
        Close();
        Game.Screen.Children.OfType<OfficeScene>().Single().GoToMarket();
    }

    static class Txt
    {
        public const int Talent = 11518;
        public const int Desks = 766124;
        public const int Salaries = 766130;
        public const int HireAtMarket = 766131;
        public const int ShowWay = 766132;
        public const int OnLeave = 766133;
        public const int WantsToTalk = 766134;
        public const int OnCourse = 766135;
        public const int Underpaid = 766136;
        public const int ExpectsMore = 766137;
        public const int IsContent = 766138;
        public const int LoyaltyIsFixed = 766139;
        public const int Dismiss = 766142;
        public const int Train = 766143;
        public const int ConfirmDismissal = 766145;
        public const int Dismissed = 766147;
        public const int LosesTraining = 766148;
        public const int Days = 766149;
        public const int CourseStarted = 766150;
        public const int AllCoursesTaken = 766151;
        public const int CourseEffects = 766152;
        public const int NobodyTrained = 769403;
        public const int NobodyElse = 769904;
        public const int AboutMood = 769910;
        public const int WillExpect = 769748;
        public const int RaiseAll = 769898;
    }

    static class GameCommonTxt
    {
        public const int EachCourseOnce = 43045;
        public const int Title = 43280;
    }
}
