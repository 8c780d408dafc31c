using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace LanternStreet.Core.Save;

/// <summary>The JSON format of a save: every field under its own name.</summary>
static class SaveFormat
{
    static readonly JsonSerializerOptions Options = new(SaveJsonContext.Default.Options)
    {
        TypeInfoResolver = ((IJsonTypeInfoResolver)SaveJsonContext.Default).WithAddedModifier(KeepDefaults),
    };

    public static readonly JsonTypeInfo<Save> TypeInfo = (JsonTypeInfo<Save>)Options.GetTypeInfo(typeof(Save));

    // An older save may hold null or a shorter array. The field then keeps its default value or its default length.
    static void KeepDefaults(JsonTypeInfo type)
    {
        foreach (var field in type.Properties)
        {
            if (field.IsSetNullable || field.PropertyType.IsValueType || field is not { Get: { } get, Set: { } set }) continue;
            field.Set = (record, loaded) =>
            {
                if (loaded is Array entries && get(record) is Array { Length: > 0 } defaults)
                    Array.Copy(entries, defaults, Math.Min(entries.Length, defaults.Length));
                else if (loaded is not null)
                    set(record, loaded);
            };
        }
    }
}

[JsonSourceGenerationOptions(
    IncludeFields = true,
    GenerationMode = JsonSourceGenerationMode.Metadata,
    NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
[JsonSerializable(typeof(Save))]
sealed partial class SaveJsonContext : JsonSerializerContext;
