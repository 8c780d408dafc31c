using LanternStreet.Game.Exam.Birth;
using LanternStreet.Game.Shell.Backdrops;
using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Exam.Prologue;

/// <summary>An envelope at the door. The money is the role's already; here it is only looked at.</summary>
public sealed class StartMoney : Scene
{
    const int Coins = 10;
    const float Ground = 786;
    const float Size = .62f;

    readonly Scenery envelope = new("birth/envelope", Light.Noon, Season.Summer);
    readonly Purse purse;
    int shown;

    public StartMoney(GameStage game) : base(game, senceID: 24)
    {
        var family = Family.Of(game.PlayerData.mode);
        Add(new Scenery(family.Home, Light.Morning, Season.Spring));
        foreach (var (who, x) in family.Both.Zip([430f, 600f]))
        {
            var parent = AddChild(new PersonView(who, Size).StandAt(x, Ground));
            parent.Figure.Turn = .4f;
            parent.Play("wave");
        }
        var me = AddChild(new PersonView(PlayerAppearance.Of(game.PlayerData), Size).StandAt(1380, Ground));
        me.Figure.Turn = -.4f;
        me.Play("happy");
        envelope.X = Width / 2 - envelope.Width / 2;
        envelope.Y = 372;
        Add(envelope);
        purse = new Purse("0");
        Add(new Row { purse }.WithSurface(Surfaces.Dark, Gap.Tight).Dock(Alignment.Center, Alignment.Start).Margin(Gap.Huge));
        var story = AddChild(new SceneTalk());
        story.NextRequested = () => game.Lead(BirthStation.Seasons);
        Add(new StationTools(game));
        story.After(0, () => story.ShowNarration($"{game.Text(11070)}{game.PlayerData.startMoney:#,0}{game.Text(11071)}"));
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(1, Game.PlayerData.hour);
        envelope.Scale = 0;
        envelope.ScaleTo(1, .5f, Ease.OutBack).Delay(.4f).Then(() =>
        {
            Game.Sound.Play(25);
            envelope.Burst(ParticleStyle.Coins, 24);
            envelope.SendSprites(purse, ParticleShapes.Coin, Colors.Rgb(0xf5b02e), Coins, landed: Count);
        });
    }

    void Count()
    {
        purse.Amount = (Game.PlayerData.startMoney * ++shown / Coins).ToString("#,0");
        purse.Pop(.12f);
    }
}
