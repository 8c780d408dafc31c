using LanternStreet.Game.Start.Channels;
using LanternStreet.Game.Start.Opening;

namespace LanternStreet.Game.DevTools;

/// <summary>The screens before a life begins: consent, title and intro.</summary>
sealed class StartPages : IGalleryPageSet
{
    public IEnumerable<GalleryPage> Pages =>
    [
        new("consent", SampleScenes.City, stage => new PrivacyPanel(stage, () => { }, () => { })),
        new("title", stage => new TitleScreen(stage)),
        new("intro", stage => new Intro(stage)),
        new("notices", stage => new TitleScreen(stage), stage => new NoticePanel(stage)),
        new("credits", stage => new TitleScreen(stage), stage => new CreditsPanel(stage)),
    ];
}
