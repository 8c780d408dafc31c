using LanternStreet.Game.Start.Channels;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Game.DevTools;

/// <summary>The screens before a life begins: consent, title and intro.</summary>
sealed class StartPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("consent", SampleScenes.City, game => new PrivacyPanel(game, () => { }, () => { })),
        new("title", game => new TitleScreen(game)),
        new("damaged-files", game => new DamagedContentScreen(game)),
        new("intro", game => new IntroScene(game)),
        new("notices", game => new TitleScreen(game), game => new NoticePanel(game)),
        new("credits", game => new TitleScreen(game), game => new CreditsPanel(game)),
    ];
}
