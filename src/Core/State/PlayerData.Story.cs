using LanternStreet.Core.Data.Columns;

namespace LanternStreet.Core.State;

public partial class PlayerData
{
    public bool startMainEvent; // the first posted letter starts the storylines
    public List<MainEvent> mainEvent = [];
    public List<int> toldMainEvents = []; // the heads of storylines that have begun; missing in saves before version 1
    public List<MainEvent> setMainEvent = []; // scheduled, counting their days down
    [Unread] public List<MainEvent> MainHeadEventList = [];
    public bool isTriggerMainEvent; // a story may still begin today
    [Unread] public bool isTriggerRandomEvent = true;
    [Unread] public bool FirstRandomEvent;
    [Unread] public int triggerEventID;
    public List<int> triggeredStoryEventIDList = [];
    public List<EventControl> triggerEventList = []; // stories still to come
    public int lastFestivalDay; // the DataManager.Today on which a story that comes again was told last
    public RunningEvent? runningEvent;
    public List<int> heardLines = []; // greetings, refusals and the like that take turns, the latest last
    public int lastEventHour; // when the last event began, in hours since the year 0
    public List<int> eventHours = []; // the same for the events of the last week that don't come again and again
    public int getEnvelopeAmount; // the money that a line of a storyline hands over

    public List<int> waitingBaseEvents = []; // company events waiting to be shown
    public List<int> triggeredBaseEventControlID = [];
    public List<BaseEventTrend> triggeredBaseEventTrends = [];
}
