using LanternStreet.Game.Life.Venues;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Life.Cafe;

/// <summary>The café. A drink is bought in one step and appears on the counter; the menu stays open.</summary>
public sealed class CoffeePanel(GameStage game) : ServiceMenuPanel(game, PlaceId.Cafe, ContactId.CafeOwner)
{
    const float CupSize = 150;
    const float CupSeconds = 5;

    static readonly SKColor Tint = Colors.Rgb(0xe09a58);

    Node? servedCup;

    protected override ServiceMenuStyle Style => new(3, ShowsNames: true, Txt.Greetings, Txt.Order, NoteId);

    /// <summary>What a cup does for the closeness to the host. Someone with a higher job comes closer by that alone.</summary>
    int NoteId
    {
        get
        {
            var host = Life.GetNpcById(ContactId.CafeOwner)!;
            if (Life.Closeness.GainOf(host, Life.Closeness.ByService(host, 1)) > 0) return Txt.Note;
            return host.Level < ClosenessRules.MaxHearts ? Txt.AwaitsPromotion : Txt.HeartsAreFull;
        }
    }

    protected override Element CreateTilePicture(Services service) => new DrinkPicture(service, Tint);

    protected override Element CreateCardPicture(Services service) =>
        new DrinkPicture(service, Tint).FixedWidth(DrinkPicture.CardWidth);

    protected override void Serve(Services service)
    {
        var result = Life.Services.Serve(service);
        Find($"service.{service.id}")?.CelebratePurchase(DrinkPicture.PathOf(service));
        ShowCup(service, result.Effect);
        ShowHostLineOn(service);
        ShowClosenessChange(result.HostCloseness);
    }

    /// <summary>Puts the drink on the counter for a few seconds, with its effects above it.</summary>
    void ShowCup(Services drink, StatChange effect)
    {
        servedCup?.Remove();
        var cup = new Node { Width = CupSize, Height = CupSize, Pivot = new SKPoint(.5f, 1), Scale = 0 };
        var picture = new SceneryPicture(DrinkPicture.PathOf(drink), Light.Noon, Season.Summer);
        cup.Add(picture.StandAt(CupSize / 2, CupSize, CupSize / picture.Width));
        var chips = EffectCaption.OfResult(Game, effect).Select(caption => caption.ToChip()).ToArray();
        if (chips.Length > 0)
        {
            var effects = new Column(Gap.Tiny).WithChildren(chips).AlignChildren(Alignment.Center);
            cup.Add(effects.Dock(Alignment.Center, Alignment.End).Margin(new Padding(-CupSize, -CupSize, -CupSize, CupSize)));
        }
        servedCup = Room.AddProp(cup, "cup");
        cup.ScaleTo(1, .35f, Ease.OutBack);
        cup.After(CupSeconds, () => cup.FadeTo(0, .4f).Then(cup.Remove));
    }

    static class Txt
    {
        public const int Order = 735501;
        public const int Note = 735503;
        public const int AwaitsPromotion = 735634;
        public const int HeartsAreFull = 735636;

        public static readonly int[] Greetings = [735502, 737422, 737423, 737424, .. new TextRange(737520, 8).Ids];
    }
}
