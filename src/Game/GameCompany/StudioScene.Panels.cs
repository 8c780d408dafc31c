using LanternStreet.Game.Companies;
using LanternStreet.Game.Finance.Mirror;
using LanternStreet.Game.GameCompany.Market;
using LanternStreet.Game.GameCompany.Release;
using LanternStreet.Game.GameCompany.Team;

namespace LanternStreet.Game.GameCompany;

// Which panel belongs to which step, and which to which button of the dock.
public sealed partial class StudioScene
{
    /// <summary>The top of the games on sale, below the company's funds.</summary>
    const float SalesTop = 156;

    Sheet? CreatePanelOfNextStep() => visit.Next switch
    {
        StudioStep.ChooseSchedule => new SchedulePanel(Game, visit.ChooseSchedule),
        StudioStep.FixBugs => new FixBugPanel(Game),
        StudioStep.ChooseLanguages => new GameCompanyLanPanel(Game),
        StudioStep.Review when Life.GameReviews.Review == null => new PreMarkPanel(Game),
        StudioStep.Review => new MarkPanel(Game),
        StudioStep.OfferNextWeek => NextWeekDialog.Create(Game, visit),
        _ => null,
    };

    void AddDockButtons()
    {
        AddDockButton("studio.staff", "people", Colors.Rgb(0x2f8f83), Game.StudioText(PanelGameCommonTxt.Staff), () => OpenPanel(new StaffManagePanel(Game)));
        AddDockButton("studio.attributes", "user", Colors.Rgb(0x8f6fc0), Game.Text(PanelTxt.Attributes), () => new RadarPanel(Game).Open(Game));
        AddDockButton("studio.adverts", "mic", Colors.Rgb(0xd9622b), Game.Text(PanelTxt.Adverts), () => GameCompanyADPanel.OpenForLatest(Game));
        AddDockButton("studio.news", "news", Colors.Rgb(0x3f8fd0), Game.Text(PanelTxt.News), () => new GameCompanyNewsPanel(Game).Open(Game),
            () => Life.IndustryNews.IsUnread ? 1 : 0);
    }

    /// <summary>Shows the games on the shelf, their sales, and the industry's news.</summary>
    void AddMarketViews()
    {
        Room.AddProp(new GameShelfView(Game, Room.Slot("shelf")), "shelf");
        Hud.Add(new SalesView(Game, Plate.ReadoutOf("bank")).Dock(Alignment.Start, Alignment.Start).Margin(new Padding(ScreenMargin, SalesTop, 0, 0)));
        Hud.Add(new NewsTicker(Game).Dock(Alignment.Start, Alignment.End).Margin(ScreenMargin));
    }

    static class PanelGameCommonTxt
    {
        public const int Staff = 43040;
    }

    static class PanelTxt
    {
        public const int Attributes = 725002;
        public const int Adverts = 765719;
        public const int News = 765743;
    }
}
