/*
 * Scripts the welcome game as a fixed row of steps: a present, some stars, a hat and a door. The
 * dealer's index alone picks the step, and nothing is drawn by chance. Step builds each round
 * without wrong answers, and the star step then adds one to its copy.
 */
namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The lesson of the welcome game is how to play, so unlike any other it speaks of tapping.</summary>
public sealed class FirstSteps() : Lesson(new(Domain.WorldAndSelf, "Getting started"), level: 1)
{
    /// <summary>
    /// How many times the star is repeated among the right answers. The explanation says "Three
    /// stars!" in plain text, in both languages, so it must change along with this number.
    /// </summary>
    public const int Stars = 3;

    public override int Months => 36;
    public override Line Title => new("Welcome to Tembra", "Bienvenida a Tembra");

    public override Line Invitation => new("Come and play with me!", "¡Ven a jugar conmigo!");

    /// <summary>
    /// Index 0 is the present, 1 the stars, 2 the hat, and 3 or anything higher the door. The stars
    /// are one choice repeated, not three different ones. Every hat in WelcomeHat.All counts as
    /// right, so the child cannot choose badly there, as the hint says.
    /// </summary>
    protected override Round MakeRound(Dealer dealer) =>
        dealer.Index switch
        {
            0 => Step(
                new("Tap the present!", "¡Toca el regalo!"),
                new("Tap it, just like the pink hand does.", "Tócalo, como la mano rosa."),
                new("It is a treasure chest!", "¡Es un cofre del tesoro!"),
                Choices.Of(Pictures.Gift)
            ),
            1 => Step(
                new("Tap each star to bring it back.", "Toca cada estrella para que vuelva."),
                new("The stars are yellow and shiny.", "Las estrellas son amarillas y brillantes."),
                new("Three stars! Now the chest can open.", "¡Tres estrellas! Ahora el cofre se puede abrir."),
                [.. Enumerable.Repeat(Choices.Of(Pictures.Star), Stars)]
            ) with
            {
                Reminder = new("Look for a star.", "Busca una estrella."),
                Wrong = [Choices.Of(Pictures.Butterfly)],
            },
            2 => Step(
                new("Tap the hat that you want to wear.", "Toca el sombrero que te quieras poner."),
                new("You can pick either one.", "Puedes elegir cualquiera."),
                new(
                    "That hat is yours to keep. And look, I have one just like it!",
                    "Ese sombrero es para ti. ¡Y mira, yo tengo uno igual!"
                ),
                [.. WelcomeHat.All.Select(hat => new Choice(hat, hat.Picture, hat.Name) { Name = hat.Name })]
            ),
            _ => Step(
                new("Now tap the door to open it.", "Ahora toca la puerta para abrirla."),
                new("Tap it, just like the pink hand does.", "Tócala, como la mano rosa."),
                new("The door is open! Who is coming?", "¡La puerta está abierta! ¿Quién viene?"),
                Choices.Of(Pictures.Door)
            ),
        };

    /// <summary>
    /// Gives the hint a second use as the reminder, and starts with no wrong answers. The star step
    /// replaces both by means of "with", which changes a copy of the round.
    /// </summary>
    private static Round Step(Line question, Line hint, Line outcome, params Choice[] right) =>
        new()
        {
            Question = question,
            Hint = hint,
            Reminder = hint,
            Explanation = outcome,
            Right = right,
            Wrong = [],
        };
}
