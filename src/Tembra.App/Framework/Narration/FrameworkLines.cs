/*
 * Holds the fixed phrases that are not tied to one game, each as an English and a Spanish text, in
 * that order. Spoken turns one of them into a clip, choosing the language from
 * GameController.CurrentLanguage at the moment of the call, so a clip obtained earlier does not
 * follow a later change of language.
 */
using Tembra.Art.Speech;

namespace Tembra.App.Framework.Narration;

/// <summary>What the fixtures of every game say.</summary>
public sealed class FrameworkLines : ILineSource
{
    public static readonly Line StillThere = new(
        "Are you still there? Touch the screen to keep playing.",
        "¿Sigues ahí? Toca la pantalla para seguir jugando."
    );

    public static readonly Line StopAgain = new(
        "If you want to stop playing, touch the stop sign again.",
        "Si quieres dejar de jugar, toca la señal de alto otra vez."
    );

    public static readonly Line DoneAgain = new(
        "If you are all done, touch the green button again.",
        "Si ya terminaste, toca el botón verde otra vez."
    );

    public static readonly Line DoneDrawing = new(
        "When your picture is done, touch the green button.",
        "Cuando tu dibujo esté listo, toca el botón verde."
    );

    public static readonly Line SeeYouLater = new("Great work! See you later!", "¡Buen trabajo! ¡Hasta luego!");

    /// <summary>
    /// Written out by hand: a new field does not join this list until it is named here.
    /// </summary>
    public IEnumerable<Line> Lines => [StillThere, StopAgain, DoneAgain, DoneDrawing, SeeYouLater];

    /// <summary>A line in the language of the game on the stage.</summary>
    public static VoiceClip Spoken(Line line) => Voice.Clip(line, GameController.CurrentLanguage);
}
