using LanternStreet.Game.Shell.Wiring;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>
/// Everything goes dark, because the role can't go on. What happens to it happens in the dark, at once and completely; then it is
/// told, and the player looks around where the role wakes up. It is dark only once at a time.
/// </summary>
/// <param name="game">The stage.</param>
/// <param name="createHomeFloor">Creates the picture of the player asleep on the floor at home.</param>
public sealed class DarkPanel(GameStage game, Func<Node> createHomeFloor) : IDarkPanel
{
    // Where showDarkPanelNoTip leads.
    const int EndGame = 0;
    const int GoToHome = 1;

    const int OnTheFloor = 10004;
    const int Awake = 68252;
    const int GoOn = 68253;
    const int WatchClip = 14079;
    const int ToTitle = 11035;
    const int CantRevive = 68251;
    const int LastCompanyTip = 14013;
    const int Phone = 2;
    const int Relief = 300;
    const int AnyClip = 17;

    /// <summary>Who sees the role home after which text.</summary>
    static readonly Dictionary<int, int> Friends = new()
    {
        [10003] = 28,
        [10005] = 26,
        [10006] = 27,
        [25004] = 12,
        [25009] = 25,
        [25010] = 24,
        [25011] = 45,
    };

    BlackOutView page = new();

    public bool isShow { get; private set; }

    public void showDarkPanelNoTip(string text, int type) => Show(() =>
    {
        if (type == EndGame) return new(new CartRideAnimation(game, 0), text, Answer(ToTitle, EndLife));
        // Without a home the street would make the role fall over again within the hour: it is looked after until the morning.
        if (type == GoToHome && game.DataManager.Sleep.HasBed) game.DataManager.Breakdowns.RestoreEnergy();
        else game.DataManager.Sleep.SleepUntilMorning(_ => game.DataManager.Breakdowns.RestoreEnergy());
        return WakeAtHome(new WalkHomeAnimation(game), text);
    });

    public void ShowPressDarkPanel() => Show(() => Carried(game.DataManager.Breakdowns.BreakDown()));

    public void showEnergyOverPanel(int senceID) => Show(() => Carried(game.DataManager.Breakdowns.Collapse(senceID)));

    public void showDarkPanelWithVideo(string text) => Show(() => new(new CartRideAnimation(game, Friends[25004]), text,
        Answer(ToTitle, EndLife, ButtonKind.Secondary), Answer(WatchClip, RelivePhoneVideo)));

    public void showCompanyTip(int text) => Show(() => CompanyTip(text));

    BlackOutPage CompanyTip(int text) => new(null, game.Text(text),
        Answer(GoOn, text < LastCompanyTip ? () => page.Tell(CompanyTip(text + 1)) : WakeUp));

    BlackOutPage Carried(int text) =>
        WakeAtHome(text == OnTheFloor ? createHomeFloor() : new CartRideAnimation(game, Friends.GetValueOrDefault(text)), game.Text(text));

    /// <summary>The role is where it can sleep by the time that the player reads how it got there.</summary>
    BlackOutPage WakeAtHome(Node scene, string text)
    {
        game.LoadScene(game.DataManager.Sleep.HasBed ? SceneName.Home : SceneName.Map);
        return new(scene, text, Answer(Awake, WakeUp));
    }

    void Show(Func<BlackOutPage> happen)
    {
        if (isShow) return;
        isShow = true;
        game.Root.Run(GoDark());

        IEnumerable<Wait> GoDark()
        {
            // Whoever asks may still be in the middle of counting a day, and one curtain at a time is enough.
            yield return Wait.Frame;
            yield return Wait.Until(() => !game.Curtain.IsDown);
            page = new BlackOutView();
            game.Popups.Open(page);
            yield return page.Fall();
            var story = happen();
            // Another place closes all that lay above the one before.
            if (!page.OnStage) game.Popups.Open(page);
            page.Tell(story);
        }
    }

    void WakeUp() => page.Rise().Then(() =>
    {
        isShow = false;
        game.Popups.Close(page);
    });

    void EndLife()
    {
        isShow = false;
        game.LoadingPanel.readyLoading(SceneName.Title);
    }

    void RelivePhoneVideo() => game.ZumoVideo.LoadRewardAd("AD_Relive", 0, AnyClip, RelivePhonelLogic);

    void RelivePhonelLogic()
    {
        var life = game.DataManager;
        if (life.LoadByJson(life.saveNum) != 0)
        {
            game.GlobalTip.showTips(game.Text(CantRevive), 1.5);
            return;
        }
        life.ChangePlayerPro(0, 0, press: -Relief);
        life.Breakdowns.RestoreEnergy();
        life.AddProp2(Phone, 1);
        isShow = false;
        game.LoadingPanel.readyLoading(life.Sleep.HasBed ? SceneName.Home : SceneName.Map);
    }

    Button Answer(int text, Action answer, ButtonKind kind = ButtonKind.Main) =>
        new(game.Text(text)) { Kind = kind, Pressed = answer, MinWidth = 240 };
}
