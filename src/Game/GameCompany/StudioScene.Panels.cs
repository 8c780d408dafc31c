using LanternStreet.Game.Companies;
using LanternStreet.Game.Finance.Mirror;

namespace LanternStreet.Game.GameCompany;

// Which panel belongs to which step, and which to which button of the dock.
public sealed partial class StudioScene
{
    Sheet? CreatePanelOfNextStep() => visit.Next switch
    {
        StudioStep.ChooseSchedule => new SchedulePanel(Game, visit.ChooseSchedule),
        StudioStep.OfferNextWeek => NextWeekDialog.Create(Game, visit),
        _ => null,
    };

    void AddDockButtons()
    {
        AddDockButton("studio.attributes", "user", Colors.Rgb(0x8f6fc0), Game.Text(PanelTxt.Attributes), () => new RadarPanel(Game).Open(Game));
    }

    static class PanelTxt
    {
        public const int Attributes = 725002;
    }
}
