using LanternStreet.Game.Shell.Clips;
using LanternStreet.Game.Shell.Menus;
using LanternStreet.Game.Shell.Wiring;

namespace LanternStreet.Game.Street.BlackOut;

/// <summary>
/// Runs a black-out: pauses the open popups, fades the screen to dark, and shows a page that describes what happened. A request
/// during another black-out is ignored.
/// </summary>
/// <param name="game">The stage.</param>
/// <param name="createHomeFloor">Creates the picture of the player asleep on the floor at home.</param>
public sealed class DarkPanel(GameStage game, Func<Node> createHomeFloor) : IDarkPanel
{
    BlackOutView view = new();
    Node[] pausedPopups = [];

    public bool isShow => game.Interruptions.Contains(this);

    DataManager Life => game.DataManager;

    string WakeUpScene => Life.Sleep.HasBed ? SceneName.Home : SceneName.Map;

    public void showDarkPanelNoTip(string text, int type) => Show(() =>
    {
        if (type == BlackOutKind.EndGame)
            return new BlackOutPage(new CartRideAnimation(game, null), text, CreateButton(MenuTxt.BackToTitle, ReturnToTitle));
        Life.Breakdowns.RecoverFromBlackOut();
        return PrepareWakeUp(new WalkHomeAnimation(game), text);
    }, endsLife: type == BlackOutKind.EndGame);

    public void ShowPressDarkPanel() => Show(() => BreakdownPage(Life.Breakdowns.BreakDown()));

    public void showEnergyOverPanel(int senceID) => Show(() => Life.Breakdowns.IsTakenHome
        ? PrepareWakeUpAfterCollapse(senceID)
        : BreakdownPage(BreakdownRules.CollapseWithoutHome));

    public void showDarkPanelWithVideo(string text) => Show(() =>
    {
        var backToTitle = CreateButton(MenuTxt.BackToTitle, ReturnToTitle, ButtonKind.Secondary);
        backToTitle.IsCostly = true;
        var watchClip = ClipButton.Create(game, game.Text(Txt.BackToLastSave), RelivePhoneVideo, ClipReward.Revival);
        return new BlackOutPage(new CartRideAnimation(game, ContactId.Courier), text, backToTitle, watchClip);
    }, endsLife: true);

    public void showCompanyTip(int text) => Show(() =>
    {
        game.LoadScene(SceneName.Map);
        return CompanyTip(text);
    });

    public void ShowCompanyClosed() => Show(() =>
    {
        game.LoadScene(SceneName.Map);
        var closed = string.Format(game.Text(Txt.CompanyClosed), Life.PlayerData.createCompanys);
        var office = new OfficeFrontView(game, pose: "sad", isClosed: true);
        return new BlackOutPage(office, $"{closed}\n\n{game.Text(Txt.CanFoundAgain)}", CreateButton(Txt.Continue, WakeUp));
    });

    /// <summary>Creates a page of the story of a company's opening. Its button leads to the next page, if there is one.</summary>
    BlackOutPage CompanyTip(int textId)
    {
        var hasNextPage = textId < Txt.CompanyOpening.Ids.Last();
        Action proceed = hasNextPage ? () => view.ShowPage(CompanyTip(textId + 1)) : WakeUp;
        var office = textId < Txt.GuestsHaveGone
            ? new OfficeFrontView(game, pose: "cheer", guestId: ContactId.AuntieHua)
            : new OfficeFrontView(game, pose: "hips");
        return new BlackOutPage(office, game.Text(textId), CreateButton(Txt.Continue, proceed));
    }

    /// <summary>Creates the page of a black-out after which play goes on in the same place.</summary>
    BlackOutPage BreakdownPage(BreakdownStory story)
    {
        var getUp = CreateButton(Txt.GetUp, BackToGame);
        getUp.Text = string.Format(getUp.Text, BreakdownRules.HealthLoss);
        getUp.IsCostly = true;
        var watchClip = ClipButton.Create(game, game.Text(Txt.KeepHealth), PressReliveVideo, ClipReward.Revival);
        return new BlackOutPage(new BreakdownView(game, story.HelperId), game.Text(story.TextId), watchClip, getUp);
    }

    void BackToGame()
    {
        Life.Breakdowns.Recover(sparesHealth: false);
        WakeUp();
    }

    void PressReliveVideo() => game.ZumoVideo.LoadRewardAd(ClipReward.Revival, PressRelive);

    void PressRelive()
    {
        Life.Breakdowns.Recover(sparesHealth: true);
        WakeUp();
    }

    BlackOutPage PrepareWakeUpAfterCollapse(int placeId)
    {
        var story = Life.Breakdowns.Collapse(placeId);
        var picture = placeId == PlaceId.Home ? createHomeFloor() : new CartRideAnimation(game, story.HelperId);
        return PrepareWakeUp(picture, game.Text(story.TextId));
    }

    /// <summary>Loads the scene in which the player wakes up, and returns the page that covers it until then.</summary>
    BlackOutPage PrepareWakeUp(Node picture, string text)
    {
        game.LoadScene(WakeUpScene);
        return new BlackOutPage(picture, text, CreateButton(Txt.WakeUp, WakeUp));
    }

    /// <summary>Darkens the screen, then calls <paramref name="apply"/> and shows the page that it returns.</summary>
    void Show(Func<BlackOutPage> apply, bool endsLife = false)
    {
        if (isShow) return;
        if (endsLife) Life.Progress.EndLife();
        game.Interruptions.EnqueueUrgent(this, () =>
        {
            // A popup that closed itself in the meantime would close the black-out above it too.
            pausedPopups = [.. game.Popups.Children];
            foreach (var popup in pausedPopups) popup.TimeScale = 0;
            view = game.Popups.Open(new BlackOutView());
            game.Root.Run(ShowPageInTheDark());
            return view;
        });

        IEnumerable<Wait> ShowPageInTheDark()
        {
            yield return view.FadeToDark();
            var page = apply();
            // Loading a scene closes all popups, including this one.
            if (!view.OnStage) game.Popups.Open(view);
            view.ShowPage(page);
        }
    }

    void WakeUp() => view.FadeFromDark().Then(() =>
    {
        game.Popups.Close(view);
        foreach (var popup in pausedPopups) popup.TimeScale = 1;
    });

    void ReturnToTitle() => game.LoadingPanel.readyLoading(SceneName.Title);

    /// <summary>Plays the clip whose reward is a return to the last save.</summary>
    void RelivePhoneVideo() => game.ZumoVideo.LoadRewardAd(ClipReward.Revival, RelivePhonelLogic);

    /// <summary>Continues the life from the last save, or reports that this is not possible.</summary>
    void RelivePhonelLogic()
    {
        if (!Life.Breakdowns.TryRevive())
        {
            game.GlobalTip.showTips(game.Text(Txt.CannotRevive), 1.5);
            return;
        }
        game.LoadingPanel.readyLoading(WakeUpScene);
    }

    Button CreateButton(int textId, Action pressed, ButtonKind kind = ButtonKind.Main) =>
        new(game.Text(textId)) { Kind = kind, Pressed = pressed, MinWidth = 240 };

    public static class Txt
    {
        public const int GuestsHaveGone = 14012;
        public const int BackToLastSave = 14079;
        public const int CanFoundAgain = 15257;
        public const int CompanyClosed = 15264;
        public const int CannotRevive = 68251;
        public const int WakeUp = 68252;
        public const int Continue = 68253;
        public const int GetUp = 725000;
        public const int KeepHealth = 725001;
        public static readonly TextRange CompanyOpening = new(14010, 4);
    }
}
