using System.Text.Json;

namespace LanternStreet.Core.Save;

/// <summary>The five saved lives of a folder, with their captions in the settings.</summary>
public sealed class SaveSlots(string folder, ISettings settings)
{
    public const int Count = 5;

    /// <summary>Beside them lies the life that is still on its way to the street. It moves to a slot when it arrives.</summary>
    public const int Cradle = 0;

    string? key;
    string Key => key ??= SaveKey.getPKey(folder);

    /// <summary>Whether something is saved there, readable or not: it is the player's to give up.</summary>
    public bool IsTaken(int slot) => File.Exists(PathOf(slot));

    public string CaptionOf(int slot) => settings.GetString("data" + slot);

    /// <summary>Replaces what is saved in a slot. False when the disk refused; the slot is then as it was.</summary>
    public bool Write(int slot, PlayerData life)
    {
        var text = JsonSerializer.SerializeToUtf8Bytes(Save.dataCopy(life), SaveForm.Life);
        try
        {
            SafeFile.Write(PathOf(slot), SaveCipher.RijndaelEncrypt(text, Key));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return false;
        }
        settings.SetString("data" + slot, life.dataLabel);
        return true;
    }

    /// <summary>Forgets what is saved in a slot.</summary>
    public void Delete(int slot)
    {
        File.Delete(PathOf(slot));
        settings.SetString("data" + slot, "");
    }

    /// <summary>The life of a slot, or nothing if its file cannot be read as one.</summary>
    public PlayerData? Read(int slot)
    {
        try
        {
            return SaveCipher.RijndaelDecrypt(File.ReadAllText(PathOf(slot)), Key) is { } text
                ? JsonSerializer.Deserialize(text, SaveForm.Life)
                : null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or JsonException)
        {
            return null;
        }
    }

    /// <summary>Writes the captions anew from the files, for a machine that forgot them or lost power between the two.</summary>
    public void InitLoadData()
    {
        for (var slot = Cradle; slot <= Count; slot++)
            settings.SetString("data" + slot, IsTaken(slot) ? Read(slot)?.dataLabel ?? "Bad SaveFile" : "");
    }

    string PathOf(int slot) => Path.Combine(folder, $"dat{slot}.dat");
}
