namespace LanternStreet.Game.Finance;

/// <summary>Creates the chip that says how long a visit to the bank's counter or a deal with the estate agent takes.</summary>
static class DurationChip
{
    public static Chip Create(GameStage game, int hours) =>
        new(string.Format(game.Text(Txt.TakesHours), hours), Theme.Info, "clock");

    static class Txt
    {
        public const int TakesHours = 750020;
    }
}
