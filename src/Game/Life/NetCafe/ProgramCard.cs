using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.NetCafe;

/// <summary>The card that starts a program of a computer: its cover, its costs and gains, and why it is refused.</summary>
sealed class ProgramCard : Card
{
    const float MinCoverSize = 130;
    const float ChipGap = 6;

    readonly Picture cover;

    /// <summary>Overrides for the named colours of the cover.</summary>
    public string CoverColors { init => cover.Colors = value; }

    /// <param name="name">The name of the cover in art/computer.</param>
    /// <param name="refusal">Why the program cannot start now, or empty.</param>
    public ProgramCard(string name, string title, IEnumerable<Chip> chips, Action start, string refusal = "")
    {
        Name = $"computer.{name}";
        Padding = Gap.Inner;
        Pressed = start;
        cover = new Picture($"computer/{name}", MinCoverSize, MinCoverSize) { Light = Light.Noon, Grow = 1 };
        Add(cover);
        Add(new Row(Gap.Tight)
        {
            new Label(title, TextStyle.Lead).ShrinkToFit().Grow(),
            new IconTile(refusal == "" ? "play" : "lock", 40, refusal == "" ? Theme.Main : Theme.Soft, round: true),
        });
        Add(new Flow(ChipGap).WithChildren(chips));
        if (refusal != "") Add(new Label(refusal, TextStyle.Note.Strong, Theme.Bad));
    }

    public static ProgramCard ForBrowsing(GameStage game, ComputerPlace place, BrowsingKind kind, Action start)
    {
        var maxGains = BrowsingRules.MaxGainsOf(kind);
        var gains = AttributeStyle.All.Where(style => maxGains[style.Kind] > 0).Select(style =>
            new Chip(string.Format(game.Text(Txt.MayGain), game.Text(style.NameTextId).Trim()), Theme.Good, style.Icons[0]));
        Chip[] chips =
        [
            DurationText.CreateChip(game, game.Text(Txt.EachHour), hours: 1, minutes: 0),
            new($"−{BrowsingRules.PricePerHour}", Theme.Price, "coin"),
            .. EnergyChips(game, BrowsingRules.EnergyPerHour),
            .. DurationText.LossChips(game, hours: 1),
            .. OverspendingWarning.ChipsOf(game, BrowsingRules.PricePerHour),
            .. gains,
        ];
        var refusal = game.Text(game.DataManager.Browsing.RefusalOf(place));
        var name = kind == BrowsingKind.Web ? "web" : "social";
        return new ProgramCard(name, BrowserView.TitleOf(game, kind), chips, start, refusal);
    }

    /// <param name="ended">See <see cref="ComputerGame.Start"/>.</param>
    public static ProgramCard ForGame(GameStage game, ComputerPlace place, ComputerGame entry, Action<CloseChange?> ended)
    {
        Chip[] chips =
        [
            .. DurationText.FreeTimeChips(game, entry.Hours),
            .. EnergyChips(game, entry.Energy, ComputerRules.MinEnergyForGame),
            .. entry.Gains(game).Select(gain => gain.ToChip()),
        ];
        var refusal = game.DataManager.Computers.RefusalOfGame(place);
        var note = refusal == Refusal.TooTired
            ? string.Format(game.Text(ServiceTxt.NeedsEnergy), ComputerRules.MinEnergyForGame)
            : game.Text(refusal);
        return new ProgramCard(entry.Name, game.Text(entry.TitleTextId), chips, () => entry.Start(game, place, ended), note);
    }

    /// <summary>Gives the free space to the bottom instead of the cover, which keeps the titles of a row in line.</summary>
    public void AlignToTop()
    {
        cover.Grow = 0;
        Add(new Space());
    }

    /// <param name="needed">The energy that the player must have to start, which is named if it is more than the cost.</param>
    static IEnumerable<Chip> EnergyChips(GameStage game, int cost, int needed = 0)
    {
        var effects = EffectCaption.ForVitals(game, -cost, health: 0, pressure: 0);
        if (needed > cost)
            effects = effects.Select(effect => effect with { Text = string.Format(game.Text(Txt.CostAndMinimum), effect.Text, needed) });
        return effects.Select(effect => effect.ToChip());
    }

    static class Txt
    {
        public const int MayGain = 736502;
        public const int EachHour = 736503;
        public const int CostAndMinimum = 739400;
    }
}
