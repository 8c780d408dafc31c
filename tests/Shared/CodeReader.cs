/*
 * Walks the IL bytes of a method one instruction at a time and resolves the metadata tokens among
 * them to members. MethodsOf and FieldsOf list what a type itself declares, and MembersUsedIn
 * takes one such method and relies on SizeOfOperand to get from each instruction to the next.
 */
using System.Reflection;
using System.Reflection.Emit;

namespace LanternStreet.Tests.Shared;

/// <summary>Reads the instructions of compiled methods, so that a test can say what code may not do.</summary>
static class CodeReader
{
    /// <summary>
    /// DeclaredOnly leaves out inherited members, which belong to the base type's own listing.
    /// </summary>
    const BindingFlags Declared =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Two-byte opcodes have negative keys, since their first byte is 0xFE and the value is a
    /// short.
    /// </summary>
    static readonly Dictionary<short, OpCode> OpCodesByValue = typeof(OpCodes).GetFields()
        .Select(field => (OpCode)field.GetValue(null)!)
        .ToDictionary(opCode => opCode.Value);

    /// <summary>The methods and constructors that a type declares.</summary>
    public static IEnumerable<MethodBase> MethodsOf(Type type) =>
        type.GetMethods(Declared).Concat<MethodBase>(type.GetConstructors(Declared));

    public static IEnumerable<FieldInfo> FieldsOf(Type type) => type.GetFields(Declared);

    /// <summary>The fields, methods and types that the instructions of a method name, in order.</summary>
    public static IEnumerable<(OpCode OpCode, MemberInfo Member)> MembersUsedIn(MethodBase method)
    {
        // Abstract and extern methods have no IL body and give an empty sequence.
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } code) yield break;
        // Tokens in generic code can refer to type parameters, which can't be resolved without
        // these arguments.
        var typeArguments = method.DeclaringType!.GetGenericArguments();
        var methodArguments = method.IsGenericMethod ? method.GetGenericArguments() : null;
        var position = 0;
        while (position < code.Length)
        {
            short value = code[position++];
            // The bytes FE 01, for example, become 0xFE01, the value of ceq.
            if (value == OpCodes.Prefix1.Value) value = (short)(0xFE00 | code[position++]);
            var opCode = OpCodesByValue[value];
            if (opCode.OperandType is OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineType or OperandType.InlineTok)
                yield return (opCode, method.Module.ResolveMember(BitConverter.ToInt32(code, position), typeArguments, methodArguments)!);
            position += SizeOfOperand(opCode, code, position);
        }
    }

    /// <summary>
    /// A wrong size would make the walk read operand bytes as opcodes. A switch holds a count and
    /// then 4 bytes for each target, so 3 targets take 4 + 12 = 16 bytes.
    /// </summary>
    static int SizeOfOperand(OpCode opCode, byte[] code, int position) => opCode.OperandType switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + (4 * BitConverter.ToInt32(code, position)),
        _ => 4,
    };
}
