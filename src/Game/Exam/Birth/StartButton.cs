using LanternStreet.Game.MiniGames.Arcade.Wheels;
using LanternStreet.Game.Shell.Backdrops;

namespace LanternStreet.Game.Exam.Birth;

/// <summary>
/// The scene of the fate wheel, the first birth station. The wheel shows whether the player is born poor or rich. The result is
/// drawn and saved before the wheel turns; only a rich card turns it again.
/// </summary>
public sealed class StartButton : Scene
{
    const string Picture = "birth/fair";
    const float GroundY = 912;
    const float ChildScale = .8f;
    const float PixelsPerSecond = 190;
    const float MainButtonWidth = 300;
    const float ButtonHeight = 68;
    const float FamilyInfoWidth = 440;
    const float HurriedTimeScale = 5;

    // Where the child walks: beside the wheel and its name, and then towards its family's house.
    const float LeftX = 180;
    const float RightX = 430;
    const float VillageX = 40;
    const float HillX = 1880;

    readonly FateLottery fateLottery;
    readonly PersonView kid;
    readonly Column poorFamilyInfo;
    readonly Column richFamilyInfo;
    readonly Row buttons = new(Gap.Block) { Dock = (Alignment.Center, Alignment.End), Margin = new Padding(0, 0, 0, 44) };

    public StartButton(GameStage game) : base(game, PlaceId.FateWheel)
    {
        var art = Art.Get(Picture, Light.Dusk);
        var wheelBounds = art.Slot("wheel");
        fateLottery = new FateLottery(wheelBounds.Width) { Action = OnWheelStopped };
        Add(new SceneryPicture(Picture, Light.Dusk, Season.Summer));
        Add(new Node(wheelBounds) { fateLottery });
        var title = new Label(game.Text(Txt.Title), TextStyle.Title, Colors.Rgb(0xfff3d0)).ShrinkToFit();
        title.IsScenery = true;
        Add(new Node(art.Slot("sign")) { title });
        kid = AddChild(new PersonView(ChildAppearance.Of(game.PlayerData), ChildScale).StandAt(RightX, GroundY));
        poorFamilyInfo = FamilyInfo(Mode.平民, Txt.PoorFamily, BirthRules.DefaultPoorPercent);
        richFamilyInfo = FamilyInfo(Mode.富人, Txt.RichFamily, BirthRules.DefaultRichPercent);
        Add(poorFamilyInfo.Dock(Alignment.Start, Alignment.End));
        Add(richFamilyInfo.Dock(Alignment.End, Alignment.End));
        Add(buttons);
        Add(new StationToolbar(game, StationToolbar.CreateButton("help", game.Text(Txt.HelpButton), ShowHelp)));
        if (game.PlayerData.fateTurned)
        {
            fateLottery.ShowWithoutSpin(game.PlayerData.mode);
            HideChances();
        }
        ShowButtons();
        Touchable = true;
    }

    int RichCardCount => Math.Max(0, Game.Settings.GetInt(RichCardWheel.RichCardsKey));

    bool IsRich => Game.PlayerData.mode == Mode.富人;

