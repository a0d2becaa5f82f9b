using System.Text.RegularExpressions;

namespace Tembra.Games.Lessons;

/// <summary>The pieces that lessons build their sentences from, in good English and good Spanish.</summary>
public static partial class Wording
{
    private static readonly string[] EnglishUnits = (
        "zero one two three four five six seven eight nine ten eleven twelve "
        + "thirteen fourteen fifteen sixteen seventeen eighteen nineteen"
    ).Split(' ');
    private static readonly string[] EnglishTens = "twenty thirty forty fifty sixty seventy eighty ninety".Split(' ');
    private static readonly string[] SpanishUnits = (
        "cero uno dos tres cuatro cinco seis siete ocho nueve diez once doce trece catorce quince "
        + "dieciséis diecisiete dieciocho diecinueve veinte veintiuno veintidós veintitrés veinticuatro "
        + "veinticinco veintiséis veintisiete veintiocho veintinueve"
    ).Split(' ');
    private static readonly string[] SpanishTens =
        "treinta cuarenta cincuenta sesenta setenta ochenta noventa cien".Split(' ');

    [GeneratedRegex(@"(?<=(^|[.!?] )[¿¡]?)\p{Ll}")]
    private static partial Regex SentenceStart { get; }

    /// <summary>A line in which every sentence starts with a capital, whatever word was put there.</summary>
    public static Line Says(string english, string spanish) => new(Capitalised(english), Capitalised(spanish));

    /// <summary>A number up to a hundred, in words.</summary>
    public static string English(int number) =>
        number switch
        {
            < 20 => EnglishUnits[number],
            100 => "one hundred",
            _ => EnglishTens[number / 10 - 2] + (number % 10 == 0 ? "" : $"-{EnglishUnits[number % 10]}"),
        };

    /// <inheritdoc cref="English(int)"/>
    public static string Spanish(int number) =>
        number < 30
            ? SpanishUnits[number]
            : SpanishTens[number / 10 - 3] + (number % 10 == 0 ? "" : $" y {SpanishUnits[number % 10]}");

    /// <summary>"three fish", "one apple"; "tres peces", "una manzana", "un gato". Up to twenty.</summary>
    public static Line Counted(int count, Thing thing) =>
        new(
            $"{English(count)} {thing.English.For(count)}",
            $"{(count == 1 ? thing.Spanish.Agree("un", "una") : Spanish(count))} {thing.Spanish.For(count)}"
        );

    /// <summary>"There are three fish."</summary>
    public static Line ThereAre(int count, Thing thing) =>
        Says($"There {Is(count)} {Counted(count, thing).English}.", $"Hay {Counted(count, thing).Spanish}.");

    public static string Is(int count) => count == 1 ? "is" : "are";

    /// <summary>"How many fish"; "Cuántos peces".</summary>
    public static Line HowManyOf(Thing thing) =>
        new($"How many {thing.English.Plural}", $"{thing.Spanish.Agree("Cuántos", "Cuántas")} {thing.Spanish.Plural}");

    /// <summary>"How many fish are there?"; "¿Cuántos peces hay?".</summary>
    public static Line HowManyThere(Thing thing) =>
        Says($"{HowManyOf(thing).English} are there?", $"¿{HowManyOf(thing).Spanish} hay?");

    /// <summary>"That is a cat.", "That is milk.", "Those are grapes.", "That is the sun."</summary>
    public static Line ThatIs(Thing thing)
    {
        var (english, spanish) = (thing.English, thing.Spanish);
        if (english == Pictures.Sun.English || english == Pictures.Moon.English)
            return Says($"That is {english.The}.", $"Es {spanish.The}.");
        return Says(
            $"{(english.IsPlural ? "Those are" : "That is")} {(english.IsCountable ? english.A : english.Name)}.",
            $"{(spanish.IsPlural ? "Son" : "Es")} {spanish.A}."
        );
    }

    /// <summary>The bare word, as a sentence of its own: "Cat."</summary>
    public static Line Named(Thing thing) => Says($"{thing.English}.", $"{thing.Spanish}.");

    /// <summary>The mark by which a letter is spoken as its name.</summary>
    public static string Letter(char letter) => $"{{{letter}}}";

    private static string Capitalised(string text) =>
        SentenceStart.Replace(text, start => start.Value.ToUpperInvariant());
}
