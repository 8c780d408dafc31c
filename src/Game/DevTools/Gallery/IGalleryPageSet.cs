namespace LanternStreet.Game.DevTools;

/// <summary>
/// The gallery pages of one feature. <see cref="GalleryPage.All"/> finds every class that implements this by reflection, so the
/// class needs a constructor without parameters and is listed nowhere.
/// </summary>
interface IGalleryPageSet
{
    IEnumerable<GalleryPage> Pages { get; }
}
