using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Life.Travel;

/// <summary>The lamp ring of a travel card: one paid draw, which decides how the card goes on.</summary>
public sealed class RotaryGame : Sheet
{
    const float SheetWidth = 1240;
    const float RingSize = 700;
    const float PrizeIconSize = 52;

    readonly GameStage game;
    readonly LampRing ring;
    readonly Button drawButton;
    readonly Button leaveButton;

    /// <summary>Called after the draw, when the sheet has closed. The card already shows its next event in the rules.</summary>
    public required Action endAction { get; init; }

    TravelCardRules Cards => game.DataManager.TravelCards;

    internal RotaryGame(GameStage game, DestinationStyle style)
    {
        this.game = game;
        FixedWidth = SheetWidth;
        AddSection(Body);

        var prizes = Enumerable.Range(0, TravelCardRules.LampCount)
            .Select(lamp => Cards.RewardOfBranch(TravelCardRules.getBranchNum(lamp)))
            .ToList();
        ring = new LampRing(RingSize, [.. prizes.Select(FaceOf)]);
        var inner = ring.Center.Width;
        ring.Center.Add(new Picture(style.Landscape, inner, inner)
        {
            Radius = inner / 2,
            Light = Light.Dusk,
            Season = Daylight.SeasonOf(game.PlayerData),
        });

        leaveButton = new Button(game.Text(SharedTxt.NotNow)) { Kind = ButtonKind.Secondary, Pressed = Close };
        drawButton = new Button(game.Text(Txt.Draw))
        {
            Name = "travel.draw",
            Kind = ButtonKind.Gem,
            Price = $"{TravelCardRules.DrawPrice}",
            IsDefaultFocus = true,
            Pressed = OnClickStartFun,
        };
        var prizeRows = prizes.OfType<Reward>().CountBy(prize => prize).OrderBy(prize => prize.Value);
        var side = new Column(Gap.Block)
        {
            new Label(game.Text(Txt.Title), TextStyle.Title),
            new Label(game.Text(Txt.Rules), TextStyle.Note, Theme.Soft),
            new Column(Gap.Tight).WithChildren(prizeRows.Select(prize => PrizeRow(prize.Key, prize.Value))),
            drawButton,
            leaveButton,
        };
        Add(new Row(Gap.Wide) { ring, side.Grow() });
    }

    /// <summary>Pays and starts the light, or offers a clip to a player who has too few diamonds.</summary>
    public void OnClickStartFun()
    {
        if (Cards.DrawLamp() is not { } lamp)
        {
            game.GlobalTip.OfferDiamondClip();
            return;
        }
        Closable = false;
        drawButton.Visible = false;
        leaveButton.Text = game.Text(SharedTxt.Skip);
        leaveButton.Pressed = ring.Skip;
        ring.RunTo(lamp, () =>
        {
            Close();
            endAction();
        });
    }

    static LampFace FaceOf(Reward? prize)
    {
        if (prize == null) return new LampFace(Theme.Soft, IsPrize: false);
        var style = RewardStyle.Of(prize);
        return new LampFace(style.Color, size => new Icon(style.Icon, size * .8f, style.Color.ForLargeText()));
    }

    Row PrizeRow(Reward prize, int lamps)
    {
        var style = RewardStyle.Of(prize);
        return new Row(Gap.Inner)
        {
            new IconTile(style.Icon, PrizeIconSize, style.Color, round: true),
            new Label(game.DataManager.GetRewardDes(prize.id), TextStyle.Body.Strong).Grow(),
            new Label($"{lamps * 100 / TravelCardRules.LampCount}%", TextStyle.Body, Theme.Soft),
        };
    }

    static class Txt
    {
        public const int Title = 736015;
        public const int Rules = 736016;
        public const int Draw = 736017;
    }
}
