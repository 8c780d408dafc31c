/*
 * Checks by reflection that beginning a new life on the same DataManager leaves nothing of the old
 * one. The first test spoils the fields, calls initPlayerData and compares the result with a
 * freshly created life. The second searches both assemblies for static fields that could carry
 * state past the DataManager.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace LanternStreet.Tests;

/// <summary>What a life leaves behind when another one is begun: nothing but what the player has saved.</summary>
public class NextLifeTests
{
    const BindingFlags OwnFields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
    const BindingFlags StaticFields = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>What belongs to the program and its screen.</summary>
    static readonly string[] Outlives =
        [nameof(DataManager.testVersion), nameof(DataManager.BusinessCompanyMode), nameof(DataManager.senceNow)];

    /// <summary>
    /// A rule is recognised by its type having a public constructor that takes just a DataManager,
    /// so a new rule of this form is checked without being listed.
    /// </summary>
    static readonly PropertyInfo[] Rules =
    [
        .. typeof(DataManager).GetProperties()
            .Where(property => property.PropertyType.GetConstructor([typeof(DataManager)]) != null),
    ];

    [Fact]
    public void No_rule_and_no_unsaved_value_outlives_its_life()
    {
        var life = TestGame.Create().DataManager;
        var oldRules = Rules.Select(rule => rule.GetValue(life)).ToArray();
        var values = typeof(DataManager).GetFields(OwnFields)
            .Where(field => (field.FieldType == typeof(bool) || field.FieldType == typeof(int)) && !Outlives.Contains(field.Name))
            .ToArray();
        // Gives each field a value it is unlikely to start with, so that one which is not reset
        // stands out.
        foreach (var field in values) field.SetValue(life, field.FieldType == typeof(bool) ? !(bool)field.GetValue(life)! : 77);

        life.initPlayerData();

        // A fresh life is the yardstick, because a field may well start with something other than
        // 0 or false.
        var first = TestGame.Create().DataManager;
        // Guards the next check, which would pass without testing anything if the filter found no
        // rules.
        Assert.True(oldRules.Length > 100);
        // Compares references: each rule has to be a new object, as an old one may keep values of
        // its own.
        Assert.Empty(Rules.Where((rule, index) => rule.GetValue(life) == oldRules[index]).Select(rule => rule.Name));
        Assert.Empty(values.Where(field => !Equals(field.GetValue(life), field.GetValue(first))).Select(field => field.Name));
    }

    [Fact]
    public void No_static_field_can_hold_the_state_of_a_life()
    {
        // Constants and readonly fields are passed over, and so is what the compiler generates,
        // such as its caches for lambdas.
        var writable =
            from assembly in new[] { typeof(DataManager).Assembly, typeof(GameStage).Assembly }
            from type in assembly.GetTypes()
            where !type.IsDefined(typeof(CompilerGeneratedAttribute))
            from field in type.GetFields(StaticFields)
            where !field.IsLiteral && !field.IsInitOnly && !field.IsDefined(typeof(CompilerGeneratedAttribute))
            select $"{type.Name}.{field.Name}";
        Assert.Empty(writable);
    }
}
