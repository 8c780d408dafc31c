using LanternStreet.Game.Shell.Readouts;

namespace LanternStreet.Game.Social;

/// <summary>The card of an action with a contact. It says what that brings and costs, or what it needs.</summary>
sealed class ActionCard : Pressable
{
    public const float CardWidth = 194;

    const float MinCardHeight = 100;
    const float IconSize = 32;
    const float TaskMarkRadius = 15;
    const float TaskMarkInset = 6;

    static readonly SKColor DisabledColor = Colors.Rgb(0xb9b1cc);

    readonly bool isAvailable;
    readonly bool isAskedFor;

    /// <param name="game">The stage.</param>
    /// <param name="npc">The contact's relationship with the player.</param>
    /// <param name="offer">The action and its state.</param>
    /// <param name="action">The look of the action.</param>
    public ActionCard(GameStage game, Npc npc, NpcOffer offer, NpcActionDefinition action)
    {
        MinHeight = MinCardHeight;
        CornerRadius = Corner.Picture;
        Padding = (Gap.Tight, Gap.Tiny);
        Surface = DrawBackground;
        var isOpen = offer.State == OfferState.Open;
        var blocker = isOpen ? action.DescribeBlocker(game, npc) : null;
        isAvailable = isOpen && blocker == null;
        isAskedFor = isOpen && game.DataManager.AskedActions.IsAskedFor(npc, offer.Action);
        var conditions = game.DataManager.RomanceConditions;
        // What a date or love needs can take weeks of saving. A locked card's tooltip names it, and the card itself before the last heart.
        var isNext = offer is { Action: ActionName.Date or ActionName.Love, State: OfferState.Locked } && offer.Hearts == npc.Level + 1;
        var missing = conditions.MissingOf(npc, offer.Action).ToArray();
        var hours = isOpen ? action.MaxHours(game, npc) : 0;
        var lostPay = game.DataManager.Work.PayLostWith(npc, hours);
        var loss = lostPay.IsNone ? DurationText.LossAtMidnight(game, hours) : ShiftWarning.MaxAmountOf(game, lostPay);
        TooltipText = blocker ?? (missing.Length > 0 ? conditions.Describe(npc, missing) : WarningOfLongTalk() ?? HintAtTask());

        var note = offer.State switch
        {
            OfferState.Locked => string.Format(game.Text(Txt.NeedsHearts), offer.Hearts),
            OfferState.Refused => game.Text(Txt.Refused),
            _ when missing.Length > 0 => Needs(),
            _ => action.DescribeGain(game, npc),
        };
        var cost = missing switch
        {
            [] when isOpen => action.DescribeCost(game, npc),
            [_, ..] when isNext => Needs(),
            _ => "",
        };
        var icon = offer.State == OfferState.Locked ? "lock" : action.Icon;
        var name = game.DataManager.GetButtonName((int)offer.Action);
        var heading = new Row(6)
        {
            new IconTile(icon, IconSize, isAvailable ? action.Color : DisabledColor, round: true),
            new Label(name, TextStyle.Note.Strong, isAvailable ? Theme.Text : Theme.Soft).ShrinkToFit(),
        };
        Add(new Column
        {
            heading.AlignSelf(Alignment.Center),
            new Label(note, TextStyle.Tiny.Strong, isAvailable ? Theme.Bad : Theme.Soft).Centered(),
            cost == "" ? null : new Row(2).WithChildren(
            [
                new Label(cost, TextStyle.Tiny, Theme.Soft).Centered(),
                .. DurationText.EnergyDrain(game, hours, minutes: 0, TextStyle.Tiny.Strong),
            ]).AlignSelf(Alignment.Center),
            loss == null ? null : new Label(loss, TextStyle.Tiny.Strong, Theme.Price).Centered(),
        }.Grow());

        // The last condition is the hardest.
        string Needs() => string.Format(
            game.Text(missing.Length > 1 ? Txt.NeedsMore : Txt.Needs), conditions.NameOf(missing[^1]), missing.Length - 1);

        string? WarningOfLongTalk() => lostPay.IsNone ? null : string.Format(game.Text(Txt.CutsIntoShift), lostPay.Quiet, lostPay.Won);

        string? HintAtTask() => isAskedFor ? game.Text(Txt.TaskAsksForIt) : null;
    }

    void DrawBackground(SKCanvas canvas, Element element)
    {
        var color = isAvailable ? Theme.Paper : Theme.Line;
        canvas.Shadow(0, 0, Width, Height, CornerRadius, Hovered ? 10 : 5, .3f, Hovered ? 6 : 3);
        canvas.Box(0, 0, Width, Height, Hovered ? SKColors.White : color, CornerRadius);
        if (Hovered) canvas.Frame(0, 0, Width, Height, Theme.BrightMain, CornerRadius, 3);
        if (isAskedFor) DrawTaskMark(canvas, Width - 2 * TaskMarkInset, TaskMarkInset);
    }

    /// <summary>The icon of the dock's tasks, on the corner of the card.</summary>
    static void DrawTaskMark(SKCanvas canvas, float x, float y)
    {
        canvas.Dot(x, y, TaskMarkRadius + 2, SKColors.White);
        canvas.Dot(x, y, TaskMarkRadius, Theme.Good);
        canvas.Icon("list", x, y, TaskMarkRadius * 1.3f, SKColors.White);
    }

    static class Txt
    {
        public const int NeedsHearts = 68500;
        public const int Refused = 741010;
        public const int Needs = 742358;
        public const int NeedsMore = 742367;
        public const int CutsIntoShift = 744102;
        public const int TaskAsksForIt = 744103;
    }
}
