using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace LanternStreet.Core.Save;

/// <summary>How a life is written as JSON: every field under its own name.</summary>
static class SaveForm
{
    public static readonly JsonTypeInfo<Save> Life = (JsonTypeInfo<Save>)new JsonSerializerOptions(SaveFields.Default.Options)
    {
        TypeInfoResolver = ((IJsonTypeInfoResolver)SaveFields.Default).WithAddedModifier(KeepShape),
    }.GetTypeInfo(typeof(Save));

    // An older build may have written nothing, or fewer places, where the rules now count on something.
    static void KeepShape(JsonTypeInfo type)
    {
        foreach (var field in type.Properties)
        {
            if (field.IsSetNullable || field.PropertyType.IsValueType || field is not { Get: { } get, Set: { } set }) continue;
            field.Set = (record, read) =>
            {
                if (read is Array places && get(record) is Array { Length: > 0 } own)
                    Array.Copy(places, own, Math.Min(places.Length, own.Length));
                else if (read is not null)
                    set(record, read);
            };
        }
    }
}

[JsonSourceGenerationOptions(
    IncludeFields = true,
    GenerationMode = JsonSourceGenerationMode.Metadata,
    NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
[JsonSerializable(typeof(Save))]
sealed partial class SaveFields : JsonSerializerContext;
