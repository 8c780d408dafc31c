using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.MiniGames.Arcade.Fizz;

/// <summary>Draws a <see cref="FizzRound"/>: the player on the stool, the lean gauge, the barkeeper and the bottles.</summary>
sealed class FizzSceneView : Node
{
    const string RoomPath = "place/fizz";
    const float SeatHeight = 228;
    const float BottleSize = 170;
    const float BottleBaseY = 850;
    const float FallDegrees = 72;
    const float FallSeconds = .6f;

    static readonly ParticleStyle Bubbles = new(ParticleShapes.Dot, Colors.Rgb(0xffffff, .7f), Colors.Rgb(0xbfeaff, .7f))
    {
        Size = (10, 28),
        Speed = (80, 320),
        Direction = (-160, -20),
        Gravity = -260,
        Damping = 1.5f,
    };

    readonly string hiccupText;
    readonly PersonView playerView;
    readonly PersonView barkeeper;
    readonly Node stool;
    readonly Node bottle;
    readonly FizzLeanGauge gauge;
    readonly FizzCatchFrame catchFrame;
    readonly float centerX;

    /// <param name="bottlePath">The art path of the drink.</param>
    public FizzSceneView(GameStage game, string bottlePath)
    {
        hiccupText = game.Text(Txt.Hiccup);
        Width = Stage.Width;
        Height = Stage.Height;
        var room = Art.Get(RoomPath);
        var foot = new SKPoint(room.Slot("stool").MidX, room.Slot("stool").Bottom);
        centerX = foot.X;

        Add(new SceneryPicture(RoomPath, Light.Dusk, Season.Summer));
        gauge = AddChild(new FizzLeanGauge(foot));
        barkeeper = AddChild(new PersonView(ContactAppearance.Of(ContactId.Barkeeper)).StandBehind(room.Slot("host")));
        barkeeper.Figure.Turn = .6f;

        // A node without a size rotates around its origin, which is the foot of the stool.
        stool = AddChild(new Node { X = foot.X, Y = foot.Y });
        stool.Add(new SceneryPicture("prop/stool", Light.Noon, Season.Summer).StandAtOrigin());
        playerView = stool.AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData)).SitOn(0, -SeatHeight));
        playerView.Figure.IdleAnimation = "balance";
        playerView.Figure.Freeze("balance");

        var reach = new SKRect(FizzRound.CatchStart, -BottleSize, FizzRound.CatchEnd, 0);
        reach.Offset(centerX, BottleBaseY);
        catchFrame = AddChild(new FizzCatchFrame(reach));
        var picture = new SceneryPicture(bottlePath, Light.Noon, Season.Summer);
        bottle = AddChild(picture.StandAt(centerX + FizzRound.TrackStart, BottleBaseY, BottleSize / picture.Width));
    }

    /// <summary>Whether it plays no sounds and throws no particles, as on the rules card.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>Shows the state of the round, and what has happened in its last step.</summary>
    public void Show(FizzRound round, FizzEvents events = FizzEvents.None)
    {
        stool.Rotation = round.Lean;
        gauge.Lean = round.Lean;
        catchFrame.IsLit = round.IsBottleInReach;
        bottle.X = centerX + round.BottleX - BottleSize / 2;
        bottle.Visible = round.Phase is not (FizzPhase.Drinking or FizzPhase.Fallen);

        if (events.HasFlag(FizzEvents.BottlePassed) || events.HasFlag(FizzEvents.DrinkFinished)) bottle.Pop();
        if (events.HasFlag(FizzEvents.BottleStarted))
        {
            barkeeper.Play("point", 1);
            PlaySound(Sfx.FizzSlide);
        }
        if (events.HasFlag(FizzEvents.DrinkFinished)) ShowHiccup();
    }

    public void ShowCatch()
    {
        playerView.Play("balance-drink", 1);
        PlaySound(Sfx.FizzGulp);
        if (!IsQuiet) bottle.Burst(Bubbles);
    }

    public void ShowMiss() => catchFrame.Shake();

    /// <summary>Tips the stool over, to the side to which it leans.</summary>
    public Motion ShowFall()
    {
        playerView.Play("hiccup");
        barkeeper.Play("surprised");
        PlaySound(Sfx.Hiccup);
        return stool.RotateTo(float.CopySign(FallDegrees, stool.Rotation), FallSeconds, Ease.InQuad);
    }

    void ShowHiccup()
    {
        playerView.Play("hiccup", 1);
        if (IsQuiet) return;
        PlaySound(Sfx.Hiccup);
        playerView.Say(hiccupText, .6f);
        playerView.Burst(Bubbles, 12);
    }

    void PlaySound(string name)
    {
        if (!IsQuiet) Stage.Sound.Play(name);
    }

    static class Txt
    {
        public const int Hiccup = 735581;
    }
}
