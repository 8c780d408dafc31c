using LanternStreet.Game.Shell.Buildings;
using LanternStreet.Game.Shell.Looks;
using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Companies.Ceremonies;

/// <summary>
/// The base of the full-screen popups that stage a company's great days. The rules have run before, so the player may skip it at any time.
/// A subclass tells the story in <see cref="Play"/>, whose lines wait for a click.
/// </summary>
public abstract class CeremonyScreen : PlaceScreen
{
    const float RibbonSeconds = .8f;
    const int RibbonsPerBurst = 22;

    /// <summary>From where confetti bursts over the heads of the guests.</summary>
    static readonly SKPoint[] BurstPoints =
        [new(768, 344), new(256, 336), new(1575, 270), new(500, 280), new(1380, 365), new(1115, 300)];

    Motion? bursts;

    public sealed override SceneTalk Talk { get; }

    /// <inheritdoc cref="PlaceScreen(GameStage, string, Light, string, BuildingInfo?, SKRect?)"/>
    protected CeremonyScreen(GameStage game, string place, Light light, string colors = "", BuildingInfo? sign = null)
        : base(game, place, light, colors, sign) => Talk = AddChild(new SceneTalk { Visible = false });

    public override void Close()
    {
        bursts?.Stop();
        base.Close();
    }

    /// <summary>The course of the day. The screen closes at its end.</summary>
    protected abstract IEnumerable<Wait> Play();

    /// <summary>Adds the player to the place.</summary>
    protected PersonView AddPlayer(float x, float groundY, float scale) =>
        AddPerson(PlayerAppearance.Of(Game.PlayerData), x, groundY, scale);

    protected PersonView AddPerson(Person person, float x, float groundY, float scale)
    {
        var view = Room.AddChild(new PersonView(person, scale).StandAt(x, groundY));
        view.Figure.Light = color => Art.ApplyLight(color, Light, room: true);
        return view;
    }

    /// <summary>Shows narration, and waits until the player clicks on.</summary>
    protected Wait Tell(string text)
    {
        Talk.ShowNarration(text);
        return UntilNext();
    }

    /// <summary>Shows what somebody says, and waits until the player clicks on.</summary>
    protected Wait Say(PersonView speaker, string name, string text)
    {
        Talk.ShowOtherLine(speaker.Figure.Person, name, text);
        speaker.Play("speak", 2);
        return UntilNext();
    }

    /// <summary>Hides the dialogue box, and waits for the end of a motion. A click cuts it short.</summary>
    protected Wait Watch(Motion motion)
    {
        var isHurried = false;
        Talk.Visible = false;
        Talk.NextRequested = () => isHurried = true;
        return Wait.Until(() => motion.Ended || isHurried);
    }

    Wait UntilNext()
    {
        var isDone = false;
        Talk.Visible = true;
        Talk.NextRequested = () => isDone = true;
        return Wait.Until(() => isDone);
    }

    /// <summary>Lets confetti burst over the place until <see cref="StopBursts"/>.</summary>
    protected void StartBursts() => bursts ??= Run(Burst());

    protected void StopBursts()
    {
        bursts?.Stop();
        bursts = null;
    }

    IEnumerable<Wait> Burst()
    {
        var emitters = BurstPoints
            .Select(point => Room.AddChild(new ParticleEmitter(ParticleStyle.Confetti) { X = point.X, Y = point.Y })).ToArray();
        for (var i = 0; ; i++)
        {
            emitters[i % emitters.Length].Burst(RibbonsPerBurst);
            Game.Sound.Play(Sfx.RibbonBurst);
            yield return RibbonSeconds;
        }
    }

    IEnumerable<Wait> PlayAndClose()
    {
        foreach (var wait in Play()) yield return wait;
        Close();
    }

    // The dialogue box takes the clicks while it is shown.
    protected override void OnClick() => Talk.NextRequested?.Invoke();

    protected override bool OnKey(KeyPress key)
    {
        if (key.Key != Key.Escape) return false;
        Game.GlobalTip.ConfirmSkip(Close);
        return true;
    }

    protected override void OnAppear() => Run(PlayAndClose());
}
