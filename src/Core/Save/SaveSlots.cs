using System.Text.Json;

namespace LanternStreet.Core.Save;

/// <summary>The five save slots of a folder. Their captions are stored in the settings.</summary>
public sealed class SaveSlots(string folder, ISettings settings)
{
    public const int Count = 5;

    /// <summary>An extra slot for a life in the opening sequence. Afterwards the life moves to a normal slot.</summary>
    public const int BirthSlot = 0;

    string? key;
    string Key => key ??= SaveKey.getPKey(folder);

    /// <summary>Whether the slot has a file. An unreadable file counts too: only the player may overwrite it.</summary>
    public bool IsTaken(int slot) => File.Exists(PathOf(slot));

    public string CaptionOf(int slot) => settings.GetString(CaptionKey(slot));

    /// <summary>Saves to a slot. Returns false if the file cannot be written; the slot is then unchanged.</summary>
    public bool Write(int slot, PlayerData player)
    {
        var text = JsonSerializer.SerializeToUtf8Bytes(Save.dataCopy(player), SaveFormat.TypeInfo);
        try
        {
            AtomicFile.Write(PathOf(slot), SaveCipher.RijndaelEncrypt(text, Key));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
        settings.SetString(CaptionKey(slot), player.dataLabel);
        return true;
    }

    /// <summary>Deletes the file and the caption of a slot.</summary>
    public void Delete(int slot)
    {
        File.Delete(PathOf(slot));
        settings.SetString(CaptionKey(slot), "");
    }

    /// <summary>Loads a slot. Returns null if its file is missing or invalid.</summary>
    public PlayerData? Read(int slot)
    {
        try
        {
            return SaveCipher.RijndaelDecrypt(File.ReadAllText(PathOf(slot)), Key) is { } text
                ? JsonSerializer.Deserialize(text, SaveFormat.TypeInfo)
                : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or JsonException)
        {
            return null;
        }
    }

    /// <summary>Rebuilds the captions from the files, because the settings may be lost or older than the saves.</summary>
    public void InitLoadData()
    {
        for (var slot = BirthSlot; slot <= Count; slot++)
            settings.SetString(CaptionKey(slot), IsTaken(slot) ? Read(slot)?.dataLabel ?? "Bad SaveFile" : "");
    }

    static string CaptionKey(int slot) => "data" + slot;

    string PathOf(int slot) => Path.Combine(folder, $"dat{slot}.dat");
}
