using LanternStreet.Game.MiniGames.Arcade.Wheels;
using LanternStreet.Game.Shell.Readouts;
using LanternStreet.Game.Shell.Shelves;
using LanternStreet.Game.Shell.Tips;

namespace LanternStreet.Game.Shopping.Wheels;

/// <summary>How a prize wheel presents its prize. The three texts are ids.</summary>
public sealed record WheelPrize(int Title, int Name, int Description, string PicturePath, string Icon, SKColor Color);

/// <summary>Shows a <see cref="PrizeWheel"/> beside its prize and the chance of each spin. A win closes it.</summary>
public abstract class PrizeWheelPanel : HeaderSheet
{
    const float WheelSize = 660;
    const float PictureSize = 190;
    const double TipSeconds = 1.5;

    static readonly SKColor[] BlankColors = [Colors.Rgb(0x8b7cd8), Colors.Rgb(0x6f8be6)];

    readonly GameStage game;
    readonly PrizeWheel rules;
    readonly WheelPrize prize;
    readonly ZStack wheelHolder = new() { CanShrink = false };
    readonly Grid levelList = new(PrizeWheel.Chances.Count, Gap.Tight);
    readonly Button spinButton;
    WheelPanel wheel;

    /// <param name="amountHeld">How many of the prize the player has already.</param>
    protected PrizeWheelPanel(GameStage game, PrizeWheel rules, WheelPrize prize, int amountHeld)
        : base(null, game.Text(prize.Title), "", prize.Color)
    {
        this.game = game;
        this.rules = rules;
        this.prize = prize;
        FixedWidth = 1520;
        ShowPurse(new WalletView(game));
        spinButton = new Button(game.Text(SharedTxt.Spin))
        {
            Name = "wheel.spin",
            Large = true,
            Kind = ButtonKind.Gem,
            Price = $"{PrizeWheel.DiamondsPerSpin}",
            Pressed = SpinLogic,
        };
        wheel = InitWheel();
        var wheelRules = string.Format(game.Text(Txt.Rules), PrizeWheel.Chances.Count * PrizeWheel.DiamondsPerSpin);
        Add(new Row(Gap.Wide)
        {
            wheelHolder,
            new Column(Gap.Edge)
            {
                PrizeCard(amountHeld),
                levelList,
                new Label(wheelRules, TextStyle.Body, Theme.Soft).Centered(),
                spinButton.AlignSelf(Alignment.Center),
            }.Grow(),
        });
    }

    Row PrizeCard(int amountHeld) => new Row(Gap.Block)
    {
        new ItemPicture(prize.PicturePath, PictureSize),
        new Column(Gap.Tight)
        {
            new Label(game.Text(prize.Name), TextStyle.Head),
            new Label(game.Text(prize.Description), TextStyle.Body),
            new Label(string.Format(game.Text(GiftTxt.AmountHeld), amountHeld), TextStyle.Note.Strong, Theme.Soft),
        }.Grow(),
    }.WithSurface(Surfaces.Warm, Gap.Edge);

    /// <summary>Shows the wheel and the list of levels for the next spin, and returns the wheel.</summary>
    WheelPanel InitWheel()
    {
        levelList.Clear();
        levelList.WithChildren(PrizeWheel.Chances.Select(LevelCard));
        wheelHolder.Clear();
        WheelSector[] sectors = [.. Enumerable.Range(0, PrizeWheel.SectorCount).Select(CreateSector)];
        return wheelHolder.AddChild(new WheelPanel(WheelSize, sectors));
    }

    WheelSector CreateSector(int sector) => rules.IsPrize(sector)
        ? new WheelSector(prize.Icon, "", sector % 2 == 0 ? Theme.Gold : Theme.BrightMain)
        : new WheelSector("close", "", BlankColors[sector % BlankColors.Length]);

    Card LevelCard(int chances, int index)
    {
        var percent = (int)Math.Round(100.0 * chances / PrizeWheel.SectorCount);
        var isLost = index < rules.ProLevel;
        var chanceColor = percent == 100 ? Theme.Good : Theme.Text;
        var card = new Card(gap: Gap.Tiny) { IsSelected = index == rules.ProLevel, Padding = (Gap.Tiny, Gap.Inner) };
        card.Add(new Label(string.Format(game.Text(Txt.SpinNumber), index + 1), TextStyle.Note, Theme.Soft).Centered());
        card.Add(isLost
            ? new Label(game.Text(Txt.NoLuck), TextStyle.Body.Strong, Theme.Soft).Centered()
            : new Label($"{percent}%", TextStyle.Head, chanceColor).Centered());
        return card;
    }

    void SpinLogic()
    {
        if (rules.Spin() is not { } sector)
        {
            game.GlobalTip.OfferDiamondClip();
            return;
        }
        SetSpinning(true);
        wheel.endAction = () => WheelEndLogic(sector);
        wheel.Spin(sector);
    }

    void WheelEndLogic(int sector)
    {
        if (rules.IsWon)
        {
            Close();
            new GetRewardPanel(game).ShowPicture(showTip: false, game.Text(prize.Name), prize.PicturePath);
            return;
        }
        SetSpinning(false);
        wheel = InitWheel();
        wheel.JumpToSector(sector);
        wheel.Pop(.04f);
        game.Sound.Play(Sfx.Oh);
        game.GlobalTip.showTips(string.Format(game.Text(Txt.Lost), PrizeWheel.Chances.Count - rules.ProLevel), TipSeconds);
    }

    void SetSpinning(bool isSpinning)
    {
        Closable = !isSpinning;
        spinButton.Kind = isSpinning ? ButtonKind.Locked : ButtonKind.Gem;
        spinButton.Price = isSpinning ? null : $"{PrizeWheel.DiamondsPerSpin}";
    }

    static class Txt
    {
        public const int NoLuck = 14020;
        public const int Lost = 15255;

        /// <summary>{0} is the price of all spins.</summary>
        public const int Rules = 747010;
        public const int SpinNumber = 747011;
    }
}
