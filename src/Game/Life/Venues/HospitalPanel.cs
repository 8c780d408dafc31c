using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Life.Venues;

/// <summary>
/// Lantern Hospital. Whoever is ill sees at once what they have and what helps: they register, and Dr Wells offers one cure or
/// two. Whoever is well is looked over all the same.
/// </summary>
public sealed partial class HospitalPanel : VenuePanel
{
    const int Building = 3;
    const int DrWells = 25;
    const int Greeting = 69300;
    const int Suspicious = 69301;
    const int RegisterFirst = 69307;
    const int TakeYourPick = 69308;
    const int RegisterIt = 69304;
    const int TreatIt = 69305;
    const int NotToday = 69306;
    const int Short = 68352;
    const int Leave = 69322;
    const int ShowDesk = 69323;
    const int ShowCure = 69324;
    const int NoMoney = 15025;
    const int YouHave = 11228;
    const int Cured = 11229;
    const int Reported = 69321;
    const float SecondsAnHour = 1.2f;
    const float ShortestCure = 2.4f;
    const float UntilShown = 1.6f;

    static readonly SKColor Calm = Colors.Rgb(0x5aa9e6);
    static readonly SKColor Quick = Colors.Rgb(0xf08a4b);
    static readonly SKColor Gentle = Colors.Rgb(0x43b89a);
    static readonly SKColor Strong = Colors.Rgb(0xa78bda);

    /// <summary>The role sits before the doctor, who offers the cures.</summary>
    bool isRegistered;

    Pointer? pointer;

    public HospitalPanel(GameStage game) : base(game, Building, DrWells) { }

    protected override string Welcome => Game.Text(Life.Hospital.Illness == null ? Suspicious : Greeting);

    protected override IEnumerable<Element?> Fill() => Life.Hospital.Illness switch
    {
        null => CheckUp(),
        var sick when isRegistered => Cures(sick),
        var sick => Reception(sick),
    };

    /// <summary>Registers: 1 past the queue, anything else in it.</summary>
    public void Register(int type)
    {
        if (!Life.Hospital.Register(type))
        {
            Game.GlobalTip.showTips(Game.Text(Life.Hospital.RefusalOfRegistration(type)), 1.2);
            return;
        }
        isRegistered = true;
        pointer?.Remove();
        var isQuick = type == HospitalRules.SkipQueue;
        Watch(new ActivityAnimation(Game.Text(NameOf(type)), isQuick ? "bolt" : "hourglass", isQuick ? Quick : Calm,
            HospitalRules.RegistrationOf(type).Hours * SecondsAnHour)
        {
            Movement = isQuick ? "shy" : "doze",
            Remark = Game.Text(isQuick ? 69312 : 69311),
            Air = isQuick ? null : ParticleStyle.Snores,
        }, ShowTreatPanel);
    }

    /// <summary>The doctor says what it is.</summary>
    public void ShowTreatPanel()
    {
        if (Life.Hospital.Illness is not { } sick) return;
        // Inside a sentence an illness is no title.
        Say($"{Game.Text(YouHave)}{Life.Hospital.GetSickName(sick).ToLowerInvariant()}{Game.GameData.Pick("！", "！", ".")}");
        CheckGuide();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(UntilShown, CheckGuide);
    }

    /// <summary>Whoever is ill for the first time is shown what to do: register, and choose a cure.</summary>
    void CheckGuide()
    {
        var (next, text) = Game.PlayerData.HospitalTip switch
        {
            _ when Life.Hospital.Illness == null => ("", 0),
            0 when !isRegistered => ("hospital.register.0", ShowDesk),
            1 when isRegistered => ("hospital.cure.0", ShowCure),
            _ => ("", 0),
        };
        if (next == "" || this.Find(next) is not { } button) return;
        pointer = new Pointer(button, Game.Text(text));
        pointer.Show(Game);
    }

    /// <summary>Has the role treated in one of the ways on offer.</summary>
    public void showTreatGame(int i)
    {
        if (Life.Hospital.Illness is not { } sick) return;
        var hours = Life.Hospital.HoursOfCure(sick, i);
        if (!Life.Hospital.Treat(i))
        {
            Game.GlobalTip.showTips(Game.Text(NoMoney), .8);
            return;
        }
        isRegistered = false;
        pointer?.Remove();
        Watch(new ActivityAnimation(Game.Text(sick.treatWays[i]).Trim(), "cross", i == 0 ? Gentle : Strong,
            Math.Clamp(hours * SecondsAnHour, ShortestCure, 2 * ShortestCure))
        {
            Movement = "sleep",
            Place = "patient",
            Cover = "prop/hospital-blanket",
            Remark = Game.Text(i == 0 ? 69313 : 69314),
            Air = ParticleStyle.Snores,
        }, Success);
    }

    /// <summary>Leaves the doctor without a cure.</summary>
    public void GiveUp()
    {
        isRegistered = false;
        Refresh();
    }

    /// <summary>Whoever has paid to see the doctor is reminded before they go.</summary>
    public override void Close()
    {
        if (isRegistered) Game.GlobalTip.ShowTipsAddEvent(Game.Text(Leave), Go);
        else base.Close();

        void Go()
        {
            Game.GlobalTip.hideTips();
            base.Close();
        }
    }

    void Success()
    {
        Host?.Play("happy", 1);
        Say(Game.Text(Cured));
        Game.Shower(ParticleStyle.Confetti, 1);
        if (Game.PlayerData.myInsurance is { triggerDialogue: true }) Game.GlobalTip.showTips(Game.Text(Reported), 2.4);
    }

    static int NameOf(int type) => type == HospitalRules.SkipQueue ? 69303 : 69302;
}
