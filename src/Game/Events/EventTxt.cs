namespace LanternStreet.Game.Events;

static class EventTxt
{
    public const int You = 11011;
}
