using LanternStreet.Game.Shell.Venues;

namespace LanternStreet.Game.Life.Venues;

/// <summary>
/// The hospital's sheet. An ill player registers and then chooses one of up to two cures. A healthy player gets a free
/// health check.
/// </summary>
public sealed partial class HospitalPanel(GameStage game) : VenuePanel(game, PlaceId.Hospital, ContactId.Doctor)
{
    /// <summary>The index of an illness's first cure. The second one, if any, is the strong cure.</summary>
    const int GentleCure = 0;

    const double ClaimTipSeconds = 4;
    const float SecondsPerHour = 1.2f;
    const float MinCureSeconds = 2.4f;
    const float MaxCureSeconds = 2 * MinCureSeconds;
    const float GuideDelay = 1.6f;

    static readonly SKColor QueueColor = Colors.Rgb(0x5aa9e6);
    static readonly SKColor SkipQueueColor = Colors.Rgb(0xf08a4b);
    static readonly SKColor GentleCureColor = Colors.Rgb(0x43b89a);
    static readonly SKColor StrongCureColor = Colors.Rgb(0xa78bda);

    Pointer? pointer;

    protected override string WelcomeLine() =>
        Life.Hospital.Illness == null ? Greet(Txt.GreetingsIfWell) : Game.TextInTurn(Txt.GreetingsIfIll);

    protected override IEnumerable<Element?> Fill() => Life.Hospital.Illness switch
    {
        null => HealthCheckPage(),
        var sick when Life.Hospital.IsRegistered => CuresPage(sick),
        var sick => ReceptionPage(sick),
    };

    /// <summary>Registers with <see cref="HospitalRules.Queue"/> or <see cref="HospitalRules.SkipQueue"/>.</summary>
    public void Register(int type)
    {
        if (Game.GlobalTip.ShowIfRefused(Life.Hospital.RefusalOfRegistration(type))) return;
        Life.Hospital.Register(type);
        Game.Sound.Play(Sfx.Buy);
        pointer?.Remove();
        PlayActivity(WaitingAnimation(type), ShowTreatPanel);
    }

