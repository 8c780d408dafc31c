using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Home;

/// <summary>
/// A letter that the player writes line by line. One button skips the writing. The one that closes the page stands elsewhere, so that a late
/// press does not put away what nobody has read.
/// </summary>
sealed class WritingPage : LetterPage
{
    const float WritingSeconds = 3;
    const float PenSize = 64;

    const float PauseSeconds = .2f;
    const float RightMargin = 110;
    const float Dimming = .3f;

    readonly GameStage game;
    readonly Button finishButton;
    readonly PenPicture pen = new();
    bool isWritten;

    public WritingPage(GameStage game, Letter letter) : base(game, letter, PlayerAppearance.Of(game.PlayerData))
    {
        this.game = game;
        // At the right edge, so that the writing figure stays visible.
        Dock = (Alignment.End, Alignment.Center);
        Margin = new Padding(0, 0, RightMargin, 0);
        BackdropDimming = Dimming;
        foreach (var line in Lines) line.VisibleLetters = 0;
        finishButton = new Button(game.Text(Txt.WriteFaster)) { Kind = ButtonKind.Secondary, Pressed = Finish };
        Add(finishButton.AlignSelf(Alignment.Start));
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
        Finish();
    }

    void Finish()
    {
        if (isWritten) return;
        isWritten = true;
        foreach (var line in Lines) line.VisibleLetters = int.MaxValue;
        pen.Follow(null);
        finishButton.Remove();
        var sealButton = new Button(game.Text(Txt.Seal)) { Icon = "mail", IsCostly = true, Pressed = Close };
        Add(sealButton.AlignSelf(Alignment.End));
        sealButton.Pop(.12f);
        // Once the letter can have been read, Enter alone seals it.
        sealButton.After(ReadingTime.Of(string.Concat(Lines.Select(line => line.Text))), () => sealButton.IsCostly = false);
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
