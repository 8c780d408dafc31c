using LanternStreet.Game.Companies;
using LanternStreet.Game.Companies.Tasks;
using LanternStreet.Game.GameCompany.Market;
using LanternStreet.Game.GameCompany.Planning;
using LanternStreet.Game.GameCompany.Release;
using LanternStreet.Game.GameCompany.Research;
using LanternStreet.Game.GameCompany.Stages;
using LanternStreet.Game.GameCompany.Team;

namespace LanternStreet.Game.GameCompany;

// Which panel belongs to which step, and which to which button of the dock.
public sealed partial class StudioScene
{
    /// <summary>The top of the games on sale, below the company's funds and the amounts that drop out of them.</summary>
    const float SalesTop = 192;

    Sheet? CreatePanelOfNextStep() => visit.Next switch
    {
        StudioStep.ChooseWork => new GameCompanySelectPanel(Game),
        StudioStep.ChooseSchedule => new SchedulePanel(Game, visit.ChooseSchedule),
        StudioStep.PrepareStage or StudioStep.FixBugs when Life.DevelopmentStages.IsShortOfStaff => TooFewStaffDialog.Create(Game),
        StudioStep.PrepareStage => new GameStepPanel(Game),
        StudioStep.FixBugs => new FixBugPanel(Game) { GoHome = GoHome },
        StudioStep.ChooseLanguages => new GameCompanyLanPanel(Game) { GoHome = GoHome },
        StudioStep.Review when Life.GameReviews.Review == null => new PreMarkPanel(Game) { GoHome = GoHome },
        StudioStep.Review => new MarkPanel(Game),
        StudioStep.CompleteEngine when Life.EngineDesign.Complete() is { } completion => new EngineCompletedPanel(Game, completion),
        StudioStep.OfferNextWeek => NextWeekDialog.Create(Game, visit),
        _ => null,
    };

    void AddDockButtons()
    {
        AddDockButton("studio.staff", "people", Colors.Rgb(0x2f8f83), Game.StudioText(PanelGameCommonTxt.Staff),
            () => OpenPanel(new StaffManagePanel(Game)), () => Life.Personnel.Underpaid.Count());
        AddDockButton("studio.research", "brain", Colors.Rgb(0x7b4fb3), Game.StudioText(PanelGameCommonTxt.Research),
            () => OpenFundedPanel(() => new TechTreePanel(Game)));
        AddDockButton("studio.boss", "crown", Colors.Rgb(0xb97a0e), Game.Text(PanelTxt.Boss), VisitBoss).Blinks = Life.StudioBoosts.CanHelp;
        AddDockButton("studio.adverts", "mic", Colors.Rgb(0xd9622b), Game.Text(PanelTxt.Adverts), () => GameCompanyADPanel.OpenForLatest(Game));
        AddDockButton("studio.news", "news", Colors.Rgb(0x3f8fd0), Game.Text(PanelTxt.News), () => new GameCompanyNewsPanel(Game).Open(Game),
            () => Life.IndustryNews.IsUnread ? 1 : 0);
        AddDockButton("studio.report", "chart", Colors.Rgb(0x4f78c8), Game.Text(PanelTxt.Report), ShowReport);
        AddDockButton("studio.tasks", "list", Colors.Rgb(0x43a08a), Game.Text(PanelTxt.Tasks), () => new CompanyTaskPanel(Game).Open(Game),
            () => Life.CompanyTasks.ClaimableCount).Blinks = Life.CompanyTasks.IsNewToPlayer;
        Dock.Add(homeButton);
        if (Life.testVersion) AddDockButton("studio.dev", "wrench", Theme.Soft, "Dev", () => Game.Views.OpenStudioCheats(ShowBugs));
    }

    /// <summary>Shows the sales of the games, and the industry's news.</summary>
    void AddMarketViews()
    {
        var sales = new SalesView(Game, Plate.ReadoutOf("bank"));
        Hud.Add(sales.Dock(Alignment.Start, Alignment.Start).Margin(new Padding(ScreenMargin, SalesTop, 0, 0)));
        Hud.Add(new NewsTicker(Game).Dock(Alignment.Start, Alignment.End).Margin(ScreenMargin));
    }

    static class PanelGameCommonTxt
    {
        public const int Staff = 43040;
        public const int Research = 43060;
    }

    static class PanelTxt
    {
        public const int Tasks = 760543;
        public const int Report = 760559;
        public const int Adverts = 765719;
        public const int News = 765743;
        public const int Boss = 766189;
    }
}
