namespace LanternStreet.Game.MiniGames.Arcade.Wheels;

/// <summary>A turntable that decides whether something succeeds. It is turned once, and shows how good the chances are.</summary>
public sealed class TurntableGame : Sheet
{
    const int Slices = 20;
    const int Title = 67504;
    const int SpinIt = 67501;
    const float SpinSeconds = 5.8f;
    const float BeforeEnd = 1.5f;
    const float WheelSize = 560;

    readonly GameStage game;
    readonly int rate;
    readonly bool[] winning;
    readonly Wheel circle;
    readonly Button button;

    /// <summary>1 for a success, 0 for a failure; known as soon as the turntable turns.</summary>
    public int gamerResult { get; private set; }

    /// <summary>Told the result once the turntable has gone.</summary>
    public Action<int>? endAction { get; set; }

    /// <param name="game">Where it is played.</param>
    /// <param name="rate">The chance of success in percent.</param>
    public TurntableGame(GameStage game, int rate)
    {
        this.game = game;
        this.rate = rate;
        Closable = false;
        var good = Math.Clamp((int)Math.Round(rate / 100f * Slices), rate > 0 ? 1 : 0, rate < 100 ? Slices - 1 : Slices);
        // Good and bad slices lie mixed as evenly as they can.
        winning = [.. Enumerable.Range(0, Slices).Select(slice => (slice + 1) * good / Slices > slice * good / Slices)];
        circle = new Wheel(WheelSize, [.. winning.Select(wins => wins
            ? new WheelSector("check", "", Theme.Good)
            : new WheelSector("cross", "", Theme.Bad))]);
        button = new Button(game.Text(SpinIt)) { Pressed = Spin };

        AddSection(Body);
        Body.Padding = Gap.Wide;
        Add(new Label(game.Text(Title), TextStyle.Title).Centered());
        Add(circle.AlignSelf(Alignment.Center));
        Add(button.AlignSelf(Alignment.Center));
    }

    public void Spin()
    {
        button.Kind = ButtonKind.Locked;
        gamerResult = game.DataManager.Turntable.Spin(rate) ? 1 : 0;
        var fitting = Enumerable.Range(0, Slices).Where(slice => winning[slice] == (gamerResult == 1)).ToArray();
        circle.Spin(fitting[game.Random.Next(fitting.Length)], SpinSeconds).Then(() => After(BeforeEnd, () =>
        {
            Close();
            endAction?.Invoke(gamerResult);
        }));
    }
}
