using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Career.Study;

/// <summary>The five reading buffs. The player selects one and pays for a roll, which is decided before it is animated.</summary>
sealed class ReadingBuffPanel : HeaderSheet
{
    const float RollSeconds = 1.2f;
    const float RollButtonWidth = 400;
    const float StatusHeight = 108;

    readonly GameStage game;
    readonly Grid cards = new(AttributeStyle.All.Count, Gap.Block);
    readonly Label statusLabel = new("", TextStyle.Lead);
    readonly Label warningLabel = new("", TextStyle.Note.Strong, Theme.Bad);
    readonly Meter slider = new(0, Theme.Gold);
    readonly Button rollButton;
    AttributeStyle? selected;
    bool isRolling;

    ReadingBuffRules Buffs => game.DataManager.ReadingBuffs;

    public ReadingBuffPanel(GameStage game) : base(null, game.Text(Txt.Title), game.Text(Txt.Purpose), Colors.Rgb(0x8a4a5a))
    {
        this.game = game;
        rollButton = new Button(game.Text(Txt.Study)) { Name = "buff.roll", Icon = "pen", Pressed = DoneLogic };
        ShowPurse(new WalletView(game));
        Add(cards);
        Add(new Row(Gap.Wide)
        {
            new Column(Gap.Tight) { statusLabel, warningLabel, slider }.Grow(),
            rollButton.FixedWidth(RollButtonWidth),
        }.FixedHeight(StatusHeight + 2 * Gap.Block).WithSurface(Surfaces.Warm, (Gap.Edge, Gap.Block)));
        Add(new Column(Gap.Tiny).WithChildren(Txt.Rules.Select(id => new Label(game.Text(id), TextStyle.Note, Theme.Soft))));
        ShowSelection(null);
    }

    /// <summary>Creates the button that opens this panel.</summary>
    public static Button CreateButton(GameStage game, Action pressed) => new(game.Text(Txt.Title))
    {
        Name = "reading.buffs",
        Icon = "idea",
        Kind = ButtonKind.Secondary,
        Pressed = pressed,
    };

    void Select(AttributeStyle attribute)
    {
        if (isRolling) return;
        slider.Value = 0;
        ShowSelection(attribute);
    }

    /// <summary>Rebuilds the cards, and says what a roll for the selected buff offers or why it is refused.</summary>
    void ShowSelection(AttributeStyle? attribute)
    {
        selected = attribute;
        cards.Clear();
        cards.WithChildren(AttributeStyle.All.Select(style =>
            new ReadingBuffCard(game, style) { IsSelected = style == selected, Pressed = () => Select(style) }));
        var refusal = attribute == null ? Refusal.Of(Txt.ChooseFirst) : Buffs.RefusalOfRoll(attribute.Kind);
        var hasPrice = refusal == null || refusal == Refusal.NoMoney;
        rollButton.Kind = refusal == null ? ButtonKind.Main : ButtonKind.Locked;
        rollButton.Price = hasPrice ? $"{Buffs.GetCost(attribute!.Kind):#,0}" : null;
        warningLabel.Text = refusal == null ? OverspendingWarning.Of(game, Buffs.GetCost(attribute!.Kind)) ?? "" : "";
        ShowStatus(hasPrice ? OfferOf(attribute!) : game.Text(refusal), Theme.Text);
    }

    string OfferOf(AttributeStyle attribute)
    {
        var missing = Buffs.GetCost(attribute.Kind) - game.PlayerData.money;
        if (missing > 0) return string.Format(game.Text(SharedTxt.CoinsMissing), $"{missing:#,0}");
        return string.Format(game.Text(Txt.Offer), NameOf(attribute), Buffs.ChanceOf(attribute.Kind));
    }

    /// <summary>Buys a roll for the selected buff, and shows its result when the slider is full.</summary>
    void DoneLogic()
    {
        if (isRolling || selected is not { } attribute || Buffs.RefusalOfRoll(attribute.Kind) != null) return;
        var hasSucceeded = Buffs.Roll(attribute.Kind);
        isRolling = true;
        rollButton.Kind = ButtonKind.Locked;
        game.Sound.Play(Sfx.Buy);
        ShowStatus(game.Text(Txt.Studying), Theme.Text);
        CardOf(attribute).Notebook.Swing(5, .3f);
        slider.FillOver(RollSeconds).Then(() => OnComplete(attribute, hasSucceeded));
    }

    void OnComplete(AttributeStyle attribute, bool hasSucceeded)
    {
        isRolling = false;
        // A success clears the selection, so that another press does not pay the tenfold price by mistake.
        ShowSelection(hasSucceeded ? null : attribute);
        game.Sound.Play(hasSucceeded ? Sfx.Success : Sfx.Miss);
        var notebook = CardOf(attribute).Notebook;
        if (hasSucceeded)
        {
            ShowStatus(string.Format(game.Text(Txt.Succeeded), NameOf(attribute)), Theme.Good);
            notebook.Pop();
            rollButton.Burst(ParticleStyle.Stars);
            game.Shower(ParticleStyle.Confetti, .6f);
            return;
        }
        ShowStatus(string.Format(game.Text(Txt.Failed), Buffs.ChanceOf(attribute.Kind)), Theme.Price);
        slider.Value = 0;
        notebook.Shake();
    }

    void ShowStatus(string text, SKColor color)
    {
        statusLabel.Text = text;
        statusLabel.Color = color;
    }

    ReadingBuffCard CardOf(AttributeStyle attribute) =>
        cards.Children.OfType<ReadingBuffCard>().Single(card => card.Attribute == attribute);

    string NameOf(AttributeStyle attribute) => game.Text(attribute.NameTextId).Trim();

    static class Txt
    {
        public const int Title = 14170;
        public const int Study = 14171;
        public const int Succeeded = 15324;
        public const int Failed = 15325;
        public const int ChooseFirst = 15326;
        public const int Purpose = 15333;
        public const int Offer = 731505;
        public const int Studying = 731506;
        public static readonly int[] Rules = [15334, 15335, 15336];
    }
}
