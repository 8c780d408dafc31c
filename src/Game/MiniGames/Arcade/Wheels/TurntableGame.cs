namespace LanternStreet.Game.MiniGames.Arcade.Wheels;

/// <summary>A wheel that is spun once to decide whether something succeeds. Its winning sectors show the chance.</summary>
public sealed class TurntableGame : Sheet, ISettlesOnQuit
{
    const int SectorCount = 20;
    const float SpinSeconds = 5.8f;
    const float SecondsAfterSpin = 1.5f;
    const float WheelSize = 560;

    readonly GameStage game;
    readonly int rate;
    readonly Wheel circle;
    readonly Button spinButton;

    /// <summary>1 for a success, 0 for a failure. Set when the spin starts.</summary>
    public int gamerResult { get; private set; }

    /// <summary>Called with <see cref="gamerResult"/> after the sheet has closed.</summary>
    public Action<int>? endAction { get; set; }

    /// <param name="rate">The chance of success in percent.</param>
    public TurntableGame(GameStage game, int rate)
    {
        this.game = game;
        this.rate = rate;
        Closable = false;
        circle = new Wheel(WheelSize, [.. Enumerable.Range(0, SectorCount).Select(CreateSector)]);
        spinButton = new Button(game.Text(SharedTxt.Spin)) { Pressed = Spin };

        AddSection(Body);
        Body.Padding = Gap.Wide;
        Add(new Label(game.Text(Txt.Title), TextStyle.Title).Centered());
        Add(new Label(string.Format(game.Text(Txt.Chance), rate), TextStyle.Lead, Theme.Good).Centered());
        Add(circle.AlignSelf(Alignment.Center));
        Add(spinButton.AlignSelf(Alignment.Center));
    }

    /// <summary>The chance, rounded to sectors. Each result that is possible keeps at least one sector.</summary>
    int WinningSectorCount
    {
        get
        {
            var min = rate > 0 ? 1 : 0;
            var max = rate < 100 ? SectorCount - 1 : SectorCount;
            return Math.Clamp((int)Math.Round(rate / 100f * SectorCount), min, max);
        }
    }

    /// <summary>Draws the result and spins to it. Later calls are ignored.</summary>
    public void Spin()
    {
        if (spinButton.Disabled) return;
        spinButton.Kind = ButtonKind.Locked;
        var isSuccess = game.DataManager.Turntable.Spin(rate);
        gamerResult = isSuccess ? 1 : 0;
        var matchingSectors = Enumerable.Range(0, SectorCount).Where(sector => IsWinning(sector) == isSuccess).ToArray();
        var targetSector = matchingSectors[game.Random.Next(matchingSectors.Length)];
        circle.Spin(targetSector, SpinSeconds).Then(() =>
        {
            game.Sound.Play(isSuccess ? Sfx.Right : Sfx.Wrong);
            After(SecondsAfterSpin, Finish);
        });
    }

    /// <summary>Reports a spin that has started, so that quitting gives no second one.</summary>
    public void SettleOnQuit()
    {
        if (spinButton.Disabled) Finish();
    }

    void Finish()
    {
        Close();
        var report = endAction;
        endAction = null;
        report?.Invoke(gamerResult);
    }

    /// <summary>Whether a sector wins. The winning sectors are spread evenly around the wheel.</summary>
    bool IsWinning(int sector) => (sector + 1) * WinningSectorCount / SectorCount > sector * WinningSectorCount / SectorCount;

    WheelSector CreateSector(int sector) =>
        IsWinning(sector) ? new WheelSector("check", "", Theme.Good) : new WheelSector("close", "", Theme.Bad);

    static class Txt
    {
        public const int Title = 67504;
        public const int Chance = 775000;
    }
}
