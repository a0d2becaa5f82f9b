namespace Tembra.Games.Drawing.Painting.Staging;

/// <summary>A drawing game: a core game whose rounds are drawings, none of which is ever wrong.</summary>
/// <remarks>Its board, bubble and button take up the place of the landmarks.</remarks>
public abstract class DrawingScene(int number, Setting setting, DrawingLesson lesson)
    : ChallengeScene(number, setting.Cleared, lesson);

/// <summary>What the hosts of all drawing games say.</summary>
public static class DrawingPatter
{
    public static readonly Line UseYourFinger = new("Draw with your finger, like this.", "Dibuja con el dedo, así.");
    public static readonly Line TakeYourTurn = new("It's your turn to draw.", "Te toca dibujar.");
    public static readonly Line LookAtThem = new("Look at all that you made!", "¡Mira todo lo que hiciste!");
    public static readonly Line PickColors = new(
        "Choose your colors and brushes.",
        "Elige tus colores y tus pinceles."
    );
    public static readonly Line NearlyTime = new(
        "It's almost time to finish your picture.",
        "Ya casi es hora de terminar tu dibujo."
    );
    public static readonly Line TimeIsUp = new(
        "It's time to put the brushes down.",
        "Es hora de guardar los pinceles."
    );
    public static readonly Line LovelyPicture = new("What a lovely picture!", "¡Qué dibujo tan bonito!");

    private static readonly Line[] Praises =
    [
        new("Well done!", "¡Muy bien!"),
        new("Wonderful!", "¡Qué maravilla!"),
        new("Great job!", "¡Buen trabajo!"),
        new("You are working hard!", "¡Te estás esforzando mucho!"),
    ];

    /// <summary>Praises the effort, since nobody has judged the drawing.</summary>
    public static Line Praise(int variety) => Praises[variety % Praises.Length];

    public static Line AskForHelp(Thing helper)
    {
        var spanish = helper.Topic is Topic.Animals ? helper.Spanish.ToThe : helper.Spanish.The;
        return new($"Tap {helper.English.The} if you need help.", $"Toca {spanish} si necesitas ayuda.");
    }
}
