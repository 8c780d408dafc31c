using LanternStreet.Game.Shell.Looks;

namespace LanternStreet.Game.Start.Opening;

/// <summary>The title screen: the street at dusk, the logo and the main menu.</summary>
public sealed class TitleScreen : Scene
{
    const int MusicHour = 20;
    const float IntroDelaySeconds = .5f;

    readonly TitleMenu menu;

    public TitleScreen(GameStage game) : base(game, PlaceId.Title)
    {
        Add(new TitlePicture(PlayerAppearance.Of(game.DataManager.Slots?.ReadLatest() ?? new PlayerData())));
        Add(new TitleLogo(game.Language));
        menu = AddChild(new TitleMenu(game));
    }

    /// <summary>Right after the first consent, the menu is skipped and the intro begins.</summary>
    protected override void OnEnterStage()
    {
        base.OnEnterStage();
        Game.Sound.PlayMusic(MusicId.Street, MusicHour);
        if (!Game.TakeFirstStart()) return;
        // The settings may have been lost while saved lives still exist.
        if (menu.AnythingSaved) return;
        menu.Visible = false;
        After(IntroDelaySeconds, menu.Begin);
    }
}
