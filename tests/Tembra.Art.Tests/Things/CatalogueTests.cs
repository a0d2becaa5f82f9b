/*
 * Checks the catalogue of pictured things against the picture files and the grammar of its nouns.
 * The noun tests parse a short entry and compare the forms built from it, so each row shows one
 * rule or exception. The remaining tests go through Pictures.All or a few of its things, and a
 * newly added thing is covered as soon as it is listed there.
 */
using System.Text;
using Tembra.Art.Things;
using Tembra.Headless;

namespace Tembra.Art.Tests.Things;

public sealed class CatalogueTests
{
    [Fact]
    public void Every_thing_has_a_picture_of_its_own_and_every_picture_a_thing()
    {
        using var host = new TestHost();
        var files = Directory.GetFiles(Path.Combine(Assets.Shipped.Folder, "pictures"), "*.svg");

        // Both lists are sorted, so only their contents count: a file without a thing fails as
        // surely as a thing without a file.
        Assert.Equal(
            files.Select(Path.GetFileNameWithoutExtension).Order(),
            Pictures.All.Select(thing => thing.Sprite.Name).Order()
        );
        // Compares the contents, which finds one drawing saved under two names.
        Assert.Distinct(files.Select(File.ReadAllText));
        Assert.Distinct(Pictures.All.Select(thing => thing.English.Name));
        Assert.All(Pictures.All, thing => Assert.True(Pixels.Coverage(thing) > 0.05, $"{thing} is blank."));
        host.Step();
    }

    /// <summary>
    /// A slash gives an irregular plural, and a written article overrules the one the first letter
    /// would bring, as in "a unicorn". What begins with "some" has no other plural. A y turns into
    /// "ies" after a consonant but not after a vowel.
    /// </summary>
    [Theory]
    [InlineData("zebra", "a zebra, the zebras")]
    [InlineData("owl", "an owl, the owls")]
    [InlineData("fox", "a fox, the foxes")]
    [InlineData("peach", "a peach, the peaches")]
    [InlineData("butterfly", "a butterfly, the butterflies")]
    [InlineData("monkey", "a monkey, the monkeys")]
    [InlineData("mouse/mice", "a mouse, the mice")]
    [InlineData("a unicorn", "a unicorn, the unicorns")]
    [InlineData("X-ray", "an X-ray, the X-rays")]
    [InlineData("some milk", "some milk, the milk")]
    public void English_nouns_get_their_article_and_plural(string entry, string expected)
    {
        var noun = EnglishNoun.Parse(entry);
        Assert.Equal(expected, $"{noun.A}, {noun.ThePlural}");
    }

    /// <summary>
    /// The plural can change spelling: z becomes c, and "león" and "autobús" lose their accent. "El
    /// águila" is feminine in spite of its article, an adjective is made plural with its noun, and
    /// what follows "de" stays as it is. An entry that is plural already keeps its form and takes
    /// "unas".
    /// </summary>
    [Theory]
    [InlineData("la cebra", "una cebra, las cebras")]
    [InlineData("el pez", "un pez, los peces")]
    [InlineData("el león", "un león, los leones")]
    [InlineData("el autobús", "un autobús, los autobuses")]
    [InlineData("el paraguas", "un paraguas, los paraguas")]
    [InlineData("el árbol", "un árbol, los árboles")]
    [InlineData("el águila", "un águila, las águilas")]
    [InlineData("el oso polar", "un oso polar, los osos polares")]
    [InlineData("el copo de nieve", "un copo de nieve, los copos de nieve")]
    [InlineData("el robot/robots", "un robot, los robots")]
    [InlineData("las tijeras", "unas tijeras, las tijeras")]
    public void Spanish_nouns_get_their_gender_and_plural(string entry, string expected)
    {
        var noun = SpanishNoun.Parse(entry);
        Assert.Equal(expected, $"{noun.A}, {noun.ThePlural}");
    }

    [Fact]
    public void What_is_poured_or_comes_in_bunches_is_not_counted() =>
        Assert.Equal(
            [true, false, false, false],
            new[] { Pictures.Apple, Pictures.Milk, Pictures.Grapes, Pictures.Scissors }.Select(thing =>
                thing.IsCountable
            )
        );

    [Fact]
    public void Every_letter_begins_a_word_in_both_languages()
    {
        // Except leaves the letters that no thing begins with, so a failure names them.
        Assert.Empty(Alphabet.Except(Pictures.All.Select(thing => Initial(thing.English))));
        Assert.Empty(Alphabet.Except(Pictures.All.Select(thing => Initial(thing.Spanish))));
    }

    private static IEnumerable<char> Alphabet => Enumerable.Range('a', 26).Select(letter => (char)letter);

    /// <summary>
    /// Decomposing splits an accented letter into its base and its mark, so "árbol" counts for a
    /// and ñ counts for n. An empty name would throw here.
    /// </summary>
    private static char Initial(Noun noun) => char.ToLowerInvariant(noun.Name.Normalize(NormalizationForm.FormD)[0]);
}
