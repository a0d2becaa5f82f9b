/*
 * Every question asks which organ we use for some activity, and the five organs are always the
 * five answers. A Sense joins an organ to its explanation and its hint, and Use builds a whole
 * fact from a sense, a thing to sense and the end of a sentence. ChoiceOf goes the other way, from
 * an organ back to its sense.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds the part of the body that senses something.</summary>
public sealed class Senses(int level) : FactLesson(Strand.Wellbeing, level)
{
    private static readonly Sense Sight = new(
        Eye,
        new("We see with our eyes.", "Vemos con los ojos."),
        new("You can open them and close them.", "Los puedes abrir y cerrar.")
    );
    private static readonly Sense Hearing = new(
        Ear,
        new("We hear with our ears.", "Oímos con los oídos."),
        new("They are on the sides of your head.", "Están a los lados de tu cabeza.")
    );
    private static readonly Sense Smell = new(
        Nose,
        new("We smell with our nose.", "Olemos con la nariz."),
        new("It is in the middle of your face.", "Está en el centro de tu cara.")
    );
    private static readonly Sense Taste = new(
        Tongue,
        new("We taste with our tongue.", "Saboreamos con la lengua."),
        new("It is inside your mouth.", "Está dentro de tu boca.")
    );
    private static readonly Sense Touch = new(
        Hand,
        new("We touch with our hands.", "Tocamos con las manos."),
        new("It has five fingers.", "Tiene cinco dedos.")
    );
    /// <summary>
    /// Must stay below the five senses: static fields are set in the order they are written, so
    /// higher up this array would be filled with nulls.
    /// </summary>
    private static readonly Sense[] Five = [Sight, Hearing, Smell, Taste, Touch];

    public override int Months => ByLevel(42, 46, 50, 54);
    public override Line Title => new("The five senses", "Los cinco sentidos");
    public override Line Invitation => new("Let's use our five senses!", "¡Vamos a usar los cinco sentidos!");

    /// <summary>
    /// The first five questions take the senses one by one and name the act itself, such as seeing
    /// or hearing. The last five say "find out if" instead, so the child must work out which sense
    /// would tell.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            Use(Sight, Rainbow, "see a rainbow", "ver un arcoíris"),
            Use(Hearing, Drum, "hear a drum", "oír un tambor"),
            Use(Smell, Rose, "smell a rose", "oler una rosa"),
            Use(Taste, IceCream, "taste ice cream", "saborear un helado"),
            Use(Touch, Rabbit, "touch a soft rabbit", "sentir que un conejo es suave"),
            Use(Hearing, Bird, "listen to a bird sing", "escuchar cantar a un pájaro"),
            Use(Sight, Star, "look at the stars", "mirar las estrellas"),
            Use(Taste, Lemon, "find out if a lemon is sour", "saber si un limón amarillo es agrio"),
            Use(Touch, Rock, "find out if a rock is hard", "saber si una roca es dura"),
            Use(Smell, Skunk, "find out if a skunk is stinky", "saber si un zorrillo apesta"),
            Use(Hearing, Trumpet, "find out if a trumpet is loud", "saber si una trompeta suena fuerte"),
            Use(Sight, Balloon, "find out if a balloon is red", "saber si un globo es rojo"),
        ];

    /// <summary>
    /// Gives each organ the line about its own use, so Nose chosen for the drum brings "We smell
    /// with our nose." Single throws unless exactly one sense has the organ, so two senses may not
    /// share one, and no other thing may be offered as an answer.
    /// </summary>
    protected override Choice ChoiceOf(Thing thing) =>
        new(thing, thing, Five.Single(sense => sense.Organ == thing).Use);

    /// <summary>
    /// The phrases complete a sentence, so "hear a drum" becomes "What do we use to hear a drum?"
    /// For Hearing, the wrong answers are the other four organs: Eye, Nose, Tongue and Hand.
    /// </summary>
    private static Fact Use(Sense sense, Thing about, string english, string spanish) =>
        new(
            Says($"What do we use to {english}?", $"¿Qué usamos para {spanish}?"),
            sense.Clue,
            sense.Use,
            sense.Organ,
            [.. Five.Except([sense]).Select(other => other.Organ)]
        )
        {
            About = about,
        };

    private sealed record Sense(Thing Organ, Line Use, Line Clue);
}