    /// <summary>Lets the doctor name the illness.</summary>
    public void ShowTreatPanel()
    {
        if (Life.Hospital.Illness is not { } sick) return;
        ShowHostLine(string.Format(Game.Text(Txt.Diagnosis), Life.Hospital.GetSickName(sick)));
        CheckGuide();
    }

    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        After(GuideDelay, CheckGuide);
    }

    /// <summary>During the first illness, points at the button to press next.</summary>
    void CheckGuide()
    {
        if (Life.Hospital.Illness is not { } sick) return;
        if (Life.Hospital.NeedsGuideToRegister)
        {
            // With the cure, because the registration is lost without the money for one.
            int[] types = [HospitalRules.Queue, HospitalRules.SkipQueue];
            var offers = types.Select(HospitalRules.RegistrationOf).Select(offer => (offer.Fee + sick.costMoney[GentleCure], offer.Hours));
            PointAtCheapest("hospital.register", offers, Txt.GuideToRegister);
        }
        else if (Life.Hospital.NeedsGuideToCure)
        {
            var cures = CuresOf(sick).Select(cure => (sick.costMoney[cure], Life.Hospital.HoursOfCure(sick, cure)));
            PointAtCheapest("hospital.cure", cures, Txt.GuideToCure);
        }
    }

    /// <summary>
    /// Points at the button of the offer that costs least, together with the pay that is lost meanwhile. If the cash is too little for all
    /// of them, only the prices count.
    /// </summary>
    void PointAtCheapest(string buttonNames, IEnumerable<(int Price, int Hours)> offers, int textId)
    {
        var cheapest = offers.Index().MinBy(offer => offer.Item.Price > Game.PlayerData.money
            ? (1, offer.Item.Price)
            : (0, offer.Item.Price + Life.Work.PayLostIn(offer.Item.Hours).Quiet));
        if (this.Find($"{buttonNames}.{cheapest.Index}") is not { } button) return;
        pointer = new Pointer(button, Game.Text(textId));
        pointer.Show(Game);
    }

    /// <summary>Treats the player with a cure, counted from 0, and plays its animation.</summary>
    public void showTreatGame(int cure)
    {
        if (Life.Hospital.Illness is not { } sick) return;
        var hours = Life.Hospital.HoursOfCure(sick, cure);
        if (!Life.Hospital.Treat(cure))
        {
            Game.GlobalTip.showTips(Game.Text(SharedTxt.NoMoney), .8);
            return;
        }
        Game.Sound.Play(Sfx.Buy);
        pointer?.Remove();
        var seconds = Math.Clamp(hours * SecondsPerHour, MinCureSeconds, MaxCureSeconds);
        PlayActivity(new ActivityAnimation(NameOfCure(sick, cure), "cross", ColorOfCure(cure), seconds)
        {
            AnimationName = "sleep",
            Slot = "patient",
            CoverArt = "prop/hospital-blanket",
            HostLine = Game.Text(cure == GentleCure ? Txt.DuringGentleCure : Txt.DuringStrongCure),
            Particles = ParticleStyle.Snores,
        }, Success);
    }

    void ConfirmGivingUp() => Game.GlobalTip.ShowTipsAddEvent(Game.Text(Txt.ConfirmLeaving), GiveUp);

    /// <summary>Leaves the doctor without a cure.</summary>
    public void GiveUp()
    {
        Life.Hospital.GiveUp();
        Refresh();
    }

    /// <summary>Asks for confirmation if the player has registered, because leaving loses the registration.</summary>
    public override void Close()
    {
        if (Life.Hospital.IsRegistered) Game.GlobalTip.ShowTipsAddEvent(Game.Text(Txt.ConfirmLeaving), Leave);
        else base.Close();

        void Leave()
        {
            Game.GlobalTip.hideTips();
            Life.Hospital.GiveUp();
            base.Close();
        }
    }

    void Success()
    {
        Host?.Play("happy", 1);
        ShowHostLine(Game.Text(Txt.Cured));
        Game.Sound.Play(Sfx.Success);
        Game.Shower(ParticleStyle.Confetti, 1);
        if (Game.PlayerData.myInsurance is not { triggerDialogue: true } insurance) return;
        Game.GlobalTip.showTips(string.Format(Game.Text(Txt.InsurerComes), insurance.pay), ClaimTipSeconds);
    }

    ActivityAnimation WaitingAnimation(int type)
    {
        var title = NameOfRegistration(type);
        var seconds = HospitalRules.RegistrationOf(type).Hours * SecondsPerHour;
        if (type == HospitalRules.SkipQueue)
        {
            return new ActivityAnimation(title, "bolt", SkipQueueColor, seconds)
            {
                AnimationName = "shy",
                HostLine = Game.Text(Txt.WhileSkippingQueue),
            };
        }
        return new ActivityAnimation(title, "hourglass", QueueColor, seconds)
        {
            AnimationName = "doze",
            HostLine = Game.Text(Txt.WhileQueueing),
            Particles = ParticleStyle.Snores,
        };
    }

    static class Txt
    {
        public const int Diagnosis = 11228;
        public const int Cured = 11229;
        public const int Queue = 69302;
        public const int SkipQueue = 69303;
        public const int Register = 69304;
        public const int TreatMe = 69305;
        public const int NotToday = 69306;
        public const int RegisterFirst = 69307;
        public const int WhileQueueing = 69311;
        public const int WhileSkippingQueue = 69312;
        public const int DuringGentleCure = 69313;
        public const int DuringStrongCure = 69314;
        public const int InsurerComes = 757000;
        public const int ConfirmLeaving = 69322;
        public const int GuideToRegister = 69323;
        public const int GuideToCure = 69324;
        public const int EndsIllness = 735014;
        public const int WaysToMoney = 735040;
        public static readonly int[] GreetingsIfIll = [69300, 737416, 737417, 737418];
        public static readonly int[] GreetingsIfWell = [69301, 737419, 737420, 737421, .. new TextRange(737540, 8).Ids];
    }
}
