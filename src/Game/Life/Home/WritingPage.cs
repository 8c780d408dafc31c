using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Home;

/// <summary>A letter that the player writes line by line. The button skips the writing, then closes the page.</summary>
sealed class WritingPage : LetterPage
{
    const float WritingSeconds = 3;
    const float PenSize = 64;

    /// <summary>A press that was meant to finish the writing may come when the letter has just been finished.</summary>
    const double SecondsToNotice = .8;

    const float PauseSeconds = .2f;
    const float RightMargin = 110;
    const float Dimming = .3f;

    readonly GameStage game;
    readonly Button button;
    readonly PenPicture pen = new();
    bool isWritten;
    double closableTime;

    public WritingPage(GameStage game, Letter letter) : base(game, letter, PlayerAppearance.Of(game.PlayerData))
    {
        this.game = game;
        // At the right edge, so that the writing figure stays visible.
        Dock = (Alignment.End, Alignment.Center);
        Margin = new Padding(0, 0, RightMargin, 0);
        BackdropDimming = Dimming;
        foreach (var line in Lines) line.VisibleLetters = 0;
        button = new Button(game.Text(Txt.WriteFaster)) { Kind = ButtonKind.Secondary, Pressed = FinishOrClose };
        Add(button.AlignSelf(Alignment.Center));
        AddSection(pen);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(Write());
    }

    IEnumerable<Wait> Write()
    {
        yield return PauseSeconds;
        // Every letter takes the same time, in any length and language.
        var speed = Lines.Sum(line => line.Text.Length) / WritingSeconds;
        foreach (var line in Lines)
        {
            pen.Follow(line);
            yield return line.Typewrite(lettersASecond: speed);
            yield return PauseSeconds;
        }
        closableTime = game.Time + SecondsToNotice;
        Finish();
    }

    void FinishOrClose()
    {
        if (!isWritten) Finish();
        else if (game.Time >= closableTime) Close();
    }

    void Finish()
    {
        if (isWritten) return;
        isWritten = true;
        foreach (var line in Lines) line.VisibleLetters = int.MaxValue;
        pen.Follow(null);
        button.Text = game.Text(Txt.Seal);
        button.Kind = ButtonKind.Main;
        button.Icon = "mail";
        button.Pop(.12f);
    }

    /// <summary>A pen drawn at the next character of the line that is being written.</summary>
    sealed class PenPicture : Element
    {
        Label? line;

        public void Follow(Label? next)
        {
            line = next;
            Visible = next != null;
        }

        protected override void Update(float seconds) => Redraw();

        protected override void Draw(SKCanvas canvas)
        {
            if (line is not { OnStage: true }) return;
            var tip = FromStage(line.ToStage(line.NextLetterPosition));
            // The tip is the lower left corner of the icon.
            canvas.Icon("pen", tip.X + PenSize * .42f, tip.Y - PenSize * .52f, PenSize, Theme.Info);
        }
    }

    static class Txt
    {
        public const int WriteFaster = 68604;
        public const int Seal = 68605;
    }
}
