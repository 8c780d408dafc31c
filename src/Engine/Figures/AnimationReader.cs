/*
 * Turns the JSON of one animation into an Animation whose tracks are ready to play. Read runs
 * inside ArtJson.Record, so a key it does not request is an error, and it gets the base animation
 * by name from the wardrobe.
 */
namespace LanternStreet.Engine.Figures;

/// <summary>Reads a file in the folder "anim". The format is described in content/art/people/README.md.</summary>
static class AnimationReader
{
    static readonly string[] ChannelNames = Enum.GetNames<PoseChannel>();

    public static Animation Read(ArtJson file, Wardrobe wardrobe) => file.Record(json =>
    {
        var duration = json["length"].Number();
        var baseAnimation = json.Optional("on") is { } name ? wardrobe.Animation(name.Text()) : null;
        // Map rejects unknown names before it reads values, so Enum.Parse below only meets names
        // of PoseChannel.
        var channels = json.Optional("keys")?.Map(ReadChannelKeys, ChannelNames) ?? [];
        var slots = json.Optional("slots")?.Map(keys => ReadSlotKeys(keys, wardrobe), SlotNames.Animated) ?? [];
        return new Animation(
            duration,
            baseAnimation,
            [.. channels.Select(channel => new Animation.ChannelTrack(Enum.Parse<PoseChannel>(channel.Key), channel.Value))],
            [.. slots.Select(slot => new Animation.SlotTrack(slot.Key, slot.Value))]);
    });

    // Either a constant, or [time, value, time, value, ...].
    static float[] ReadChannelKeys(ArtJson json)
    {
        // One key at time 0 makes ChannelTrack.At return this value at any time.
        if (!json.IsList) return [0, json.Number()];

        var keys = json.Numbers();
        // ChannelTrack.At reads a value after each time, so an empty or odd list would run past
        // its end.
        if (keys.Length == 0 || keys.Length % 2 != 0) throw json.Error("expected pairs of time and value.");
        return keys;
    }

    // Either one part, or [[time, part], [time, part], ...].
    static (float Time, string Part)[] ReadSlotKeys(ArtJson json, Wardrobe wardrobe)
    {
        // Taken from the slot's own value, because items inside a list have an empty Key.
        var folder = SlotNames.FolderOf(json.Key);
        return json.IsList ? json.List(ReadKey) : [(0, ReadPart(json))];

        (float Time, string Part) ReadKey(ArtJson key) =>
            key.Items is [var time, var part] ? (time.Number(), ReadPart(part)) : throw key.Error("expected [time, part].");

        string ReadPart(ArtJson part)
        {
            wardrobe.CheckPart(folder, part.Text(), part.Error);
            return part.Text();
        }
    }
}
