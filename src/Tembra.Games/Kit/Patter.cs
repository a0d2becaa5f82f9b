namespace Tembra.Games.Kit;

/// <summary>The host's stock phrases, which all games share.</summary>
public static class Patter
{
    public static readonly Line WatchMe = new("Watch me first.", "Primero mírame a mí.");
    public static readonly Line YourTurn = new("Now it's your turn!", "¡Ahora te toca a ti!");
    public static readonly Line TapIt = new("Tap your answer.", "Toca tu respuesta.");
    public static readonly Line DragIt = new("Drag your answer to its place.", "Arrastra tu respuesta a su lugar.");

    /// <summary>For a child who only taps what is to be carried, or lets go of it on the way.</summary>
    public static readonly Line CarryIt = new(
        "Keep your finger on it, and carry it over.",
        "No levantes el dedo hasta llegar a su lugar."
    );

    /// <summary>For a child who pulls at what is to be tapped.</summary>
    public static readonly Line LetItGo = new("Just touch it, and let go.", "Solo toca y levanta el dedo.");

    public static readonly Line PressGreen = new(
        "Press the green button when you are done.",
        "Toca el botón verde cuando termines."
    );
    public static readonly Line KeepGoing = new("Yes! Keep going.", "¡Sí! Sigue así.");
    public static readonly Line MoreToFind = new(
        "There is more to find. Keep looking!",
        "Todavía falta algo. ¡Sigue buscando!"
    );
    public static readonly Line WhatIsNext = new("What comes next?", "¿Qué sigue?");
    public static readonly Line TryAgain = new("Try again.", "Inténtalo otra vez.");
    public static readonly Line Together = new("Let's do this one together.", "Hagamos esta juntos.");
    public static readonly Line CheckUp = new("Show me what you know!", "¡Muéstrame lo que sabes!");
    public static readonly Line MoveOn = new("Let's go on.", "Sigamos.");

    private static readonly Line[] Praises =
    [
        new("That's right!", "¡Así es!"),
        new("Well done!", "¡Muy bien!"),
        new("You got it!", "¡Lo lograste!"),
        new("Good thinking!", "¡Bien pensado!"),
        new("Yes!", "¡Sí!"),
        new("Wonderful!", "¡Qué maravilla!"),
        new("Great job!", "¡Buen trabajo!"),
    ];

    private static readonly Line[] Acknowledgements =
    [
        new("Thank you!", "¡Gracias!"),
        new("Thanks for your answer!", "¡Gracias por tu respuesta!"),
        new("You are working hard!", "¡Te estás esforzando mucho!"),
    ];

    private static readonly Line[] Cheers =
    [
        new("Hooray! We did it!", "¡Viva! ¡Lo logramos!"),
        new("That was fun!", "¡Qué divertido!"),
        new("You worked so hard!", "¡Te esforzaste mucho!"),
    ];

    private static readonly Line[] Goodbyes =
    [
        new("Thanks for helping!", "¡Gracias por ayudar!"),
        new("See you next time!", "¡Hasta la próxima!"),
    ];

    private static readonly Line[] Numbers =
    [
        .. "Zero One Two Three Four Five Six Seven Eight Nine Ten Eleven Twelve Thirteen Fourteen Fifteen Sixteen Seventeen Eighteen Nineteen Twenty"
            .Split(' ')
            .Zip(
                "Cero Uno Dos Tres Cuatro Cinco Seis Siete Ocho Nueve Diez Once Doce Trece Catorce Quince Dieciséis Diecisiete Dieciocho Diecinueve Veinte".Split(
                    ' '
                ),
                (english, spanish) => new Line($"{english}.", $"{spanish}.")
            ),
    ];

    /// <summary>Whether these words, in either language, tell the child of the green button.</summary>
    public static bool NamesGreenButton(string words) =>
        words.Contains("green button", StringComparison.Ordinal)
        || words.Contains("botón verde", StringComparison.Ordinal);

    /// <summary>
    /// The story and what there is to learn in it. In Spanish many of both begin with the same words.
    /// </summary>
    public static Line Opening(Line story, Line invitation)
    {
        const string LetUs = "¡Vamos a ";
        var beginsAlike =
            invitation.Spanish.StartsWith(LetUs, StringComparison.Ordinal)
            && story.Spanish.Contains(LetUs, StringComparison.Ordinal);
        return story
            + (
                beginsAlike
                    ? invitation with
                    {
                        Spanish = $"Primero, vamos a {invitation.Spanish[LetUs.Length..].TrimEnd('!')}.",
                    }
                    : invitation
            );
    }

    public static Line Praise(int variety) => Praises[variety % Praises.Length];

    /// <summary>Answers any choice in a check-up, without judging it.</summary>
    public static Line Thanks(int variety) => Acknowledgements[variety % Acknowledgements.Length];

    public static Line WellDone(int variety) => Cheers[variety % Cheers.Length];

    public static Line Farewell(int variety) => Goodbyes[variety % Goodbyes.Length];

    /// <summary>A number up to twenty, as it is said when counting aloud.</summary>
    public static Line Count(int number) => Numbers[number];
}
