using LanternStreet.Game.Shell.Shelves;

namespace LanternStreet.Game.Shopping.SignIn;

/// <summary>One day of the daily gift, drawn as a leaf of a tear-off calendar: its number, its reward and its state.</summary>
sealed class SignInDayCard : Column
{
    const float HeadHeight = 64;
    const float PictureSize = 140;
    const float CheckSize = 72;
    const float PastOpacity = .4f;

    static readonly SKColor TodayPaper = Colors.Rgb(0xfff0c8);

    readonly SignInDayState state;
    readonly SignInReward reward;
    readonly ItemPicture picture;
    readonly IconTile check;
    readonly Label amountLabel;

    public SignInDayCard(GameStage game, int day) : base(Gap.Tight)
    {
        state = game.DataManager.SignIn.StateOf(day);
        reward = SignInRules.Rewards[day];
        Padding = new Padding(Gap.Tight, Gap.Block, Gap.Tight, Gap.Block);
        AlignChildren = Alignment.Center;
        Surface = DrawLeaf;

        var paysPoints = reward.Points > 0;
        var isPast = state is SignInDayState.Claimed or SignInDayState.Missed;
        picture = new ItemPicture(paysPoints ? "gift/free-points" : "goods/diamonds", PictureSize);
        picture.Opacity = isPast ? PastOpacity : 1;
        check = new IconTile("check", CheckSize, Theme.Good, round: true) { Visible = state == SignInDayState.Claimed };
        amountLabel = new Label($"+{Amount}", TextStyle.Title, paysPoints ? Theme.Price : Theme.Gem);

        var title = new Label(string.Format(game.Text(Txt.DayNumber), day + 1), TextStyle.Lead, SKColors.White);
        Add(new Row { title }.Padding(new Padding(0, 0, 0, Gap.Block)));
        Add(new ZStack { picture, check.AlignSelf(Alignment.Center) });
        Add(new Column
        {
            amountLabel.Centered(),
            new Label(game.Text(paysPoints ? Txt.FreePoints : SharedTxt.Diamonds), TextStyle.Note.Strong).Centered(),
        });
        if (state != SignInDayState.Missed) Add(new Chip(game.Text(StateTextId), StateColor));
    }

    int Amount => reward.Diamonds + reward.Points;

    int StateTextId => state switch
    {
        SignInDayState.Claimable => Txt.Today,
        SignInDayState.Claimed => GiftTxt.Claimed,
        _ => Txt.NotYet,
    };

    SKColor StateColor => state switch
    {
        SignInDayState.Claimable => Theme.Main,
        SignInDayState.Claimed => Theme.Good,
        SignInDayState.Missed => Theme.Soft,
        _ => Theme.Info,
    };

    /// <summary>Stamps the leaf, and shows the amount that was paid.</summary>
    public void Celebrate(int times)
    {
        amountLabel.Text = $"+{Amount * times}";
        amountLabel.Pop();
        check.Scale = 3;
        check.ScaleTo(1, .2f, Ease.InCubic).Then(() => Tremble(6));
        picture.Burst(ParticleStyle.Confetti, 30 * times);
        Stage.Sound.Play(Sfx.TaskDone);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (state == SignInDayState.Claimable) picture.Float(5, 2);
    }

    void DrawLeaf(SKCanvas canvas, Element leaf)
    {
        var isToday = state == SignInDayState.Claimable;
        Surfaces.CardOf(isToday ? TodayPaper : Theme.Card)(canvas, leaf);
        canvas.Box(0, 0, Width, HeadHeight, StateColor, Corner.Card);
        canvas.Box(0, Corner.Card, Width, HeadHeight - Corner.Card, StateColor);
        if (isToday) canvas.Frame(2, 2, Width - 4, Height - 4, Theme.Main, Corner.Card - 2, 4);

        // The two rings that hold the leaf.
        foreach (var x in new[] { Width * .16f, Width * .84f })
        {
            canvas.Dot(x, 16, 7, Theme.Shadow.Fade(.5f));
            canvas.Line(x, -5, x, 15, Colors.Rgb(0xd9cfe6), 7);
        }
    }

    static class Txt
    {
        public const int NotYet = 14089;
        public const int FreePoints = 14114;
        public const int DayNumber = 747004;
        public const int Today = 747005;
    }
}
