/*
 * Pins down the JSON form of records by passing small private classes through the serializer and
 * back. The initial values in those classes matter: a test tells a field that was left alone from
 * one that was overwritten by whether it still holds 4 or "Rex".
 */
namespace Tembra.Engine.Tests.Platform;

public sealed class JsonTests
{
    private enum Size
    {
        Small,
        Large,
    }

    [Fact]
    public void Fields_are_written_base_first_with_enums_as_numbers()
    {
        // Declared as the base type on purpose: the fields of Pet must still be written, so the
        // runtime type decides. The IsLarge property must not appear.
        Animal pet = new Pet { name = "José", size = Size.Large };

        Assert.Equal("""{"legs":4,"name":"José","size":1}""", Json.Serialize(pet));
        Assert.Equal("""{"legs":4,"name":"Jos\u00e9","size":1}""", Json.SerializeAscii(pet));
    }

    /// <summary>
    /// A null leaves a string at its initial value but turns a number into 0.
    /// </summary>
    [Theory]
    [InlineData("""{"colour":"red"}""", 4, "Rex")]
    [InlineData("""{"legs":"2","name":null}""", 2, "Rex")]
    [InlineData("""{"legs":null,"name":"Bo"}""", 0, "Bo")]
    public void Reading_forgives_unknown_missing_and_empty_values(string json, int legs, string name)
    {
        var pet = Json.Parse<Pet>(json);

        Assert.Equal((legs, name), (pet.legs, pet.name));
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("<html>")]
    [InlineData("""{"legs":"many"}""")]
    public void What_is_not_the_record_reads_as_none(string json) => Assert.Null(Json.TryParse<Pet>(json));

    [Fact]
    public void Populating_touches_only_the_named_fields()
    {
        // 3 differs from the initial 4, so a reset to defaults would show.
        var pet = new Pet { legs = 3 };

        Json.Populate("""{"name":"Bo"}""", pet);

        Assert.Equal((3, "Bo"), (pet.legs, pet.name));
    }

    private class Animal
    {
        public int legs = 4;
    }

    private sealed class Pet : Animal
    {
        public string name = "Rex";
        public Size size;

        public bool IsLarge => size == Size.Large;
    }
}
