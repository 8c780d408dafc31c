using System.Reflection;
using LanternStreet.Engine.Sound;

namespace LanternStreet.Tests.Content.Checks;

/// <summary>
/// Reports the effects and pieces of music that the engine cannot read, and the constants of <see cref="Sfx"/> and
/// <see cref="MusicId"/> that name a missing one.
/// </summary>
sealed class SoundCheck : IContentCheck
{
    const string Folder = "sound";
    const string MusicFolder = $"{Folder}/music";
    const string EffectFile = "effects.txt";

    public IEnumerable<ContentFault> Run(CheckedContent content)
    {
        var sounds = new SoundFolder(Path.Combine(content.Folder, Folder));

        // A faulty effect is left out, so the constants would be reported too.
        if (sounds.Errors.Count > 0) return sounds.Errors.Select(ToFault);

        // The number 0 stands for none.
        HashSet<object> effects = [.. sounds.Effects.SelectMany(effect => (object[])[effect.Number, effect.Name])];
        effects.Remove(0);
        HashSet<object> pieces = [.. sounds.Pieces.Select(piece => piece.Number)];
        return
        [
            .. FindMissing(typeof(Sfx), effects, $"{Folder}/{EffectFile}"),
            .. FindMissing(typeof(MusicId), pieces, MusicFolder),
        ];
    }

    static ContentFault ToFault(string error) =>
        ReaderMessage.ToFault(error, error.StartsWith(EffectFile) ? Folder : MusicFolder);

    static IEnumerable<ContentFault> FindMissing(Type constants, HashSet<object> existing, string place) =>
        from field in constants.GetFields(BindingFlags.Public | BindingFlags.Static)
        let value = field.GetRawConstantValue()
        where !existing.Contains(value!)
        select new ContentFault(place, 0, $"There is no sound {value}. {constants.Name}.{field.Name} names it. Add it.");
}
