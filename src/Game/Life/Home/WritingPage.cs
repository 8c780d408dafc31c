using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Life.Home;

/// <summary>A letter of the player's own: a pen writes it line by line. Whoever has read enough seals it.</summary>
sealed class WritingPage : LetterPage
{
    const int Hurry = 68604;
    const int Seal = 68605;
    const float WritingTime = 5;
    const float PenSize = 64;
    const float Pause = .35f;
    const float Beside = 110;
    const float Dimmed = .3f;

    readonly GameStage game;
    readonly Button seal;
    readonly Pen pen = new();
    bool written;

    public WritingPage(GameStage game, Letter letter) : base(game, letter, PlayerAppearance.Of(game.PlayerData))
    {
        this.game = game;
        // Beside whoever sits and writes.
        Dock = (Alignment.End, Alignment.Center);
        Margin = new Padding(0, 0, Beside, 0);
        BackdropDimming = Dimmed;
        foreach (var line in Lines) line.VisibleLetters = 0;
        Add(seal = new Button(game.Text(Hurry)) { Kind = ButtonKind.Secondary, Pressed = Press }.AlignSelf(Alignment.Center));
        AddSection(pen);
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Run(Write());
    }

    IEnumerable<Wait> Write()
    {
        yield return Pause;
        // Short letters and long ones take the same time, and so do Chinese and English ones.
        var speed = Lines.Sum(line => line.Text.Length) / WritingTime;
        foreach (var line in Lines)
        {
            pen.Follow(line);
            yield return line.Typewrite(lettersASecond: speed);
            yield return Pause;
        }
        Finish();
    }

    void Press()
    {
        if (written) Close();
        else Finish();
    }

    void Finish()
    {
        if (written) return;
        written = true;
        foreach (var line in Lines) line.VisibleLetters = int.MaxValue;
        pen.Follow(null);
        seal.Text = game.Text(Seal);
        seal.Kind = ButtonKind.Main;
        seal.Icon = "mail";
        seal.Pop(.12f);
    }

    /// <summary>Follows what is being written.</summary>
    sealed class Pen : Element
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
}
