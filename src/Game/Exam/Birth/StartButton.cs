using LanternStreet.Game.MiniGames.Arcade.Wheels;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>
/// A funfair between the village and the big house, where the fate wheel decides who is born where. The birth is
/// decided and saved before the wheel turns; only a rich card turns it again.
/// </summary>
public sealed class StartButton : Scene
{
    const string RichCards = "RichCards";
    const int OrdinaryOdds = 95;
    const int Certain = 0;
    const float Ground = 912;
    const float KidSize = .8f;
    const float Left = 520;
    const float Right = 1400;
    const float VillageX = 40;
    const float HillX = 1880;
    const float StepsASecond = 190;

    const float MainWidth = 300;
    const float MainHeight = 68;

    readonly FateLottery fateLottery;
    readonly PersonView kid;
    readonly Row buttons = new(Gap.Block) { Dock = (Alignment.Center, Alignment.End), Margin = new Padding(0, 0, 0, 44) };

    public StartButton(GameStage game) : base(game, senceID: 23)
    {
        var fair = Art.Get("birth/fair", Light.Dusk);
        var place = fair.Slot("wheel");
        fateLottery = new FateLottery(place.Width) { Action = ShowResult };
        Add(new Scenery("birth/fair", Light.Dusk, Season.Summer));
        Add(new Nook(place) { fateLottery });
        Add(new Nook(fair.Slot("sign")) { new Label(game.Text(67500), TextStyle.Title, Colors.Rgb(0xfff3d0)).ShrinkToFit() });
        kid = AddChild(new PersonView(Youth.Of(game.PlayerData), KidSize).StandAt(Left, Ground));
        Add(buttons);
        Add(new StationTools(game,
            new RoundButton("help", () => game.GlobalTip.showTips(game.Text(14191), 4), StationTools.Size) { TooltipText = game.Text(14190) }));
        if (game.PlayerData.fateTurned) fateLottery.Rest(game.PlayerData.mode);
        ShowButtons();
    }

    int Cards => Math.Max(0, Game.Settings.GetInt(RichCards));

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        kid.Run(Pace()).Named(nameof(Pace));
    }

    /// <summary>To and fro, as one does before something important.</summary>
    IEnumerable<Wait> Pace()
    {
        while (true)
        {
            yield return Walk(Right);
            yield return Walk(Left);
        }
    }

    /// <summary>Nobody stands before the wheel while it turns.</summary>
    void StepAside() => Walk(KidAt < Width / 2 ? Left : Right).Then(() =>
    {
        kid.Figure.Turn = KidAt < Width / 2 ? .4f : -.4f;
        kid.Play("surprised");
    });

    float KidAt => kid.X + kid.Pivot.X * kid.Width;

    Tween Walk(float to)
    {
        var from = KidAt;
        kid.StopMotions(nameof(Walk));
        kid.Play("walk");
        kid.Figure.Turn = to > from ? .8f : -.8f;
        return kid.MoveTo(to - kid.Pivot.X * kid.Width, kid.Y, MathF.Abs(to - from) / StepsASecond, Ease.Linear)
            .Named(nameof(Walk));
    }

    void ShowButtons()
    {
        buttons.Clear();
        var turned = Game.PlayerData.fateTurned;
        // Nobody spends a card on what they have already.
        if (!turned || Game.PlayerData.mode != Mode.富人) buttons.Add(RichBornBtn());
        buttons.Add(turned
            ? new Button(Game.Text(14040)) { Icon = "next", Pressed = ToChangeLife }.FixedWidth(MainWidth).FixedHeight(MainHeight)
            : new Button(Game.Text(67501)) { Icon = "wheel", Pressed = () => ChooseLife(OrdinaryOdds) }
                .FixedWidth(MainWidth).FixedHeight(MainHeight));
    }

    Button RichBornBtn() => Cards > 0
        ? new Button($"{Game.Text(67502)} × {Cards}") { Kind = ButtonKind.Gem, Icon = "crown", Pressed = RichBornLogic }.FixedHeight(MainHeight)
        : new Button(Game.Text(67502))
        {
            Kind = ButtonKind.Secondary,
            Icon = "lock",
            Pressed = () => Game.GlobalTip.showTips(Game.Text(15294), 2.5),
        }.FixedHeight(MainHeight);

    void RichBornLogic()
    {
        if (Cards == 0) return;
        Game.Settings.Set(RichCards, Cards - 1);
        ChooseLife(Certain);
    }

    /// <summary>Turns the wheel. A number from 1 to 100 is drawn, and whoever draws more than the odds is born rich.</summary>
    void ChooseLife(int rn)
    {
        Game.DataManager.Birth.DrawFamily(rn);

        buttons.Clear();
        kid.StopMotions(nameof(Pace));
        StepAside();
        fateLottery.Spin(Game.PlayerData.mode);
    }

    void ShowResult()
    {
        var rich = Game.PlayerData.mode == Mode.富人;
        fateLottery.Burst(rich ? ParticleStyle.Coins : ParticleStyle.Confetti, rich ? 60 : 90);
        Game.Sound.Play(45);
        kid.Play("cheer");
        kid.Say(Game.Text(rich ? 67505 : 67506), float.PositiveInfinity);
        ShowButtons();
    }

    /// <summary>Off they go, towards the house where they will be born.</summary>
    void ToChangeLife()
    {
        buttons.Clear();
        Walk(Game.PlayerData.mode == Mode.富人 ? HillX : VillageX);
        After(.7f, () => Game.Lead(BirthStation.Fate));
    }
}