    float ChildX => kid.X + kid.Pivot.X * kid.Width;

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        if (Game.PlayerData.fateTurned) SayFamily();
        else kid.Run(WalkBackAndForth()).Named(nameof(WalkBackAndForth));
    }

    /// <summary>A click anywhere hurries the turning wheel.</summary>
    protected override void OnClick()
    {
        if (fateLottery.turning) fateLottery.TimeScale = HurriedTimeScale;
    }

    IEnumerable<Wait> WalkBackAndForth()
    {
        while (true)
        {
            yield return WalkTo(LeftX);
            yield return WalkTo(RightX);
        }
    }

    /// <summary>Walks the child to the wheel, to watch it.</summary>
    void StepCloser() => WalkTo(RightX).Then(() =>
    {
        kid.Figure.Turn = .4f;
        kid.Play("surprised");
    });

    void SayFamily() => kid.Say(Game.Text(IsRich ? Txt.CheerRich : Txt.CheerPoor), float.PositiveInfinity);

    Tween WalkTo(float x)
    {
        var distance = x - ChildX;
        kid.StopMotions(nameof(WalkTo));
        kid.Play("walk");
        kid.Figure.Turn = distance > 0 ? .8f : -.8f;
        var seconds = MathF.Abs(distance) / PixelsPerSecond;
        return kid.MoveTo(x - kid.Pivot.X * kid.Width, kid.Y, seconds, Ease.Linear).Named(nameof(WalkTo));
    }

    /// <summary>Creates the box below a family's house, with its chance and its start money.</summary>
    Column FamilyInfo(Mode family, int titleId, int percent) => new Column(Gap.Tight)
    {
        new Label(string.Format(Game.Text(titleId), percent), TextStyle.Head),
        ExamRewardChips.MoneyRange(Game, family),
    }.AlignChildren(Alignment.Center).WithSurface(Surfaces.Sheet, Gap.Block).FixedWidth(FamilyInfoWidth).Margin(Gap.Edge);

    /// <summary>Once the wheel has decided, only the child's words tell of the family.</summary>
    void HideChances() => poorFamilyInfo.Visible = richFamilyInfo.Visible = false;

    void ShowHelp()
    {
        var chances = string.Format(Game.Text(Txt.Help), BirthRules.DefaultRichPercent, BirthRules.DefaultPoorPercent);
        Game.GlobalTip.ShowTipsNoClose($"{chances}\n{Game.Text(Txt.RichCardSource)}");
    }

    void ShowButtons()
    {
        buttons.Clear();
        if (Life.Birth.CanUseRichCard && RichCardCount > 0) buttons.Add(RichBornBtn().FixedHeight(ButtonHeight));
        buttons.Add(MainButton().FixedWidth(MainButtonWidth).FixedHeight(ButtonHeight));
    }

    Button MainButton() => Game.PlayerData.fateTurned
        ? new Button(Game.Text(SharedTxt.Continue)) { Icon = "next", Pressed = ToChangeLife }
        : new Button(Game.Text(SharedTxt.Spin)) { Icon = "wheel", Pressed = () => ChooseLife(BirthRules.DefaultPoorPercent) };

    Button RichBornBtn() => new(string.Format(Game.Text(Txt.RichCard), RichCardCount))
    {
        Kind = ButtonKind.Good,
        Icon = "crown",
        Pressed = RichBornLogic,
    };

    /// <summary>Spends a rich card on a spin that always gives the rich family.</summary>
    void RichBornLogic()
    {
        if (RichCardCount == 0) return;
        Game.Settings.Set(RichCardWheel.RichCardsKey, RichCardCount - 1);
        ChooseLife(BirthRules.RichCardPoorPercent);
    }

    /// <summary>Draws the family and spins the wheel to it.</summary>
    void ChooseLife(int poorPercent)
    {
        Life.Birth.DrawFamily(poorPercent);

        buttons.Clear();
        kid.StopMotions(nameof(WalkBackAndForth));
        StepCloser();
        fateLottery.Spin(Game.PlayerData.mode);
    }

    void OnWheelStopped()
    {
        fateLottery.TimeScale = 1;
        fateLottery.Burst(IsRich ? ParticleStyle.Coins : ParticleStyle.Confetti, IsRich ? 60 : 90);
        Game.Sound.Play(Sfx.WorkDone);
        kid.Play("cheer");
        SayFamily();
        HideChances();
        ShowButtons();
    }

    /// <summary>Walks the child towards its family's house and goes on to the next station.</summary>
    void ToChangeLife()
    {
        buttons.Clear();
        WalkTo(IsRich ? HillX : VillageX);
        After(.7f, () => Game.GoToStation(BirthStation.Fate));
    }

    public static class Txt
    {
        public const int HelpButton = 14190;
        public const int Help = 14191;
        public const int RichCardSource = 15294;
        public const int Title = 67500;
        public const int RichCard = 67502;
        public const int CheerRich = 67505;
        public const int CheerPoor = 67506;
        public const int PoorFamily = 720002;
        public const int RichFamily = 720003;
    }
}
