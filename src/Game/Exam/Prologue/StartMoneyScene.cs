using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>
/// The scene in which the player counts the start money beside the waiting bus: it flies into the purse from what the family gave it
/// in. It was paid before this scene.
/// </summary>
public sealed class StartMoneyScene : Scene
{
    const int CoinCount = 10;
    const float GroundY = 786;
    const float PersonScale = .62f;
    const float MoneyScale = .36f;
    const float BusScale = .95f;
    const float BusX = 1480;
    const float BusY = 516;

    /// <summary>On the ground beside the player, clear of the house's door.</summary>
    static readonly SKPoint MoneyCenter = new(1230, 728);

    readonly SceneryPicture money;
    readonly Purse purse;
    int coinsLanded;

    public StartMoneyScene(GameStage game) : base(game, PlaceId.ExamHall)
    {
        var family = FamilyLook.Of(game.PlayerData.mode);
        Add(new SceneryPicture(family.HousePicture, Light.Noon, Season.Summer));
        Add(new BusView(game, Light.Noon) { Scale = BusScale, Pivot = default, X = BusX, Y = BusY });
        AddPerson(family.GetFather(), x: 430, turn: .4f, "wave");
        AddPerson(family.GetMother(), x: 600, turn: .4f, "wave");
        AddPerson(PlayerAppearance.Of(game.PlayerData), x: 1380, turn: -.4f, "happy");
        money = new SceneryPicture(family.MoneyPicture, Light.Noon, Season.Summer);
        money.X = MoneyCenter.X - money.Width / 2;
        money.Y = MoneyCenter.Y - money.Height / 2;
        Add(money);
        purse = new Purse("0");
        Add(new Row { purse }.WithSurface(Surfaces.Dark, Gap.Tight).Dock(Alignment.Center, Alignment.Start).Margin(Gap.Huge));
        var narration = AddChild(new SceneTalk());
        narration.NextRequested = () => game.GoToStation(BirthStation.Seasons);
        Add(new StationToolbar(game));
        var text = string.Format(game.Text(Txt.Narration), $"{game.PlayerData.startMoney:#,0}");
        narration.After(0, () => narration.ShowNarration(text));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.PlayStreetMusic();
        money.Scale = 0;
        money.ScaleTo(MoneyScale, .5f, Ease.OutBack).Delay(.4f).Then(() =>
        {
            Game.Sound.Play(Sfx.Cash);
            money.Burst(ParticleStyle.Coins, 24);
            money.SendSprites(purse, ParticleShapes.Coin, Colors.Rgb(0xf5b02e), CoinCount, landed: OnCoinLanded);
        });
    }

    void AddPerson(Person person, float x, float turn, string animation)
    {
        var view = AddChild(new PersonView(person, PersonScale).StandAt(x, GroundY));
        view.Figure.Turn = turn;
        view.Play(animation);
    }

    void OnCoinLanded()
    {
        coinsLanded++;
        purse.Amount = (Game.PlayerData.startMoney * coinsLanded / CoinCount).ToString("#,0");
        purse.Pop(.12f);
    }

    static class Txt
    {
        public const int Narration = 11070;
    }
}
